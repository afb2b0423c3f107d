import { isValidElement } from 'react'

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

/** What an element shows; the rest of it tells React who made it. */
const contentsOf = (value: object): Record<string, unknown> =>
  isValidElement(value) ? { type: value.type, props: value.props } : { ...value }

/** Whether two values hold the same data. Functions are none: components make theirs anew with each drawing. */
export function isSameData(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true
  if (typeof one === 'function' && typeof other === 'function') return true
  if (!isObject(one) || !isObject(other)) return false
  const [left, right] = [contentsOf(one), contentsOf(other)]
  const keys = Object.keys(left)
  return keys.length === Object.keys(right).length && keys.every(key => isSameData(left[key], right[key]))
}
