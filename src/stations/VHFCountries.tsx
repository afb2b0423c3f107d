import { useCallback, useEffect, useRef, useState } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { navigate } from '@/core/navigation'
import { type TextKey, t } from '@/i18n/i18n'
import { useLocale } from '@/i18n/useLocale'
import { connectionProblem } from '@/loading/connection'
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
import { ajaxVHFList, type RadioList } from './radio/radioRequest'

const RETRY_AFTER = 800 // ms: the button has turned by then

function useRadioList() {
  const [list, setList] = useState<RadioList>({})
  const [problem, setProblem] = useState<TextKey>()
  const load = useCallback(async () => {
    const answer = await ajaxVHFList()
    setList(answer)
    if (!Object.keys(answer).length) setProblem(await connectionProblem())
  }, [])
  useEffect(() => {
    load()
  }, [load])

  const retry = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(retry.current), [])
  function loadAgain() {
    clearTimeout(retry.current)
    retry.current = setTimeout(load, RETRY_AFTER)
  }
  return { list, problem, loadAgain }
}

/** The countries in which the air traffic radio is received. */
export function VHFCountries() {
  const { locale } = useLocale()
  const { list, problem, loadAgain } = useRadioList()
  const isEmpty = !Object.keys(list).length
  return (
    <Page title={t('airbandRadio')}>
      <Page.ScrollView disablePullToRefresh>
        {!isEmpty && (
          <Section title={t('selectCountry')}>
            <Flex gap="$4">
              {radioCountries(list, locale).map(country => (
                <CountryRow key={country.country} {...country} />
              ))}
            </Flex>
          </Section>
        )}
        {isEmpty && problem && (
          <ErrorBox dontClose button={<ReloadButton onPress={loadAgain} />} style={errorRow}>
            {t(problem)}
          </ErrorBox>
        )}
        {isEmpty && !problem && <Loader style={{ marginTop: 20 }} />}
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
        <B1 bold numberOfLines={1} style={{ flex: 1 }}>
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
