import { useState } from 'react'
import { Image, View } from 'react-native'
import { Airline } from '@/ui/icons/icons'

const sizes = { xs: 16, sm: 20, md: 24, lg: 28, xl: 32 }

/** A square logo. Small airlines have none: a sign for any airline stands in its place. */
export function AirlineLogo({ logoUrl, size = 'md' }: { logoUrl: string; size?: keyof typeof sizes }) {
  const [missing, setMissing] = useState<string>()
  const side = sizes[size]
  const square = { width: side, height: side }
  if (missing === logoUrl) {
    return (
      <View style={[square, { alignItems: 'center', justifyContent: 'center' }]}>
        <Airline width={side * 0.8} color="stroke.strong" />
      </View>
    )
  }
  return <Image source={{ uri: logoUrl }} style={square} onError={() => setMissing(logoUrl)} />
}
