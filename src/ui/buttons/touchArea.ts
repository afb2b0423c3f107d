import { spacing } from '@/ui/theme/spacing'

const REACH = 44

/** Phones take touches this far beyond a control of the given size. */
export const hitSlop = (size: number) => Math.max(0, (REACH - size) / 2)

/** The same in a browser: an invisible area behind the control, for its style sheet. */
export const touchArea = {
  _web: {
    _before: {
      content: '""',
      position: 'absolute',
      top: '50%',
      left: '50%',
      width: '100%',
      height: '100%',
      minWidth: REACH,
      minHeight: REACH,
      transform: 'translate(-50%, -50%)',
    },
  },
} as const

/** The press area of a round button, with its icon in the middle. */
export const roundArea = (diameter: number) =>
  ({
    ...touchArea,
    alignItems: 'center',
    justifyContent: 'center',
    width: diameter,
    height: diameter,
    borderRadius: spacing.$6,
  }) as const
