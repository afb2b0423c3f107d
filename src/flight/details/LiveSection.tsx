import type { ReactNode } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { t } from '@/i18n/i18n'
import { InfoBanner } from '@/ui/boxes/InfoBanner'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'

interface LiveSectionProps {
  title: string
  flight: Pick<FlightRecord, 'isLive' | 'isFuture'>
  children: ReactNode
}

/** Boxes with facts that only a flight in the air has. */
export const LiveSection = ({ title, flight: { isLive, isFuture }, children }: LiveSectionProps) => (
  <Section title={title}>
    {!isLive && (
      <InfoBanner>
        {t(isFuture ? 'infoAvailableWhenFLightGoesLive' : 'infoOnlyAvailableForLiveFLights')}
      </InfoBanner>
    )}
    <Grid>{children}</Grid>
  </Section>
)

const nothing: Partial<FlightRecord> = {}

/** What a flight last reported is out of date once it is on the ground. */
export const liveFacts = (flight: FlightRecord) => (flight.isLive ? flight : nothing)
