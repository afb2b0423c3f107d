import { t } from '@/i18n/i18n'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { LocationOn } from '@/ui/icons/icons'

interface Props {
  mapCenterBtn(): void
  isCenteredToUserLocation: boolean
}

/** The buttons at the map's side. */
export const MapFloatingButtons = ({ mapCenterBtn, isCenteredToUserLocation }: Props) => (
  <FloatingButtons>
    <FloatingButton
      icon={LocationOn}
      label={t('center')}
      active={isCenteredToUserLocation}
      onPress={mapCenterBtn}
      testID="center-button"
    />
  </FloatingButtons>
)
