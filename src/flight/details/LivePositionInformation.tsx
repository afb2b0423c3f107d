/*
 * Shows the coordinates, squawk, FIR and ATC route of a flight, with a button for the augmented
 * reality view. Position facts pass through liveFacts and vanish when the flight is not live, but
 * the ATC route does not. The button needs a live flight that is also nearby, as judged by the
 * caller.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useCopiedNotice } from '@/core/useCopiedNotice'
import { useUnits } from '@/core/useUnits'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { clipboard } from '@/platform/clipboard'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Button } from '@/ui/buttons/Button'
import { AugmentedReality, Copy } from '@/ui/icons/icons'
import { Grid } from '@/ui/layout/Grid'
import { LiveSection, liveFacts } from './LiveSection'

interface LivePositionInformationProps {
  flight: FlightRecord
  /** Whether the user could see the aircraft in the sky. */
  isNearby?: boolean
  /**
   * Called by the button, which is disabled while isNearby is false or undefined.
   */
  onGoToAR?(): void
}

/** Where the flight is, and the route it was cleared for. */
export function LivePositionInformation({ flight, isNearby, onGoToAR }: LivePositionInformationProps) {
  const format = useUnits()
  const tellCopied = useCopiedNotice()
  const { latitude, longitude, squawk, fir } = liveFacts(flight)
  // The ATC route is read from the record itself, so it can still be read and copied when the
  // flight is not live. Its box is disabled only if the route is missing and the flight is not
  // live.
  const { isLive, atcRoute } = flight
  // Shared by the four fact boxes; the route's box sets its own props, because it has a copy
  // button and must show its text untrimmed.
  const common = { placeholder: '--', disabled: !isLive }
  return (
    <LiveSection title={t('livePositionInformation')} flight={flight}>
      <Grid.Row>
        <DetailBox label={capitalize(t('latitude'))} value={format.latitude(latitude)} {...common} />
        <DetailBox label={capitalize(t('longitude'))} value={format.longitude(longitude)} {...common} />
      </Grid.Row>
      <Grid.Row>
        <DetailBox label={capitalize(t('squawk'))} value={squawk} {...common} />
        <Grid.Col weight={2}>
          <DetailBox label={inCapitals(t('fir'))} value={fir} {...common} />
        </Grid.Col>
      </Grid.Row>
      {atcRoute ? (
        <DetailBox
          label={t('atcRoute')}
          value={atcRoute}
          trim={false}
          icon={Copy}
          iconLabel={t('copy')}
          onIconPress={() => tellCopied(clipboard.setString(atcRoute))}
        />
      ) : (
        <DetailBox label={t('atcRoute')} placeholder={inCapitals(t('nA'))} disabled={!isLive} />
      )}
      <Button size="lg" icon={AugmentedReality} disabled={!isLive || !isNearby} onPress={onGoToAR}>
        {t('flightOverhead')}
      </Button>
    </LiveSection>
  )
}
