/*
 * Draws one flight as a collapsible card, with the summary in ExploreItemToggle and the photos and
 * buttons in the folding body. It keeps no state of its own: it chooses the figure to show, joins
 * the cities to a route and leaves out what is missing. The buttons hand control back to the
 * caller.
 */
import { parseApiPictures } from '@/api/parsers/pictures'
import type { Photo } from '@/contract/flightInfo'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Button } from '@/ui/buttons/Button'
import { WatchListOutline } from '@/ui/icons/icons'
import { Carousel } from '@/ui/images/Carousel'
import { CollapsibleBox } from '@/ui/layout/CollapsibleBox'
import { Flex } from '@/ui/layout/Flex'
import { ExploreItemToggle } from './ExploreItemToggle'

interface ExploreFlightItemProps {
  airlineLogoUrl?: string
  flightNumber?: string
  airline?: string
  registration?: string
  model?: string
  originCity?: string
  destinationCity?: string
  /**
   * Shown as the note only when distance is undefined. A count of 0 shows neither a figure nor the
   * icon.
   */
  numberOfViews?: number
  /** With its unit. */
  distance?: string
  /**
   * Without photos, or with an empty list, the body has only its buttons.
   */
  photos?: Photo[]
  onPressSeeButton(): void
  /** Without it there is no button to share. */
  onPressShareButton?(): void
}

function routeText(origin?: string, destination?: string) {
  // With neither city known there is no text, and the toggle then omits the whole line.
  if (!origin && !destination) return undefined
  // With one city known, the other side gets this placeholder, so a flight from Lisbon still shows
  // its origin when the destination is missing.
  const unknown = inCapitals(t('nA'))
  return t('routeLabel', { origin: origin || unknown, destination: destination || unknown })
}

/** A flight card that unfolds to photos and buttons. */
export const ExploreFlightItem = ({
  airlineLogoUrl,
  flightNumber,
  airline,
  registration,
  model,
  originCity,
  destinationCity,
  numberOfViews,
  distance,
  photos,
  onPressSeeButton,
  onPressShareButton,
}: ExploreFlightItemProps) => (
  <CollapsibleBox>
    <CollapsibleBox.Toggle>
      <ExploreItemToggle
        logoUrl={airlineLogoUrl}
        title={flightNumber}
        note={distance ?? numberOfViews}
        noteIcon={numberOfViews ? WatchListOutline : undefined}
        noteLabel={distance && capitalize(t('distance'))}
        subtitle={airline}
        tags={[registration, model]}
        text={routeText(originCity, destinationCity)}
      />
    </CollapsibleBox.Toggle>
    <CollapsibleBox.Body>
      <Flex gap="$3">
        {!!photos?.length && <Carousel margin="$2" images={parseApiPictures(photos)} />}
        <Flex row justify="end" gap="$2">
          {onPressShareButton && (
            <Button variant="outlined" onPress={onPressShareButton}>
              {t('share')}
            </Button>
          )}
          <Button onPress={onPressSeeButton}>{t('seeOnMap')}</Button>
        </Flex>
      </Flex>
    </CollapsibleBox.Body>
  </CollapsibleBox>
)
