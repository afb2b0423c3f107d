/*
 * Renders icons to real SVG and checks the size rules of `glyph`: both sides are kept as given, a
 * single one brings the other by the grid's proportions, and none means 24 high.
 */
import '@/ui/theme/register'
import { render } from '@testing-library/react'
import { Close, LogoNoIcon } from './icons'

test.each([
  ['without a size', Close, {}, [24, 24]],
  ['with its width given', Close, { width: 16 }, [16, 16]],
  ['with both sides given', Close, { width: 30, height: 20 }, [30, 20]],
  ['of other proportions', LogoNoIcon, { height: 79 }, [569, 79]],
])('the size of an icon %s', (_, Icon, size, expected) => {
  const { container } = render(<Icon {...size} color="#123456" />)
  const drawing = container.querySelector('svg')!
  expect([drawing.getAttribute('width'), drawing.getAttribute('height')].map(Number)).toEqual(expected)
  expect(drawing.querySelector('path')!.getAttribute('fill')).toBe('#123456')
})
