import { formattedOffset } from '@/format/offset'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { LocalTime } from './LocalTime'
import { B3 } from './Type'

interface TimeOfPlaceProps {
  /** From UTC, in hours; missing until it is known. */
  offset?: number
  /** The short name of the time zone. */
  zone?: string
}

/** "Local time: 14:05 WEST" */
export const TimeOfPlace = ({ offset, zone }: TimeOfPlaceProps) => (
  <B3>
    {`${withColon(t('localTime'))} `}
    <B3 code>
      {offset === undefined ? (
        '--:-- ---'
      ) : (
        <>
          <LocalTime offset={offset} />
          {` ${zone || formattedOffset(offset)}`}
        </>
      )}
    </B3>
  </B3>
)
