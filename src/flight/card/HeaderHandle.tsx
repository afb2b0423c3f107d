import { createContext, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { SheetHandle } from '@/ui/frames/SheetHandle'

/** Whether the sheet can also be pulled by the header below its handle. */
export const HeaderPullsContext = createContext(false)

/** Scrolled content takes every drag, so areas of the handle then lie over the header, all around its button. */
export const HeaderHandle = () => (
  <>
    <SheetHandle />
    {useContext(HeaderPullsContext) && (
      <>
        <View style={[styles.area, styles.besideButton]} />
        <View style={[styles.area, styles.belowButton]} />
      </>
    )}
  </>
)

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0 },
  besideButton: { top: 16, right: 48, height: 32 },
  belowButton: { top: 48, right: 0, height: 57 },
})
