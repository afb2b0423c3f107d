import Sharing from 'react-native-share'
import { captureRef } from 'react-native-view-shot'
import type { Share } from './capabilities'

export const share: Share = {
  captureView: (view, options) =>
    // Android draws a map apart from the other views.
    captureRef(view, { ...options, result: 'tmpfile', handleGLSurfaceViewOnAndroid: true }),
  async open(options) {
    await Sharing.open(options)
    return false
  },
}
