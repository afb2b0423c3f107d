/*
 * Lays out the map's own options: the carousel of map types, the brightness, and groups of
 * switches for animations, extras and airports. Each switch stores its option by itself through
 * MapSwitch. Three of them also pass a callback, because the stored option alone does not load or
 * drop data or log the click.
 */
import { logClick } from '@/core/analytics/logClick'
import { t } from '@/i18n/i18n'
import { fetchData } from '@/map/mapMarkersSlice'
import { discardRoutes } from '@/map/mapRoutesSlice'
import { dispatch } from '@/store/access'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { Later } from '@/ui/sheets/Later'
import { B3 } from '@/ui/text/Type'
import { MapBrightness } from './MapBrightness'
import { MapSwitch } from './MapSwitch'
import { MapTypeCarousel } from './MapTypeCarousel'

/**
 * Ignores the new value, so data is fetched when ground vehicles are switched off as well as on.
 */
const fetchAircraft = () => dispatch(fetchData())
/**
 * Only switching on needs a fetch. Switching off dispatches discardRoutes instead, without asking
 * for data again.
 */
const followTrails = (isOn: boolean) => dispatch(isOn ? fetchData() : discardRoutes())
/**
 * The same event is logged whether the legend is switched on or off.
 */
const logLegend = () => logClick('map_legend_clicked')

/** How the map looks, and what it shows besides aircraft. */
export const MapOptions = () => (
  <Flex gap="$8">
    <Section title={t('mapType')}>
      <Flex mh={-16}>
        <MapTypeCarousel />
      </Flex>
    </Section>
    <Section title={t('mapBrightness')}>
      <B3 weak>{t('mapBrightnessDesc')}</B3>
      <MapBrightness />
    </Section>
    <Later>
      <Section title={t('mapAnimations')}>
        <MapSwitch option="showEmergencyAnimation" label="emergencies" />
        <MapSwitch option="showMostTrackedAnimation" label="mostTracked" />
      </Section>
      <Section title={t('additionalMapOptions')}>
        <MapSwitch option="showATCboundaries" label="atcBoundaries" />
        <MapSwitch option="showLastTrails" label="showLastTrails" onChange={followTrails} />
        <MapSwitch option="showFiledFlightPlan" label="showFPLA" />
        <MapSwitch option="showLegend" label="ShowLegend" onChange={logLegend} />
      </Section>
      <Section title={t('airportOptions')}>
        <MapSwitch option="showAirports" label="airportIcons" />
        <MapSwitch option="showRunwayExtensions" label="runwayExtensions" />
        <MapSwitch option="showGroundVehicles" label="showGroundVehicles" onChange={fetchAircraft} />
      </Section>
    </Later>
  </Flex>
)
