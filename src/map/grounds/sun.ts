import type { LatLng } from '@/platform/capabilities'

const { sin, cos, tan, asin, PI } = Math
const rad = PI / 180
const DAY = 86_400_000 // ms
const EARTH_RADIUS = 6_371_008 // metres

const jday = (date: Date) => date.getTime() / DAY + 2_440_587.5

/** The place where the sun stands overhead, by the solar position method of the NOAA. */
export function calculatePositionOfSun(date: Date): LatLng {
  const T = (jday(date) - 2_451_545) / 36_525 // centuries since 2000

  const meanLongitude = (280.46646 + T * (36000.76983 + T * 0.0003032)) % 360
  const meanAnomaly = 357.52911 + T * (35999.05029 - 0.0001537 * T)
  const centre =
    sin(rad * meanAnomaly) * (1.914602 - T * (0.004817 + 0.000014 * T)) +
    sin(2 * rad * meanAnomaly) * (0.019993 - 0.000101 * T) +
    sin(3 * rad * meanAnomaly) * 0.000289
  const omega = 125.04 - 1934.136 * T
  const apparentLongitude = meanLongitude + centre - 0.00569 - 0.00478 * sin(rad * omega)

  const meanObliquity = 23 + (26 + (21.448 - T * (46.815 + T * (0.00059 - T * 0.001813))) / 60) / 60
  const obliquity = meanObliquity + 0.00256 * cos(rad * omega)
  const latitude = asin(sin(rad * obliquity) * sin(rad * apparentLongitude)) / rad

  const eccentricity = 0.016708634 - T * (0.000042037 + 0.0000001267 * T)
  const y = tan((rad * obliquity) / 2) ** 2
  const equationOfTime = // minutes
    (4 *
      (y * sin(2 * rad * meanLongitude) -
        2 * eccentricity * sin(rad * meanAnomaly) +
        4 * eccentricity * y * sin(rad * meanAnomaly) * cos(2 * rad * meanLongitude) -
        0.5 * y ** 2 * sin(4 * rad * meanLongitude) -
        1.25 * eccentricity ** 2 * sin(2 * rad * meanAnomaly))) /
    rad

  const solarTime = ((date.getTime() % DAY) + equationOfTime * 60_000) % DAY
  const hourAngle = solarTime / 240_000 // degrees
  return { latitude, longitude: (hourAngle >= 0 ? 180 : -180) - hourAngle }
}

/** The middle of the night. Longitudes above 180 mean the meridian one turn away. */
export const getShadowPosition = (sun: LatLng): LatLng => ({
  latitude: -sun.latitude,
  longitude: sun.longitude + 180,
})

/** How far from there the sun stands `angle` degrees below the horizon, in metres. */
export const getShadowRadiusFromAngle = (angle: number) => EARTH_RADIUS * rad * (90 - angle)
