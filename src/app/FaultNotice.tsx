import { useEffect } from 'react'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { screen } from '@/platform/screen'
import { Button } from '@/ui/buttons/Button'
import type { Fault } from '@/ui/frames/FaultBoundary'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

interface FaultNoticeProps extends Fault {
  /** Offered when trying again did not help. */
  onStartAfresh?(): void
}

/** Takes the place of a page, or of the whole app, that failed. */
export function FaultNotice({ hasTriedAgain, tryAgain, onStartAfresh }: FaultNoticeProps) {
  useEffect(() => screen.hideSplash(), []) // the first page may be what failed
  return (
    <Flex flex={1} center gap="$4" p="$6">
      <B1 align="center">{t('somethingWentWrong')}</B1>
      <Button onPress={tryAgain}>{t('tryAgain')}</Button>
      {hasTriedAgain && onStartAfresh && (
        <Button
          variant="outlined"
          onPress={onStartAfresh}
        >{`${withColon(t('settings'))} ${t('default')}`}</Button>
      )}
    </Flex>
  )
}
