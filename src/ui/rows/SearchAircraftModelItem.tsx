/*
 * Shows an aircraft model as a search row, its name in bold above its code, and leaves the logo's
 * place and the presses to IconRow.
 */
import { Image } from 'react-native'
import { Pills } from '@/ui/badges/Pill'
import { B1 } from '@/ui/text/Type'
import { IconRow, type RowPresses } from './IconRow'

interface SearchAircraftModelItemProps extends RowPresses {
  /**
   * Undefined or an empty string makes IconRow leave out the icon column.
   */
  manufactureLogoUrl?: string
  icao: string
  model?: string
}

/** A found type of aircraft. */
export const SearchAircraftModelItem = ({
  manufactureLogoUrl,
  icao,
  model,
  ...presses
}: SearchAircraftModelItemProps) => (
  <IconRow icon={manufactureLogoUrl && <Logo uri={manufactureLogoUrl} />} {...presses}>
    <B1 bold>{model}</B1>
    <Pills>{icao}</Pills>
  </IconRow>
)

const Logo = ({ uri }: { uri: string }) => (
  <Image source={{ uri }} resizeMode="contain" style={{ width: 24, height: 24 }} />
)
