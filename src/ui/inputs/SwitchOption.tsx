/*
 * Puts a label and an optional hint beside a `Switch` and names the switch by the label, passing
 * the remaining props on to it.
 */
import { Flex } from '@/ui/layout/Flex'
import { B1, B4 } from '@/ui/text/Type'
import { Switch } from './Switch'

interface SwitchOptionProps {
  label: string
  hint?: string
  value: boolean
  onChange: (value: boolean) => void
  disabled?: boolean
  testID?: string
}

export function SwitchOption({ label, hint, ...switchProps }: SwitchOptionProps) {
  // With a hint the text takes more than one line, so the switch stays at the top beside the
  // label; a lone label is centred.
  const align = hint ? 'start' : 'center'
  return (
    <Flex style={{ minHeight: 40 }}>
      <Flex row justify="space-between" align={align} gap="$2">
        <Flex shrink={1}>
          <B1>{label}</B1>
          {!!hint && <B4 weak>{hint}</B4>}
        </Flex>
        <Flex row justify="end" align={align} gap="$1" style={hint ? undefined : { height: 40 }}>
          <Switch accessibilityLabel={label} {...switchProps} />
        </Flex>
      </Flex>
    </Flex>
  )
}
