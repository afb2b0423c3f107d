/*
 * Shows switches, check boxes, radio buttons and sliders, both live and held in fixed states. The
 * live ones read from three pieces of state and write back to them. Several controls share the
 * same piece, so using one moves its partners in other examples. Controls with a constant value
 * stay as they are.
 */
import { useState } from 'react'
import { Example, Section } from '@/ui/gallery/Section'
import { CheckBox } from '@/ui/inputs/CheckBox'
import { RadioButtons } from '@/ui/inputs/RadioButtons'
import { Slider } from '@/ui/inputs/Slider'
import { SliderThumb } from '@/ui/inputs/SliderThumb'
import { Switch } from '@/ui/inputs/Switch'
import { SwitchOption } from '@/ui/inputs/SwitchOption'
import { Flex } from '@/ui/layout/Flex'

export function Inputs() {
  // Drives the live switches, switch options and check boxes together. The inverted ones negate
  // twice: they show !on and store !value. With on at true, 'Trails' is off, and turning it on
  // reports true and stores false. Without the second negation that press would store true again
  // and the switch would never move.
  const [on, setOn] = useState(true)
  // Only the first radio group follows this value. The second is disabled and pinned to 'm', so it
  // looks the same whichever unit is chosen.
  const [unit, setUnit] = useState('ft')
  // Kept as a fraction. The first slider uses it directly and its bubble shows Math.round(0.42 *
  // 100), that is 42%. The second slider works in hundredths, so it multiplies by 100 on the way
  // in and divides on the way out: moving it to 50 stores 0.5, and the first slider follows. Both
  // conversions must change together. The second passes no min or max and so relies on the
  // slider's default range.
  const [opacity, setOpacity] = useState(0.42)
  return (
    <Section title="Switches, choices and sliders">
      <Example name="Switch">
        <Switch value={on} onChange={setOn} accessibilityLabel="Labels" />
        <Switch value={!on} onChange={value => setOn(!value)} accessibilityLabel="Trails" />
        <Switch value readOnly accessibilityLabel="Read only" />
        <Switch value disabled accessibilityLabel="Disabled" />
        <Switch disabled accessibilityLabel="Disabled" />
      </Example>
      <Example name="SwitchOption" column>
        <SwitchOption label="Aircraft labels" value={on} onChange={setOn} />
        <SwitchOption
          label="Landing alert"
          hint="Tells you when the flight has landed."
          value={on}
          onChange={setOn}
        />
      </Example>
      <Example name="CheckBox">
        <Flex row gap="$6" p="$3">
          <CheckBox checked={on} onChange={setOn} accessibilityLabel="Follow" />
          <CheckBox checked={!on} onChange={value => setOn(!value)} accessibilityLabel="Ignore" />
          <CheckBox checked indeterminate accessibilityLabel="Some" />
          <CheckBox checked disabled accessibilityLabel="Disabled" />
          <CheckBox disabled accessibilityLabel="Disabled" />
        </Flex>
      </Example>
      <Example name="RadioButtons" column>
        <RadioButtons accessibilityLabel="Altitude" value={unit} onChange={setUnit}>
          <RadioButtons.Option value="ft">Feet</RadioButtons.Option>
          <RadioButtons.Option value="m">Metres</RadioButtons.Option>
        </RadioButtons>
        <RadioButtons accessibilityLabel="Altitude" value="m" onChange={setUnit} disabled>
          <RadioButtons.Option value="ft">Feet, disabled</RadioButtons.Option>
          <RadioButtons.Option value="m">Metres, disabled</RadioButtons.Option>
        </RadioButtons>
      </Example>
      <Example name="Slider" column>
        <Flex gap="$10" pv="$4" ph="$2">
          <Slider
            value={opacity}
            setValue={setOpacity}
            min={0.01}
            max={1}
            steps={20}
            forceSnapToStep
            showBubble
            bubble={value => `${Math.round(value * 100)}%`}
            accessibilityLabel="Opacity"
          />
          <Slider
            value={opacity * 100}
            setValue={value => setOpacity(value / 100)}
            color="status.blue"
            accessibilityLabel="Brightness"
          />
          <Slider value={60} setValue={() => {}} disabled accessibilityLabel="Disabled" />
        </Flex>
      </Example>
      <Example name="SliderThumb">
        <Flex row gap="$10" ph="$6" pb="$6" style={{ paddingTop: 80 }}>
          <SliderThumb size={20} />
          <SliderThumb size={20} active showBubble value={36000} />
          <SliderThumb size={20} disabled />
        </Flex>
      </Example>
    </Section>
  )
}
