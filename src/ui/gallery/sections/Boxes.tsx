/*
 * Shows boxes, tables and placeholders with made-up content, mostly in the states that a page
 * meets: filled, empty, loading and failed. The tables share one list of airports, one set of
 * columns and one renderer for distances, and differ in the rows and props they get. Long names
 * and values are there on purpose to show how text is cut or wrapped. Nothing is fetched and no
 * state is kept, so pressing a button here changes no data.
 */
import { BlurBox } from '@/ui/boxes/BlurBox'
import { CodeMessageBox } from '@/ui/boxes/CodeMessageBox'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { EmptyListPlaceholder } from '@/ui/boxes/EmptyListPlaceholder'
import { EmptyPage } from '@/ui/boxes/EmptyPage'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { HeaderRow } from '@/ui/boxes/HeaderRow'
import { InfoBanner } from '@/ui/boxes/InfoBanner'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { StatsTable } from '@/ui/boxes/StatsTable'
import { Example, Section } from '@/ui/gallery/Section'
import { Copy, LocationPin, NotificationsOn } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { AirportCell } from '@/ui/rows/AirportCell'
import { Figure } from '@/ui/text/Figure'
import { B2, B3 } from '@/ui/text/Type'

/**
 * Some boxes get this merely to show their button or their pressable form.
 */
const nothing = () => {}

/**
 * The names must differ, because the table's name cell finds the country by name. The second one
 * is long, to show how it is cut to one line.
 */
const airports = [
  { name: 'Zurich Airport', country: 'ch', distance: 8 },
  { name: 'EuroAirport Basel Mulhouse Freiburg', country: 'fr', distance: 74 },
  { name: 'Bern', country: 'ch', distance: 96 },
  { name: 'Friedrichshafen', country: 'de', distance: 101 },
  { name: 'Stuttgart', country: 'de', distance: 148 },
  { name: 'Geneva', country: 'ch', distance: 224 },
]
/**
 * Maps the field of a row to the title of its column. The country has no column of its own; it is
 * used for the flag beside the name.
 */
const columns = { name: 'airport', distance: 'distance' }
/**
 * Renders a distance of 8 as "8 km". The whole text is one string, so number and unit reach the
 * text component as a single child.
 */
const cells = { distance: (value: number) => <B3 bold>{`${value} km`}</B3> }

export function Boxes() {
  // The four tables go through its states: all rows, no rows, no rows with a way to try again, and
  // two rows while loading. slice(0, 0) gives an empty list that keeps the type of the rows, and
  // slice(2, 4) gives Bern and Friedrichshafen. Each BlurBox is laid over a text repeated six
  // times, since its effect can't be seen without something beneath; `inset: 0` makes it cover
  // just the Flex around it.
  return (
    <Section title="Boxes, tables and placeholders">
      <Example name="DetailBox" column>
        <Grid>
          <Grid.Row>
            <DetailBox label="Altitude" value="36,000 ft" />
            <DetailBox label="Squawk" value={2277} onPress={nothing} />
          </Grid.Row>
          <Grid.Row>
            <DetailBox label="Engine" value={false} placeholder="N/A" disabled />
            <DetailBox label="Registration" value="HB-JNA" leading={<Flag countryCode="ch" />} />
          </Grid.Row>
          <Grid.Row>
            <DetailBox label="Station" icon={LocationPin} iconColor="primary" iconPosition="start" />
            <DetailBox label="Route" trim={false} value="A long value takes the lines that it needs" />
          </Grid.Row>
        </Grid>
        <DetailBox
          label="ATC route"
          value="DEGES Z1 ROMIR UN871 BERSU UN869 TOLVU UN491 GIRIS"
          trim={false}
          icon={Copy}
          iconLabel="Copy the route"
          onIconPress={nothing}
          onPress={nothing}
        />
        <DetailBox label="Runways in use" icon={Copy} iconLabel="Copy the runways" onIconPress={nothing}>
          <B2>14 (62%), 28 (38%)</B2>
        </DetailBox>
      </Example>
      <Example name="CodeMessageBox" column>
        <CodeMessageBox title="12:20 UTC" buttonLabel="See previous" buttonOnPress={nothing}>
          METAR LSZH 011220Z 24006KT 200V290 9999 FEW035 18/09 Q1021 NOSIG
        </CodeMessageBox>
        <CodeMessageBox boxStyleType="fill">TAF LSZH 011125Z 0112/0218 23007KT 9999 FEW040</CodeMessageBox>
      </Example>
      <Example name="BlurBox" column>
        {(['color', 'overlay'] as const).map(mode => (
          <Flex key={mode}>
            <B2>{'What lies below the box shows through a little. '.repeat(6)}</B2>
            <BlurBox mode={mode} style={{ position: 'absolute', inset: 0, justifyContent: 'center' }}>
              <B2 bold align="center">
                {mode}
              </B2>
            </BlurBox>
          </Flex>
        ))}
      </Example>
      <Example name="StatsTable" column>
        <StatsTable
          columns={columns}
          data={airports}
          renderItem={{
            ...cells,
            // This renderer uses only the cell's value, so the row is looked up again by its name:
            // "Bern" finds "ch". If no row matched, the flag would get undefined. The name may
            // shrink, so that a long one is cut and does not push the flag or the next column
            // away.
            name: value => (
              <Flex row align="center" gap="$2">
                <Flag countryCode={airports.find(({ name }) => name === value)?.country} />
                <B3 numberOfLines={1} style={{ flexShrink: 1 }}>
                  {value}
                </B3>
              </Flex>
            ),
          }}
        />
        <StatsTable columns={columns} data={airports.slice(0, 0)} />
        <StatsTable columns={columns} data={airports.slice(0, 0)} onRetry={nothing} />
        <StatsTable columns={columns} data={airports.slice(2, 4)} renderItem={cells} loading />
      </Example>
      <Example name="AirportCell, Figure" column>
        <AirportCell country="ch" icao="LSZH" iata="ZRH" name="Zurich Airport" />
        <AirportCell country="fr" icao="LFSB" iata="BSL" name="EuroAirport Basel Mulhouse Freiburg" />
        <Figure>74 km</Figure>
      </Example>
      <Example name="InfoBanner" column>
        <InfoBanner>No more alerts can be set up. Delete one to make room.</InfoBanner>
        <InfoBanner compact>This aircraft reports no altitude and no speed at the moment</InfoBanner>
      </Example>
      <Example name="HeaderRow" column>
        <HeaderRow styles={{ headerRow: { paddingTop: 16, paddingHorizontal: 8 } }}>
          Nearby airports
        </HeaderRow>
        <HeaderRow bold color="text.strong">
          Recent searches
        </HeaderRow>
      </Example>
      <Example name="EmptyListPlaceholder" column>
        <EmptyListPlaceholder hint="Try a different city, country, airport name or code" />
      </Example>
      <Example name="EmptyPage" column>
        <EmptyPage>{'No flight activity available.'}</EmptyPage>
      </Example>
      <Example name="NoAnswer" column>
        <NoAnswer problem="problemConnectingToServer" onRetry={() => {}} />
      </Example>
      <Example name="EmptyPlaceholder" column>
        <EmptyPlaceholder
          icon={NotificationsOn}
          title="No alerts yet"
          description="Set up an alert and we tell you when an aircraft takes off."
        />
      </Example>
    </Section>
  )
}
