/*
 * Offers the data sources as chips, in the order of the options. As no defaultValues are given,
 * all twelve keys count as "all", and taking away the last chosen one brings back all twelve.
 */
import type { SourceKey } from '@/api/constants/sources'
import { t } from '@/i18n/i18n'
import { ChipsFilter } from './ChipsFilter'

interface DataSourceFilterProps {
  values: SourceKey[]
  onChange(values: SourceKey[]): void
}

export const DataSourceFilter = (props: DataSourceFilterProps) => (
  <ChipsFilter
    {...props}
    title={t('dataSource')}
    options={{
      adsb: t('adsB'),
      adsbsat: t('satAdsB'),
      asdi: t('faaSwim'),
      ocea: t('ocea'),
      mlat: t('mlat'),
      sate: t('adsC'),
      uat: t('uat'),
      hfdl: t('hfdl'),
      esti: t('estimated'),
      asdex: t('asdeX'),
      flarm: t('flarm'),
      aust: t('aust'),
    }}
  />
)
