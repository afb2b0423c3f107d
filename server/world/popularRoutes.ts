/*
 * Adds a shuttle there and back for each entry of a fixed list of routes. An entry holds airline,
 * type, origin and destination, parted by spaces.
 */
import { aircraftType } from './aircraftTypes'
import { addShuttle } from './caseRotations'
import type { Timetable } from './timetable'

/** Between cities that people look for first, each flown by an aircraft of its own as often as the day allows. */
const routes = `
BAW A320 EGLL LFPG|UAE A388 OMDB EGLL|BAW B77W EGLL OMDB|DLH A20N EDDF EDDM|TAP A320 LPPT LPPR|BAW A35K EGLL VHHH
SIA A388 WSSS EGLL|AFR B77W LFPG KJFK|DLH A343 EDDF KJFK|KLM B789 EHAM KJFK|IBE A333 LEMD KJFK|IBE A320 LEMD LEBL
TAP A21N LPPT LPMA|TAP A339 LPPT SBGR|EWG A320 EDDB LEPA|SWR BCS3 LSZH LSGG|SAS A20N ENGM ENBR|SAS A20N ESSA EKCH
AEE A20N LGAV LGTS|AEE A320 LGAV LGSR|LOT E195 EPWA EPKK|THY A321 LTFM EGLL|SVA A333 OEJN HECA|QFA A388 YSSY WSSS
CPA A333 VHHH RCTP|KAL A21N RKSS RKPC|AVA A20N SKBO SKRG|ACA A321 CYYZ CYVR`

export function addPopularRoutes(timetable: Timetable) {
  // Entries end at a bar or a line break. Without `trim` the leading line break would yield an
  // empty first route.
  for (const [index, route] of routes.trim().split(/[|\n]/).entries()) {
    const [airline, type = '', from, to] = route.split(' ')
    // Starts lie 265 minutes apart and wrap at midnight: the seventh route starts at 1,590 - 1,440
    // = 150.
    addShuttle(timetable, {
      airline,
      type,
      way: `${from} ${to} ${from}`,
      marks: { delay: undefined }, // chance decides
      everyLeg: true,
      count: 1,
      ground: aircraftType(type)!.wideBody ? 90 : 45,
      start: (index * 265) % 1440,
    })
  }
}
