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
    if (isOpen) chosen.current = { hour, minute }
  }, [isOpen, hour, minute])

  function confirm() {
    onChange(chosen.current.hour, chosen.current.minute)
    onClose()
  }

  return (
    <Chooser isOpen={isOpen} title={t('selectTime')} duration={300} onCancel={onClose} onOk={confirm}>
      <Flex row justify="center" gap="$6">
        <Flex align="center" gap="$2">
          <B2 weak>{t('hour')}</B2>
          <TimeScroller
            label={t('hour')}
            count={24}
            start={hour}
            onChange={value => {
              chosen.current.hour = value
            }}
          />
        </Flex>
        <Flex align="center" gap="$2">
          <B2 weak>{t('minute')}</B2>
          <TimeScroller
            label={t('minute')}
            count={60}
            start={minute}
            onChange={value => {
              chosen.current.minute = value
            }}
          />
        </Flex>
      </Flex>
    </Chooser>
  )
}
