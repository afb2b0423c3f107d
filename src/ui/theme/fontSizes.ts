import { device } from '@/platform/device'

// Plain monitors report 1, at which small texts would be hard to read.
const density = Math.max(device.window().scale, 2)
const baseFactor = device.os === 'ios' ? 0.4 : 0.18

function responsiveFontSize(size: number, k: number): number {
  return Math.trunc(size + ((density * size) / 2 - size) * k)
}

/** Font sizes for the device's pixel density, by nominal size (5 to 44). */
export const responsiveFontSizes: Record<number, number> = {}
for (let size = 5; size <= 44; size++) {
  responsiveFontSizes[size] = responsiveFontSize(size, size <= 13 ? baseFactor : baseFactor - 0.2)
}
