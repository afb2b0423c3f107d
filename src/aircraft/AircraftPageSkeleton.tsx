import { t } from '@/i18n/i18n'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Thumbnail } from '@/ui/images/Thumbnail'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'

/** Holds the places of what most aircraft have. */
export const AircraftPageSkeleton = () => (
  <Section title={t('aircraftInformation')}>
    <Thumbnail.Skeleton />
    <Grid>
      <DetailBox.Skeleton />
      <DetailBox.Skeleton />
      <Grid.Row>
        <DetailBox.Skeleton />
        <DetailBox.Skeleton />
      </Grid.Row>
      <Grid.Row>
        <DetailBox.Skeleton />
        <DetailBox.Skeleton />
      </Grid.Row>
    </Grid>
  </Section>
)
