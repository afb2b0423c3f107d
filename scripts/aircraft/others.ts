/*
 * Supplies ready outlines for shapes that the wing and fuselage formulas of drawAirframe don't
 * cover. Each key holds a stack of layers, a kind of surface with its SVG path, listed from the
 * bottom up as drawAirframe does: the helicopter's rotor disc comes before its body. The nose
 * points to negative y. Nothing scales these numbers afterwards, so they have to be at their final
 * size, and build.mts merges them with the computed airframes under the same kind of key.
 */
import type { Layer } from '../../src/ui/pictures/drawing'
import { circle, outline, type Point, stroke, whole } from './airframe'

/**
 * Takes the right side alone, from front to rear. Its first and last points must lie on the middle
 * line, because `whole` mirrors only those between them: the car's body of four points gains [-30,
 * 54] and [-30, -8] and closes with six corners. The radius is cut to 45% of an edge where that
 * edge is too short for it.
 */
const symmetric = (half: Point[], radius = 5) => outline(whole(half), radius)
/**
 * Two open lines in one path, the second mirrored. Each begins with its own M, so no line joins
 * the sides: [17, 50], [25, 90] becomes `M17 50L25 90M-17 50L-25 90`.
 */
const pairOf = (points: Point[]) => stroke(points) + stroke(points.map(([x, y]) => [-x, y]))

/** What is no plain aeroplane, in tenths of a point around the middle of the picture. */
export const others: Record<string, Layer[]> = {
  F35: [
    [
      'wing',
      symmetric(
        [
          [0, -62],
          [15, -56],
          [24, -24],
          [94, 42],
          [94, 58],
          [24, 64],
          [0, 64],
        ],
        4,
      ) +
        symmetric(
          [
            [0, 66],
            [16, 70],
            [56, 104],
            [56, 117],
            [18, 112],
            [0, 112],
          ],
          4,
        ),
    ],
    [
      'body',
      symmetric(
        [
          [0, -132],
          [6, -104],
          [12, -76],
          [20, -52],
          [21, 40],
          [17, 96],
          [11, 116],
          [0, 116],
        ],
        12,
      ),
    ],
    [
      'engine',
      symmetric(
        [
          [0, -100],
          [7, -84],
          [6, -58],
          [0, -52],
        ],
        10,
      ),
    ],
    [
      'line',
      pairOf([
        [17, 50],
        [25, 90],
      ]),
    ],
  ],
  HELI: [
    ['disc', circle([0, -30], 106)],
    [
      'wing',
      outline(
        [
          [-74, -108],
          [-66, -116],
          [74, 48],
          [66, 56],
        ],
        3,
      ),
    ],
    [
      'wing',
      outline(
        [
          [74, -108],
          [66, -116],
          [-74, 48],
          [-66, 56],
        ],
        3,
      ),
    ],
    [
      'wing',
      outline(
        [
          [-32, 80],
          [32, 80],
          [30, 93],
          [-30, 93],
        ],
        4,
      ),
    ],
    [
      'body',
      'M0 -104C22 -104 34 -80 34 -52C34 -18 26 6 11 26L6 118L-6 118L-11 26C-26 6 -34 -18 -34 -52C-34 -80 -22 -104 0 -104Z',
    ],
    ['engine', 'M0 -97C17 -97 26 -82 27 -64C12 -71 -12 -71 -27 -64C-26 -82 -17 -97 0 -97Z'],
    ['engine', circle([0, -30], 11)],
  ],
  BALL: [
    [
      'engine',
      outline(
        [
          [-15, 94],
          [15, 94],
          [12, 116],
          [-12, 116],
        ],
        4,
      ),
    ],
    [
      'line',
      pairOf([
        [21, 76],
        [13, 95],
      ]),
    ],
    [
      'wing',
      'M0 -126C58 -126 98 -86 98 -35C98 10 60 46 24 78L-24 78C-60 46 -98 10 -98 -35C-98 -86 -58 -126 0 -126Z',
    ],
    [
      'body',
      'M0 -126C28 -126 38 -80 38 -35C38 12 18 50 9 78L-9 78C-18 50 -38 12 -38 -35C-38 -80 -28 -126 0 -126Z',
    ],
    [
      'line',
      'M0 -126C46 -122 70 -80 70 -35C70 10 40 46 17 78M0 -126C-46 -122 -70 -80 -70 -35C-70 10 -40 46 -17 78',
    ],
  ],
  CAR: [
    [
      'wing',
      symmetric(
        [
          [0, -84],
          [32, -80],
          [40, -52],
          [40, 76],
          [32, 84],
          [0, 84],
        ],
        14,
      ),
    ],
    [
      'engine',
      symmetric(
        [
          [0, -44],
          [28, -40],
          [30, -16],
          [0, -20],
        ],
        4,
      ),
    ],
    [
      'body',
      symmetric(
        [
          [0, -12],
          [30, -8],
          [30, 54],
          [0, 56],
        ],
        5,
      ),
    ],
    [
      'engine',
      symmetric(
        [
          [0, 62],
          [28, 60],
          [26, 72],
          [0, 74],
        ],
        3,
      ),
    ],
    ['line', 'M-20 4L20 4'],
  ],
}
