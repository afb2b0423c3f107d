import { useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { dynamicShare, type ShareOption } from '@/core/sharing'
import { useCopiedNotice } from '@/core/useCopiedNotice'
import { LogoNoIcon } from '@/ui/icons/icons'

/** Shares a picture of a row below a band with the product's name. The band shows only meanwhile. */
export function useRowPicture() {
  const picture = useRef<View>(null)
  const [shared, setShared] = useState<ShareOption>()
  const tellCopied = useCopiedNotice()

  async function share() {
    if (shared) await tellCopied(dynamicShare(picture, shared))
    setShared(undefined)
  }

  const band = shared && (
    <View onLayout={share} style={styles.band}>
      <LogoNoIcon width={194} color="light" />
    </View>
  )
  const pictureProps = { ref: picture, collapsable: false, style: shared && styles.picture }
  return { pictureProps, band, share: setShared }
}

const styles = StyleSheet.create(theme => ({
  // Shows beside the round corners of the row.
  picture: { backgroundColor: theme.colors.background },
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    backgroundColor: theme.colors.dark,
  },
}))
