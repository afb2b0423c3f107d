/*
 * Builds HTTP clients on axios that share one way of writing queries, headers and bodies and of
 * reading answers.
 */
import axios, { type AxiosRequestHeaders } from 'axios'
import type { Http, HttpClient } from '@/platform/capabilities'
import { requestLanguage } from '@/platform/requestLanguage'
import { withoutNulls } from './withoutNulls'

export function makeHttp({ forbiddenHeaders = [] as string[] } = {}): Http {
  const create = (headers: Record<string, string>): HttpClient =>
    axios.create({
      headers: { common: headers },
      paramsSerializer: { serialize: queryText },
      transformRequest: (body: unknown, sent: AxiosRequestHeaders) => {
        // This runs for each request, so clients made earlier also follow a change of language.
        for (const name of forbiddenHeaders) sent.delete(name)
        sent.set('Accept-Language', requestLanguage.code)
        return encodeBody(body, sent)
      },
      transformResponse: [axios.defaults.transformResponse ?? [], withoutNulls].flat(),
    }) as HttpClient
  return { create, plain: create({}) }
}

function encodeBody(body: unknown, headers: AxiosRequestHeaders) {
  // Without a body no content type is set here.
  if (body === undefined || body === null) return undefined
  if (typeof body === 'string') {
    // With false, a content type that the caller has set stays.
    headers.setContentType('text/plain;charset=utf-8', false)
    return body
  }
  headers.setContentType('application/json', false)
  return JSON.stringify(body)
}

function queryText(params: Record<string, unknown>) {
  // Lists repeat their key: { id: [1, 2] } becomes id[]=1&id[]=2. An empty list leaves no trace,
  // and missing values are dropped below.
  const pairs = Object.entries(params).flatMap(([key, value]) =>
    Array.isArray(value)
      ? value.map(item => [`${encodeURIComponent(key)}[]`, item])
      : [[encodeURIComponent(key), value]],
  )
  return pairs
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`)
    .join('&')
}
