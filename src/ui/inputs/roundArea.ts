import { touchArea } from '@/ui/buttons/touchArea'

/** The press area of a small mark: it reaches beyond the 18 points that it takes in the layout. */
export const roundArea = {
  ...touchArea,
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
  margin: -11,
  borderRadius: 20,
} as const
