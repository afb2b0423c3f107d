/*
 * Draws what a user without stations sees: a heading, a picture of a receiver, and an explanation
 * above two buttons. It holds no state and leaves both presses to the caller.
 */
import { t } from '@/i18n/i18n'
import { unbroken } from '@/i18n/unbroken'
import { Button } from '@/ui/buttons/Button'
import { StationDevice } from '@/ui/icons/icons'
import { Box } from '@/ui/layout/Box'
import { Flex } from '@/ui/layout/Flex'
import { B1, B2 } from '@/ui/text/Type'

interface NoStationsPlaceholderProps {
  onVisitStore(): void
  onApplyForFreeStation(): void
}

export function NoStationsPlaceholder({ onVisitStore, onApplyForFreeStation }: NoStationsPlaceholderProps) {
  // Both explanations share one text element, parted by a blank line. Only the first goes through
  // unbroken; the line breaks between them are added afterwards.
  return (
    <Box>
      <Flex p="$4" gap="$6">
        <B1 bold align="center">
          {t('youHaveNoStations')}
        </B1>
        <Flex align="center">
          <StationDevice width={73} height={78} color="text.strong" />
        </Flex>
        <B2 align="center">
          {`${unbroken(t('considerHostingAReceiver'))}\n\n${t('visitStoreToPurchaseStation')}`}
        </B2>
        <Flex gap="$3">
          <Button size="lg" onPress={onVisitStore}>
            {t('visitStore')}
          </Button>
          <Button size="lg" variant="outlined" onPress={onApplyForFreeStation}>
            {t('applyForFreeStation')}
          </Button>
        </Flex>
      </Flex>
    </Box>
  )
}
