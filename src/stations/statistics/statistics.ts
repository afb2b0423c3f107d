/*
 * Fetches the statistics of one station and, apart from that, turns packet figures into texts. A
 * figure that is missing stays undefined through `count` and `volume`.
 */
import { recordOf } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { Packets, StationStatistics } from '@/contract/stations'
import { numberText } from '@/i18n/numberText'

/**
 * Encoding keeps the serial one segment of the path, even with a slash in it. An empty body gives
 * `{}`, so callers can read its fields at once.
 */
export async function ajaxStationStatistics(sn: string): Promise<StationStatistics> {
  const { data } = await httpClient.get<StationStatistics | [] | ''>(
    `${url.station.info}${encodeURIComponent(sn)}/statistics`,
  )
  // Nothing known comes as an empty list.
  return !data || Array.isArray(data) ? {} : recordOf({ data })
}

/**
 * Compares with undefined, so that 0 still becomes a text.
 */
const count = (value?: number) => (value === undefined ? undefined : numberText(value, true))

/** "4079.78 MB" as "4,079.78 MB" */
const volume = (text?: string) => text?.replace(/^[\d.]+/, number => numberText(number, true))

/** The figures as texts; one that is missing stays so. */
export const packetTexts = (packets: Packets = {}) => ({
  acft_packets: count(packets.acft_packets),
  mlat_packets: count(packets.mlat_packets),
  uat_packets: count(packets.uat_packets),
  rpi_packets: count(packets.rpi_packets),
  position_packets: count(packets.position_packets),
  rpi_bytes: volume(packets.rpi_bytes),
})
