import { useEffect, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { Text } from '@/platform/text'

const HOUR = 3_600_000

const timeAt = (offset: number) => new Date(Date.now() + offset * HOUR).toISOString().slice(11, 16)

interface LocalTimeProps {
  /** From UTC, in hours. */
  offset?: number
  style?: StyleProp<TextStyle>
}

/** The running clock of a place. Within another text it takes that text's look. */
export function LocalTime({ offset = 0, style }: LocalTimeProps) {
  const [now, setNow] = useState(timeAt(offset))
  useEffect(() => {
    const show = () => setNow(timeAt(offset))
    show()
    const clock = setInterval(show, 1000)
    return () => clearInterval(clock)
  }, [offset])
  return <Text style={style}>{now}</Text>
}
