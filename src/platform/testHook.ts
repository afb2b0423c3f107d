/** Phones have no test hook. */
export const installTestHook = () => {}
