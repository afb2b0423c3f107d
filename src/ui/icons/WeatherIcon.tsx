/*
 * Builds one weather glyph at module load and shows it a fifth larger than the requested size. The
 * grid is 32 by 40 but the box is square, so for size 18 the box is 21.6 each way and the drawing
 * 17.28 wide, centred.
 */
import type { ColorPath } from '@/ui/theme/colors'
import { glyph } from './glyph'

const SunAndCloud = glyph(
  'M7.5 38A6.5 6.5 0 0 1 7.56 25A8.5 8.5 0 0 1 24.5 26.08A6 6 0 0 1 25.5 38ZM14.84 15.56A6 6 0 1 1 22.66 17.88A10.5 10.5 0 0 0 14.84 15.56ZM11.8 11.6L8.6 11.6A0.9 0.9 0 0 0 8.6 13.4L11.8 13.4A0.9 0.9 0 0 0 11.8 11.6ZM14.84 6.07L12.58 3.8A0.9 0.9 0 0 0 11.3 5.08L13.57 7.34A0.9 0.9 0 0 0 14.84 6.07ZM20.9 4.3L20.9 1.1A0.9 0.9 0 0 0 19.1 1.1L19.1 4.3A0.9 0.9 0 0 0 20.9 4.3ZM26.43 7.34L28.7 5.08A0.9 0.9 0 0 0 27.42 3.8L25.16 6.07A0.9 0.9 0 0 0 26.43 7.34ZM28.2 13.4L31.4 13.4A0.9 0.9 0 0 0 31.4 11.6L28.2 11.6A0.9 0.9 0 0 0 28.2 13.4Z',
  { width: 32, height: 40 },
)

/** A sun partly hidden by a cloud. */
export function WeatherIcon({ size = 18, color = '#3b4442' }: { size?: number; color?: ColorPath }) {
  return <SunAndCloud width={1.2 * size} height={1.2 * size} color={color} />
}
