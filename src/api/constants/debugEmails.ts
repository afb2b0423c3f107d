import { serverSettings } from '@/api/settings'

/** Accounts on the debug list get admin controls. An entry is an address or, with its at-sign, a mail domain. */
export function isDebugEmail(email: string | undefined): boolean {
  const address = email?.toLowerCase()
  return (
    !!address &&
    serverSettings.debugEmails.some(entry =>
      entry.startsWith('@') ? address.endsWith(entry.toLowerCase()) : address === entry.toLowerCase(),
    )
  )
}
