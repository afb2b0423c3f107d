/*
 * Lists the countries that have air-band receivers and opens the receivers of the one pressed.
 * useRadioList loads the list, keeps the last problem and delays each retry, and the page shows
 * rows, an error box or a loader from what it returns. A pressed row sends its whole country
 * object along as route params, so the next page gets the receivers from there.
 */
import { useEffect, useEffectEvent, useReducer, useState } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { API_FAILED } from '@/api/http/errors'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { useLoading } from '@/loading/useLoading'
import { ErrorBox } from '@/ui/alwaysLight/components/ErrorBox'
import { Page } from '@/ui/frames/Page'
import { ChevronRight } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { Section } from '@/ui/layout/Section'
import { B1 } from '@/ui/text/Type'
import { ReloadButton } from './radio/ReloadButton'
import { type RadioCountry, radioCountries } from './radio/radioCountries'
import { ajaxVHFList } from './radio/radioRequest'

const RETRY_AFTER = 800 // ms: the button has turned by then

/**
 * Turns an empty list into a failure, so that the page offers a reload instead of a title without
 * rows.
 */
async function loadCountries() {
  const list = await ajaxVHFList()
  if (!Object.keys(list).length) throw new Error(API_FAILED)
  return list
}

function useRadioList() {
  const { answer: list, problem, retry } = useLoading(loadCountries)
  // The notice stays while the list is asked for again.
  const [lastProblem, setLastProblem] = useState(problem)
  // Setting state while rendering is allowed here because the condition ends it: on the next pass
  // both are equal. Only a new problem is copied, never its absence, and that keeps the notice up
  // during a retry.
  if (problem && problem !== lastProblem) setLastProblem(problem)

  // The count itself is not shown. Each press changes it, and so runs the effect again even when
  // the failure is the same as before.
  const [presses, loadAgain] = useReducer((count: number) => count + 1, 0)
  // Lets the timer call the newest retry without making it a dependency, where a new function
  // would start the wait again.
  const askAgain = useEffectEvent(retry)
  useEffect(() => {
    // Zero presses is the first mount, when useLoading asks by itself. A second press within the
    // 800 ms clears the first timer, so quick presses end in one request.
    if (!presses || list) return
    const timer = setTimeout(() => askAgain(), RETRY_AFTER)
    return () => clearTimeout(timer)
  }, [presses, list])
  return { list, problem: lastProblem, loadAgain }
}

/** The countries in which the air traffic radio is received. */
export function VHFCountries() {
  const { list, problem, loadAgain } = useRadioList()
  // The three bodies exclude each other. The kept problem outlives a success, which is why the
  // error box also checks that there is no list.
  return (
    <Page title={t('airbandRadio')}>
      <Page.ScrollView disablePullToRefresh>
        {list && (
          <Section title={t('selectCountry')}>
            <Flex gap="$4">
              {radioCountries(list).map(country => (
                <CountryRow key={country.country} {...country} />
              ))}
            </Flex>
          </Section>
        )}
        {!list && problem && (
          <ErrorBox dontClose button={<ReloadButton onPress={loadAgain} />} style={errorRow}>
            {t(problem)}
          </ErrorBox>
        )}
        {!list && !problem && <Loader style={{ marginTop: 20 }} />}
      </Page.ScrollView>
    </Page>
  )
}

function CountryRow(country: RadioCountry) {
  const { colors } = useUnistyles().theme
  return (
    <PressableBox onPress={() => navigate('VHFCountryStations', country)}>
      <Flex row align="center" gap="$2">
        <Flex center style={square}>
          <Flag countryCode={country.countryOrg} size="sm" />
        </Flex>
        <B1 bold adjustsFontSizeToFit numberOfLines={1} style={{ flex: 1 }}>
          {country.country}
        </B1>
        <Flex center style={square}>
          <ChevronRight width={24} height={24} color={colors.text.strong} />
        </Flex>
      </Flex>
    </PressableBox>
  )
}

const square = { width: 40, height: 40 }
const errorRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const
