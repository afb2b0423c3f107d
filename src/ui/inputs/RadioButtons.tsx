import { createContext, type ReactNode, useContext } from 'react'
import { Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { Radio } from './Radio'

interface Group {
  value?: unknown
  disabled?: boolean
  onChange: (value: any) => void
}

const RadioButtonsContext = createContext<Group>({ onChange: () => {} })

interface RadioButtonsProps<Value> {
  value?: Value
  onChange: (value: Value) => void
  disabled?: boolean
  children?: ReactNode
}

/** A choice of one among its options. */
export function RadioButtons<Value>({ children, ...group }: RadioButtonsProps<Value>) {
  return (
    <RadioButtonsContext value={group}>
      <Flex gap="$2" role="radiogroup">
        {children}
      </Flex>
    </RadioButtonsContext>
  )
}

function Option({ value, children, testID }: { value: unknown; children?: ReactNode; testID?: string }) {
  const group = useContext(RadioButtonsContext)
  const checked = group.value === value
  const press = () => group.onChange(value)
  return (
    <Pressable
      {...(!group.disabled && pressWithKey(' ', press))}
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={group.disabled}
      onPress={press}
      style={styles.option}
      testID={testID}
    >
      <Flex row align="center" gap="$2">
        <Flex center p="$3" style={{ width: 48, height: 48 }} aria-hidden>
          <Radio
            checked={checked}
            disabled={group.disabled}
            value={value}
            onChange={group.onChange}
            tabIndex={-1}
          />
        </Flex>
        <B1 style={{ flexShrink: 1 }}>{children}</B1>
      </Flex>
    </Pressable>
  )
}

RadioButtons.Option = Option

const styles = StyleSheet.create(theme => ({
  option: { borderRadius: theme.radius.listItem },
}))
