/*
 * Loads the METAR and TAF reports of one airport and shows the newest of each kind in its own
 * section. The older ones of a kind open in a single dialog that both sections share. Which kind
 * is open is the component's own state, and the dialog's title and list follow from it.
 */
import { useState } from 'react'
import { getLatestMetarTAF } from '@/api/reference/weatherReports'
import type { MetarTafAnswer, WeatherReport } from '@/contract/airports'
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { useLoading } from '@/loading/useLoading'
import { CodeMessageBox } from '@/ui/boxes/CodeMessageBox'
import { FloatingModal } from '@/ui/frames/FloatingModal'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import type { CardAirport } from './airportDetails'

type Kind = keyof MetarTafAnswer
/**
 * These strings serve as keys of the answer, as translation keys and as React keys; their order is
 * the order of the sections.
 */
const kinds: Kind[] = ['metar', 'taf']

/** The reports of an airport; nothing while they are on their way. */
function useReports(icao: string): MetarTafAnswer | undefined {
  const { answer, problem } = useLoading(getLatestMetarTAF, icao)
  const isOnItsWay = answer === undefined && !problem
  // A failure gives an empty object instead of undefined, so the sections leave the loader and
  // show the N/A text.
  return isOnItsWay ? undefined : answer || {}
}

interface ReportProps {
  report?: WeatherReport
  isFilled?: boolean
  /**
   * Left out when there is nothing earlier, and then the button gets no label either.
   */
  onPrevious?(): void
}

const Report = ({ report, isFilled = false, onPrevious }: ReportProps) => (
  <CodeMessageBox
    title={report?.time}
    boxStyleType={isFilled ? 'fill' : 'border'}
    buttonLabel={onPrevious && t('seePrevious')}
    buttonOnPress={onPrevious}
  >
    {report?.message || inCapitals(t('nA'))}
  </CodeMessageBox>
)

/** The latest report and forecast in the words of the weather service, and the earlier ones in a dialog. */
export function AirportCardMetarTaf({ airport: { icao, iata } }: { airport: CardAirport }) {
  const { designator } = useUnits()
  const reports = useReports(icao)
  // The open kind is also the dialog's open flag: undefined closes it and empties its title and
  // list.
  const [opened, setOpened] = useState<Kind>()
  // Index 0 is the report that the section shows already, so three reports leave two for the
  // dialog and a single one leaves none.
  const earlier = (kind: Kind) => reports?.[kind]?.slice(1) ?? []
  return (
    <>
      {kinds.map(kind => (
        <Section key={kind} title={t(kind)}>
          {reports ? (
            <Report
              report={reports[kind]?.[0]}
              onPrevious={earlier(kind).length ? () => setOpened(kind) : undefined}
            />
          ) : (
            <Loader />
          )}
        </Section>
      ))}
      <FloatingModal
        open={!!opened}
        onClose={() => setOpened(undefined)}
        title={
          opened ? t('metarTafHistoryForAirport', { type: t(opened), airport: designator(icao, iata) }) : ''
        }
      >
        <FloatingModal.ScrollView>
          <Flex gap="$2" p="$4">
            {opened && earlier(opened).map(report => <Report key={report.time} report={report} isFilled />)}
          </Flex>
        </FloatingModal.ScrollView>
      </FloatingModal>
    </>
  )
}
