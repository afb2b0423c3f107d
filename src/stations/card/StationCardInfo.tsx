/*
 * Shows the station's ranges, its ranks and the number of stations it is synced with. Ranges are
 * converted to the user's units, and figures that are missing give way to placeholders. The last
 * box opens StationsModal, which gets the state setter and so can close itself.
 */
import { useState } from 'react'
import { localCountry } from '@/api/reference/countries'
import { geoUnits } from '@/format/geoUnits'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'
import { StationsModal } from './StationsModal'
import type { StationRecord } from './stationRecord'

/**
 * Rank 12 reads "# 12". A missing rank or a 0 gives undefined, which leaves the box to its
 * placeholder.
 */
const place = (rank?: number) => (rank ? `# ${rank}` : undefined)

/** How far the station hears, how it ranks, and the stations that it locates aircraft with. */
export function StationCardInfo({ station }: { station: StationRecord }) {
  const units = useSelector(state => state.settings.units)
  const [isListOpen, setListOpen] = useState(false)
  // The defaults let the code below read mlat.length and name the country without further checks.
  const { max, avg, globalRank, countryRank, country = '', mlat = [] } = station
  // The station's figures are taken as nautical miles, whatever units the user has chosen.
  const range = (miles?: number) => geoUnits.convertDistance({ orgValue: miles, orgUnit: 'NM', units })
  const noRange = `-- ${units.distance}`
  // One station has a text of its own. For an empty list the plural is built too, but not used:
  // the box then gets no value and no press handler, so an empty list cannot be opened.
  const synced =
    mlat.length === 1 ? t('oneStationSynced') : t('numberStationsSynced', { number: mlat.length })
  return (
    <Section title={t('stationInformation')}>
      <Grid>
        <Grid.Row>
          <DetailBox label={t('maxRange')} value={range(max)} placeholder={noRange} />
          <DetailBox label={t('avgRange')} value={range(avg)} placeholder={noRange} />
        </Grid.Row>
        <Grid.Row>
          <DetailBox label={t('globalRanking')} value={place(globalRank)} placeholder="# --" />
          <DetailBox
            label={t('countryRanking', { country: localCountry(country) })}
            value={place(countryRank)}
            placeholder="# --"
          />
        </Grid.Row>
        <DetailBox
          label={t('mlatActive')}
          value={mlat.length ? synced : undefined}
          placeholder={t('noStationsSynced')}
          onPress={mlat.length ? () => setListOpen(true) : undefined}
        />
      </Grid>
      <StationsModal mlat={mlat} open={isListOpen} setModalOpen={setListOpen} />
    </Section>
  )
}
