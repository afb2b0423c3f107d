import { useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { dynamicShare, type ShareOption } from '@/core/sharing'
import { LogoNoIcon } from '@/ui/icons/icons'

/** Shares a picture of a row below a band with the product's name. The band shows only meanwhile. */
export function useRowPicture() {
  const picture = useRef<View>(null)
  const [shared, setShared] = useState<ShareOption>()

  async function share() {
    if (shared) await dynamicShare(picture, shared)
    setShared(undefined)
  }

  const band = shared && (
    <View onLayout={share} style={styles.band}>
      <LogoNoIcon width={194} color="light" />
    </View>
  )
  return { picture, band, share: setShared }
}

const styles = StyleSheet.create(theme => ({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    backgroundColor: theme.colors.dark,
  },
}))
