import { recordOf } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import { thousandSep } from '@/format/thousandSep'

export interface Packets {
  acft_packets?: number // ADS-B
  mlat_packets?: number
  uat_packets?: number
  rpi_packets?: number // all of them
  position_packets?: number
  rpi_bytes?: string // "4079.78 MB"
}
/** Of the time up to its moment, "2025-01-06 14:05:00+00", in UTC. */
export type Summary = Packets & { data_timestamp: string }

export interface StationStatistics {
  packets?: (Packets & { date: string })[]
  day?: Summary
  month?: Summary
  lastFlights?: { hex: string; callsign: string; data_timestamp: string }[]
}

export async function ajaxStationStatistics(sn: string): Promise<StationStatistics> {
  const answer = await httpClient.get(`${url.station.info}${encodeURIComponent(sn)}/statistics`)
  return answer.data?.length === 0 || !answer.data ? {} : recordOf(answer)
}

const count = (value?: number) => (value === undefined || value === null ? undefined : thousandSep(value))

/** "4079.78 MB" as "4,079.78 MB" */
function volume(text?: string) {
  const [, digits, rest] = /^(\d+)(.*)$/.exec(text ?? '') ?? []
  return digits ? thousandSep(Number(digits)) + rest : text
}

/** The figures as texts; one that is missing stays so. */
export const packetTexts = (packets: Packets = {}) => ({
  acft_packets: count(packets.acft_packets),
  mlat_packets: count(packets.mlat_packets),
  uat_packets: count(packets.uat_packets),
  rpi_packets: count(packets.rpi_packets),
  position_packets: count(packets.position_packets),
  rpi_bytes: volume(packets.rpi_bytes),
})
