import { Image } from 'react-native'

const sizes = { xs: 16, sm: 20, md: 24, lg: 28, xl: 32 }

/** A square logo. Its place stays empty when it fails to load. */
export function AirlineLogo({ logoUrl, size = 'md' }: { logoUrl: string; size?: keyof typeof sizes }) {
  return <Image source={{ uri: logoUrl }} style={{ width: sizes[size], aspectRatio: 1 }} />
}
