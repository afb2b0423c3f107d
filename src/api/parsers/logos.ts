import { serverSettings } from '@/api/settings'

const base = `${serverSettings.content}/airlines`

export const getAirlineLogoUrl = (code: string) => `${base}/${encodeURIComponent(code)}.png`
export const getAirlineSmallLogoUrl = (code: string) => `${base}/sq/${encodeURIComponent(code)}.png`

interface LogoOptions {
  airline?: string
  csalic?: string // the airline of the callsign goes first
  full?: boolean // the wide logo in place of the square one
}
export function buildAirlineLogoUrl({ airline = 'SR', csalic, full = false }: LogoOptions) {
  const code = csalic || airline
  return full ? getAirlineLogoUrl(code) : getAirlineSmallLogoUrl(code)
}
