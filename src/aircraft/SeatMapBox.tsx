/*
 * Shows the seat configuration of an aircraft in a detail box: the drawn cabin with body type and
 * seat total on one side, the seats of each class on the other. Without a configuration, or with
 * an empty one, a short notice takes its place.
 */
import type { SeatClass, SeatMap as SeatMapRecord } from '@/api/parsers/flightRecord'
import { type TextKey, t } from '@/i18n/i18n'
import { Dot } from '@/ui/badges/Dot'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { InfoAlt } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'
import type { ColorPath } from '@/ui/theme/colors'
import { SeatMap } from './SeatMap'

/**
 * The labels are text keys and not texts, so they are translated at each render. The Record type
 * makes the compiler ask for an entry when a seat class is added.
 */
const classes: Record<SeatClass, { label: TextKey; color: ColorPath }> = {
  first: { label: 'seatClassFirst', color: 'primary.$100' },
  business: { label: 'seatClassBusiness', color: 'primary.$70' },
  premium: { label: 'seatClassPremium', color: 'primary.$45' },
  economy: { label: 'seatClassEconomy', color: 'primary.$20' },
}

export function SeatMapBox({ seatMap }: { seatMap?: SeatMapRecord }) {
  return (
    <DetailBox label={t('seatMapConfiguration')}>
      {seatMap?.configuration.length ? (
        <Cabin {...seatMap} />
      ) : (
        <Flex row align="center" gap="$2">
          <InfoAlt width={20} height={20} color="text.weak" />
          <B3 weak style={{ flexShrink: 1 }}>
            {t('seatMapNotAvailable')}
          </B3>
        </Flex>
      )}
    </DetailBox>
  )
}

/**
 * Classes of 8, 24 and 150 seats give a total of 182. A body type other than 'wide' reads as
 * narrow. The class name is the key of its row, so a class should stand only once in the
 * configuration.
 */
function Cabin({ bodyType, configuration }: SeatMapRecord) {
  const total = configuration.reduce((sum, { seats }) => sum + seats, 0)
  const body = t(bodyType === 'wide' ? 'wideBody' : 'narrowBody')
  return (
    <Flex row wrap align="center" justify="space-between" gap="$3">
      <Flex align="center" gap="$1">
        <SeatMap configuration={configuration} />
        <B3>{`${body} - ${total} ${t('seats')}`}</B3>
      </Flex>
      <Flex>
        {configuration.map(({ class: name, seats }) => (
          <Flex key={name} row align="center" gap="$2">
            <Dot color={classes[name].color} />
            <B3>{`${t(classes[name].label)} • ${seats}`}</B3>
          </Flex>
        ))}
      </Flex>
    </Flex>
  )
}
