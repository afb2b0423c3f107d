import { device } from '@/platform/device'

/** Whether a line may change several times a second. Apple's map takes it away each time, so that it flashes. */
export const canLinesGrow = device.os !== 'ios'
