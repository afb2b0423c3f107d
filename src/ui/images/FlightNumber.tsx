/*
 * Sets an airline logo before a title; without an image address the title stands alone, and only
 * an undefined title becomes `unknown`.
 */
import { t } from '@/i18n/i18n'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'
import { AirlineLogo } from './AirlineLogo'

export function FlightNumber({ imageUrl, title = t('unknown') }: { imageUrl?: string; title?: string }) {
  return (
    <Flex row align="center" gap="$2">
      {!!imageUrl && <AirlineLogo logoUrl={imageUrl} size="sm" />}
      <B2 code>{title}</B2>
    </Flex>
  )
}
