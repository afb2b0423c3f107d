import { View } from 'react-native'
import { getSourceLabel } from '@/api/constants/sources'
import type { StatusLabel } from '@/contract/flightRow'
import { Text } from '@/platform/text'
import { Tag } from '@/ui/alwaysLight/components/Tag'
import { commonStyles } from '@/ui/alwaysLight/styles'

type Look = Pick<StatusLabel, 'text' | 'bg' | 'label'>

/** "Landed 1h 5m ago" with two digits for the minutes, and a time that never breaks across lines. */
export const statusText = (text = '') =>
  text
    .replace(/( \d{1,2}h )(\dm)/g, (_, hours, minutes) => `${hours}0${minutes}`)
    .replace(/( \d{1,2}[ymdh]) (?=\d{1,2}[ymdh])/gi, '$1\u00A0')

const ground = ({ bg }: Look) => ({ backgroundColor: bg, borderWidth: 1, borderColor: bg })

const Label = ({ text, label }: Look) => (
  <Text style={[commonStyles.statusLabelText, { textAlign: 'center' }, label ? { color: label } : undefined]}>
    {statusText(text)}
  </Text>
)

/** The server's status of a flight as a chip, after the source of its position. */
export const FlightStatusLabel = ({ status, source }: { status: Look; source?: string }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 }}>
    {source && <Tag>{getSourceLabel(source)}</Tag>}
    <View style={[ground(status), { paddingHorizontal: 6, paddingVertical: 2 }]}>
      <Label {...status} />
    </View>
  </View>
)

/** The server's status of a flight as a box that fills its column. */
export const StatusColumn = ({ status }: { status: Look }) => (
  <View style={[ground(status), { width: '100%', minHeight: 40, padding: 4, justifyContent: 'center' }]}>
    <Label {...status} />
  </View>
)
