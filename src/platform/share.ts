import Sharing from 'react-native-share'
import { captureRef } from 'react-native-view-shot'
import type { Share } from './capabilities'

export const share: Share = {
  captureView: (view, { format, fileName }) => captureRef(view, { format, fileName, result: 'tmpfile' }),
  async open(options) {
    await Sharing.open(options)
  },
}
