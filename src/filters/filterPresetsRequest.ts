/*
 * Sends the requests for a user's stored filter presets. Loading leaves its errors to the caller,
 * while saving, updating and deleting share one function that turns a refusal or a failed request
 * into a text. For those three, undefined means success.
 */
import { listOf } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { changing, upToDate } from '@/api/http/upToDate'
import { url } from '@/api/http/url'
import type { FilterSet as StoredSet } from '@/contract/filterSets'
import type { Outcome, Refused } from '@/contract/outcomes'
import type { UserAccount } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import type { HttpResponse } from '@/platform/capabilities'
import type { FilterSet } from './filterPresetsSlice'

/**
 * The timeout is in milliseconds, so a request is given up after 15 seconds.
 */
const optionsFor = ({ token }: UserAccount) => ({ params: { token }, timeout: 15_000 })

export async function ajaxFilterSets(user: UserAccount) {
  const answer = await upToDate(() => httpClient.get(url.filtersets.get, optionsFor(user)))
  const sets = listOf<StoredSet>(answer)
  // Entries without a list of filters, and null ones, are left out.
  return sets.filter(set => Array.isArray(set?.filters))
}

/** Gives nothing when it is done, else why not, in words for the user. */
async function change(address: string, body: object, user: UserAccount): Promise<string | undefined> {
  let refusal: Refused | undefined
  try {
    const { data } = await changing(httpClient.post<Outcome>(address, body, optionsFor(user)))
    // An answer can arrive and still be a refusal, so the status in the body decides. An empty
    // body counts as a failure as well.
    if (data?.status === 'success') return undefined
    refusal = data
  } catch (error) {
    // The error carries a response only if the server answered; after a lost connection this stays
    // undefined.
    refusal = (error as { response?: HttpResponse<Refused> }).response?.data
  }
  // The server's own words come first; a missing or empty message gives way to the general one.
  return refusal?.message || t('errorConnectingServer')
}

export const ajaxSaveFilterSet = ({ name, filters }: FilterSet, user: UserAccount) =>
  change(url.filtersets.save, { filterSetName: name, prefs: filters }, user)

export const ajaxUpdateFilterSet = ({ id, name, filters }: FilterSet, user: UserAccount) =>
  change(url.filtersets.update, { setId: id, filterSetName: name, prefs: filters, resave: true }, user)

export const ajaxDeleteFilterSet = ({ id }: FilterSet, user: UserAccount) =>
  change(url.filtersets.delete, { setId: id }, user)
