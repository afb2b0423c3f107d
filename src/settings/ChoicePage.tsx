/*
 * Lays out a page with one group of radio buttons and keeps no state. The mark follows the value
 * prop, so it moves only when the caller passes the new value back in.
 */
import { Page } from '@/ui/frames/Page'
import { RadioButtons } from '@/ui/inputs/RadioButtons'
import { Section } from '@/ui/layout/Section'

interface ChoicePageProps<Value extends string> {
  title: string
  heading: string
  /**
   * Shown in this order. The value is also the React key, so none may occur twice.
   */
  options: (readonly [value: Value, label: string])[]
  value: Value
  onChange(value: Value): void
}

/** A setting with a page of its own. A choice counts at once. */
export function ChoicePage<Value extends string>({
  title,
  heading,
  options,
  value,
  onChange,
}: ChoicePageProps<Value>) {
  return (
    <Page title={title}>
      <Page.ScrollView>
        <Section title={heading}>
          <RadioButtons accessibilityLabel={heading} value={value} onChange={onChange}>
            {options.map(([option, label]) => (
              <RadioButtons.Option key={option} value={option}>
                {label}
              </RadioButtons.Option>
            ))}
          </RadioButtons>
        </Section>
      </Page.ScrollView>
    </Page>
  )
}
