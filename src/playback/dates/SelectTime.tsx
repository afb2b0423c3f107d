/*
 * Keeps the hour and minute that two wheels report in a ref, and passes them on only when the user
 * confirms. Turning a wheel writes to the ref and renders nothing here, so the numbers read from
 * `activeDate` stay the wheels' starting places. Confirming hands both numbers to `onChange` and
 * then closes; cancelling only closes.
 */
import { useEffect, useRef } from 'react'
import { t } from '@/i18n/i18n'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'
import { Chooser } from './Chooser'
import { type DateText, getDate } from './dates'
import { TimeScroller } from './TimeScroller'

interface SelectTimeProps {
  isOpen: boolean
  activeDate: DateText
  onChange(hour: number, minute: number): void
  onClose(): void
}

/** Two wheels, for the hour and the minute. */
export function SelectTime({ isOpen, activeDate, onChange, onClose }: SelectTimeProps) {
  const hour = getDate(activeDate).hour()
  const minute = getDate(activeDate).minute()
  const chosen = useRef({ hour, minute })
  useEffect(() => {
    // A wheel left alone reports nothing, so its number has to be here already. This also forgets
    // what was turned and then cancelled.
    if (isOpen) chosen.current = { hour, minute }
  }, [isOpen, hour, minute])

  function confirm() {
    onChange(chosen.current.hour, chosen.current.minute)
    onClose()
  }

  const wheel = (part: 'hour' | 'minute', count: number, start: number) => (
    <Flex align="center" gap="$2">
      <B2 weak>{t(part)}</B2>
      <TimeScroller
        label={t(part)}
        count={count}
        start={start}
        onChange={value => {
          chosen.current[part] = value
        }}
      />
    </Flex>
  )

  return (
    <Chooser isOpen={isOpen} title={t('selectTime')} duration={300} onCancel={onClose} onOk={confirm}>
      <Flex row justify="center" gap="$6">
        {wheel('hour', 24, hour)}
        {wheel('minute', 60, minute)}
      </Flex>
    </Chooser>
  )
}
