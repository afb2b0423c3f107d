/*
 * Shows a question with a positive and a negative button, and a checkbox if `confirmation` is
 * given. `ActionSheetSingle` splits its props: the texts go to `Question`, the rest to the frame.
 * `Question` is drawn inside the frame because `useLeaveSheet` finds its function only there.
 */
import { useEffect, useState } from 'react'
import { type TextKey, t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { CheckBox } from '@/ui/inputs/CheckBox'
import { Flex } from '@/ui/layout/Flex'
import { B2, T2 } from '@/ui/text/Type'
import { ActionSheetContent } from './ActionSheetContent'
import { ActionSheetFrame, type ActionSheetFrameProps, useLeaveSheet } from './ActionSheetFrame'
import type { SingleResult, SingleSheetOptions } from './actionSheetOptions'

interface ActionSheetSingleProps
  extends Omit<SingleSheetOptions, 'onAction'>,
    ActionSheetFrameProps<SingleResult> {
  isOpen: boolean
}

/** Asks one question. */
export function ActionSheetSingle({
  isOpen,
  title,
  description,
  confirmation,
  actionStyle,
  actionLabel,
  cancelLabel,
  ...frameProps
}: ActionSheetSingleProps) {
  if (!isOpen) return null
  // Taken out by name so that these do not reach the sheet as settings.
  const question = { title, description, confirmation, actionStyle, actionLabel, cancelLabel }
  return (
    <ActionSheetFrame label={title} handleComponent={null} {...frameProps}>
      <Question {...question} />
    </ActionSheetFrame>
  )
}

/**
 * Both labels are keys for `t`, the defaults as well as those a caller gives.
 */
function Question({
  title,
  description,
  confirmation,
  actionStyle = 'primary',
  actionLabel = 'ok',
  cancelLabel = 'cancel',
}: SingleSheetOptions) {
  const leave = useLeaveSheet()
  // Without a `confirmation` there is nothing to tick, so the positive button works from the
  // start.
  const [isConfirmed, setConfirmed] = useState(!confirmation)
  // The provider may put a new question into the sheet that is already mounted, where the state
  // would live on. A changed text therefore has to be ticked again.
  useEffect(() => setConfirmed(!confirmation), [confirmation])
  // Changes both buttons: the positive one turns red and the negative one neutral.
  const isDanger = actionStyle === 'danger'
  return (
    <ActionSheetContent>
      <Flex ph="$4" gap="$2">
        <T2 role="heading">{title}</T2>
        {description && <B2 weak>{description}</B2>}
      </Flex>
      {confirmation && (
        <Flex row align="center" ph="$4" gap="$2" style={{ minHeight: 48 }}>
          <CheckBox accessibilityLabel={confirmation} checked={isConfirmed} onChange={setConfirmed} />
          <B2 weak style={{ flexShrink: 1 }} onPress={() => setConfirmed(!isConfirmed)}>
            {confirmation}
          </B2>
        </Flex>
      )}
      <Flex ph="$4" gap="$2">
        <Button
          size="lg"
          color={isDanger ? 'red' : 'primary'}
          disabled={!isConfirmed}
          onPress={() => leave({ action: 'positive' })}
        >
          {t(actionLabel as TextKey)}
        </Button>
        <Button
          size="lg"
          variant="outlined"
          color={isDanger ? 'status.neutral' : 'primary'}
          onPress={() => leave({ action: 'negative' })}
        >
          {t(cancelLabel as TextKey)}
        </Button>
      </Flex>
    </ActionSheetContent>
  )
}
