/*
 * Lays out the registry facts of an aircraft as a grid of labelled boxes. The fields of the record
 * arrive as separate props, and each one goes through Fact, which settles what an absent value
 * looks like. Nothing is fetched or kept here.
 */
import type { AircraftDetails as AircraftDetailsRecord } from '@/api/parsers/flightRecord'
import { capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'

/** What the registry of the United States tells of an aircraft. */
export function AircraftDetails({
  type,
  numberOfEngines,
  numberOfSeats,
  weightClass,
  cruisingSpeed,
  engine,
  engineType,
  engineThrust,
  category,
  registrationType,
  airworthinessClass,
  operationType,
  certificateIssueDate,
  registrationStatus,
}: AircraftDetailsRecord) {
  // The unit is added only to a thrust that is there: 27000 becomes "27000 lbs", while an absent
  // one stays absent and gets the placeholder instead of a lone unit. The speed asks for dashes
  // where the other facts show N/A.
  return (
    <Section title={t('aircraftDetails')}>
      <Grid>
        <Fact label={t('aircraftType')} value={type} />
        <Grid.Row>
          <Fact label={t('numberOfEngines')} value={numberOfEngines} />
          <Fact label={t('numberOfSeats')} value={numberOfSeats} />
        </Grid.Row>
        <Grid.Row>
          <Fact label={t('weightClass')} value={weightClass} />
          <Fact label={t('cruisingSpeed')} value={cruisingSpeed} placeholder="--" />
        </Grid.Row>
        <Fact label={t('engine')} value={engine} />
        <Grid.Row>
          <Fact label={t('engineType')} value={engineType} />
          <Fact label={t('engineThrust')} value={engineThrust && `${engineThrust} lbs`} />
        </Grid.Row>
        <Grid.Row>
          <Fact label={t('aircraftCategory')} value={category} />
          <Fact label={capitalizeAllWords(t('registrationType'))} value={registrationType} />
        </Grid.Row>
        <Fact label={t('airworthinessClass')} value={airworthinessClass} />
        <Grid.Row>
          <Fact label={t('operationType')} value={operationType} />
          <Fact label={t('certificateIssueDate')} value={certificateIssueDate} />
        </Grid.Row>
        <Fact label={t('registrationStatus')} value={registrationStatus} />
      </Grid>
    </Section>
  )
}

interface FactProps {
  label: string
  value?: string
  /**
   * Replaces the usual N/A for a single fact.
   */
  placeholder?: string
}

/**
 * The default is worked out at each render in which no placeholder is passed, so the text is
 * translated then and not once when the module loads. The placeholder is taken out of the props,
 * and the label and value are passed on as they are.
 */
const Fact = ({ placeholder = inCapitals(t('nA')), ...fact }: FactProps) => (
  <DetailBox {...fact} placeholder={placeholder} trim={false} />
)
