import type { UrlTileProps } from '@/platform/map/types'

/** The address patterns over which the tiles are spread: tile (x + y) takes the pattern of that number. */
export function tileAddresses({ urlTemplate, cdnUrl = '', cdnSuffix = '' }: UrlTileProps) {
  const [base, spread] = cdnUrl.split(',')
  if (!base || !spread || !urlTemplate.startsWith(base)) return [urlTemplate]
  const path = urlTemplate.slice(base.length)
  return cdnSuffix.split(',').map(suffix => spread.replace('{cdn}', suffix) + path)
}
