/**
 * In the browser a line may change as often as wanted.
 */
export const canLinesGrow = true
