/*
 * Packs sixty boxes of mixed sizes, 10 to 34 a side, onto sheets of side 100 and checks each
 * against the sheet's edges and the boxes placed before it.
 */
import { ShelfPacker } from './shelfPacker'

test('pictures never overlap or leave their sheet', () => {
  const packer = new ShelfPacker(100)
  const boxes = Array.from({ length: 60 }, (_, i) => {
    const [width, height] = [10 + ((i * 7) % 25), 10 + ((i * 11) % 25)]
    return { ...packer.place(width, height), width, height }
  })
  boxes.forEach((a, i) => {
    expect(Math.max(a.x + a.width, a.y + a.height)).toBeLessThanOrEqual(100)
    // Overlap is mutual, so comparing each pair once is enough.
    for (const b of boxes.slice(0, i))
      expect(
        a.sheet !== b.sheet ||
          a.x >= b.x + b.width ||
          b.x >= a.x + a.width ||
          a.y >= b.y + b.height ||
          b.y >= a.y + a.height,
      ).toBe(true)
  })
})
