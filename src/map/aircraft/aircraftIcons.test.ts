/*
 * Checks the nested picture table by flattening selection, size and phase into looks. A car has no
 * airborne phase, so it has 2 × 2 = 4 looks instead of 8, and a balloon has one heading instead of
 * twelve.
 */
import { aircraftIcons } from './aircraftIcons'

const BALLOON = 31
const CAR = 32

test('every model has a picture of each look, which all headings share', () => {
  expect(aircraftIcons).toHaveLength(33)
  aircraftIcons.forEach((selections, model) => {
    const looks = selections.flat(2)
    expect(looks).toHaveLength(model === CAR ? 4 : 8)
    expect(new Set(looks.map(([north]) => (north!.image as { uri: string }).uri)).size).toBe(looks.length)
    for (const pictures of looks) {
      expect(pictures.map(picture => picture.heading / 30)).toEqual(
        model === BALLOON ? [0] : [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
      )
      expect(new Set(pictures.map(picture => picture.image)).size).toBe(1)
    }
  })
})

test('both helicopter models show the same pictures', () => {
  expect(aircraftIcons[25]).toBe(aircraftIcons[24])
})
