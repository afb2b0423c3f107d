/*
 * Shows the logo, legal name and codes of an airline. A value that is lacking gets the same
 * placeholder in each box, and the logo takes no room when there is no address for it or when it
 * can't be loaded.
 */
import { useState } from 'react'
import { Image } from 'react-native'
import type { AirlineInfo } from '@/api/parsers/parseApiAirlineInfo'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'

export function AirlineInformation({ name, icao, iata, logoUrl }: AirlineInfo) {
  const placeholder = inCapitals(t('nA'))
  return (
    <Section title={t('airlineInformation')}>
      {logoUrl && <Logo url={logoUrl} />}
      <Grid>
        <DetailBox label={t('legalName')} value={name} placeholder={placeholder} trim={false} />
        <Grid.Row>
          <DetailBox label={t('icaoCode')} value={icao} placeholder={placeholder} />
          <DetailBox label={t('iataDesignator')} value={iata} placeholder={placeholder} />
        </Grid.Row>
      </Grid>
    </Section>
  )
}

/** Small airlines have none. */
function Logo({ url }: { url: string }) {
  // Set when the image fails to load. From then on nothing is rendered, which gives back the 68
  // units of height, until the component is mounted anew.
  const [isMissing, setMissing] = useState(false)
  if (isMissing) return null
  return (
    <Image
      source={{ uri: url }}
      style={{ height: 68, width: 200 }}
      resizeMode="contain"
      onError={() => setMissing(true)}
    />
  )
}
