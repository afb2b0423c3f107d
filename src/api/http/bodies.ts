import type { Suggestions } from '@/contract/search'
import type { HttpResponse } from '@/platform/capabilities'
import { API_FAILED } from './errors'

type Answer = Pick<HttpResponse, 'data'>

// Faults on the way, such as the page of a proxy, come as a text with status 200.

export function recordOf<Body extends object>({ data }: Answer): Body {
  if (typeof data !== 'object' || data === null || Array.isArray(data)) throw new Error(API_FAILED)
  return data as Body
}

/** An empty body counts as an empty list. */
export function listOf<Item>({ data }: Answer): Item[] {
  if (data && !Array.isArray(data)) throw new Error(API_FAILED)
  return (data as Item[]) || []
}

/** The rows that a search found. Some searches send them within a record. */
export function foundRows<Row>({ data }: Answer): Row[] {
  const isWithin = typeof data === 'object' && data !== null && 'data' in data
  return listOf({ data: isWithin ? (data as Suggestions<Row>).data : data })
}

/** The status of an answer that refused a request; nothing when there was no answer. */
export const refusalStatus = (error: unknown) => (error as { response?: HttpResponse }).response?.status
