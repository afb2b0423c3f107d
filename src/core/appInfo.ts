export const appInfo = {
  name: 'Tovren',
  displayName: 'Tovren',
  version: { ios: '3.1.4', android: '3.1.5' },
  company: 'Tovren',
  year: '2025',
} as const
