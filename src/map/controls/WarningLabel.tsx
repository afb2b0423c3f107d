/*
 * Shows a banner while the store holds a landed flight, with a way to its details and a button
 * that closes it. Closing changes nothing in the store, only the state kept here, and following
 * the link closes the banner as well. In landscape the link runs on within the message, in
 * portrait it is a button of its own below.
 */
import { useState } from 'react'
import { Pressable, useWindowDimensions, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import type { LandedFlight } from '@/map/mapCardsSlice'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { CloseButton } from '@/ui/alwaysLight/components/CloseButton'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { isIphoneNotch } from '@/ui/screen'

const fadeIn = FadeIn.duration(200)

function openDetails({ fid, fnia, cs, fnic, acr }: LandedFlight) {
  // The unit setting plays no part here: with fnia AB123 and cs ABC123 the page gets AB123, even
  // if the banner says ABC123. A flight with none of the three opens its aircraft instead, and one
  // without a registration either goes nowhere.
  const flightNumber = fnia || cs || fnic
  if (flightNumber) navigate('NewFlightPage', { flightNumber, fid })
  else if (acr) navigate('AircraftPage', { registration: acr })
}

/** Tells that the flight whose card was open has landed, and left the map. */
export function WarningLabel() {
  const landed = useSelector(state => state.mapCards.showFlightLanding)
  const designator = useSelector(state => state.settings.units.designator)
  // Holds the very object that was closed, not a yes or no: another landing brings another object,
  // which shows without any reset.
  const [closed, setClosed] = useState<typeof landed>(false)
  const { width, height } = useWindowDimensions()
  if (!landed || landed === closed) return null

  const close = () => setClosed(landed)
  function seeDetails() {
    close()
    // The early return has ruled out an empty value, but TypeScript does not carry that into a
    // function declaration, hence the cast.
    openDetails(landed as LandedFlight)
  }

  // Under iata the number comes first. Under the other setting, or without a number, the first
  // filled one of cs, fnic and acr is taken.
  const flight = (designator === 'iata' && landed.fnia) || landed.cs || landed.fnic || landed.acr
  const message = flight ? t('followedFlightNumberHasLanded', { flight }) : t('followedFlightHasLanded')
  const isLandscape = width >= height
  // The notch lies at the side in landscape and on top in portrait: the one widens the padding
  // from 12 to 42, the other moves the banner from 72 down to 120.
  const inset = isIphoneNotch && isLandscape ? 42 : 12
  return (
    <View
      pointerEvents="box-none"
      style={[styles.place, { top: isIphoneNotch && !isLandscape ? 120 : 72, paddingHorizontal: inset }]}
    >
      <Animated.View entering={fadeIn} role="alert" style={styles.banner}>
        <View style={styles.row}>
          <Text style={[commonStyles.textWhiteSmallTitle, styles.message]}>
            {message}
            {isLandscape && (
              <Text role="link" onPress={seeDetails} style={styles.link}>{` ${t('seeMoreDetails')}`}</Text>
            )}
          </Text>
          <CloseButton color={fixedPalette.white} onPress={close} />
        </View>
        {!isLandscape && (
          <Pressable accessibilityRole="button" onPress={seeDetails} style={styles.button}>
            <Text style={[commonStyles.mediumWhiteText, styles.buttonText]}>{t('seeMoreDetails')}</Text>
          </Pressable>
        )}
      </Animated.View>
    </View>
  )
}

const styles = {
  place: { position: 'absolute', left: 0, right: 0, zIndex: 99, alignItems: 'center' },
  banner: {
    width: '100%',
    maxWidth: 640,
    paddingBottom: 10,
    borderTopWidth: 4,
    borderTopColor: fixedPalette.logoGreen,
    backgroundColor: 'rgba(38, 44, 36, 0.9)',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  message: { flexShrink: 1, paddingLeft: 15, paddingRight: 10, paddingTop: 15, paddingBottom: 5 },
  link: { color: fixedPalette.primary },
  button: {
    alignSelf: 'flex-start',
    marginLeft: 15,
    marginTop: 5,
    marginBottom: 5,
    paddingVertical: 7,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderColor: fixedPalette.white,
  },
  buttonText: { fontSize: 12 },
} as const
