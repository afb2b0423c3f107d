/** The whole state. Each slice adds itself here, so that nobody needs to know them all. */
// biome-ignore lint/suspicious/noEmptyInterface: slices fill it
export interface RootState {}
