/** The version of the app on each system, as the stores know it. */
export const appVersion = { ios: '3.1.4', android: '3.1.5' } as const
