/*
 * Fills its parent with the back camera's live picture and tells when it is ready.
 */
import { CameraView } from 'expo-camera'
import { StyleSheet } from 'react-native'

export function CameraPicture({ onReady }: { onReady?(): void }) {
  return <CameraView style={StyleSheet.absoluteFill} facing="back" onCameraReady={onReady} />
}
