import { B1, B2, B3, B4, Bt1, Bt2, Bt3, H1, H2, H3, T1, T2, T3 } from '@/ui/text/Type'
import { Example, Section } from '../Section'

const headings = { H1, H2, H3, T1, T2, T3 }
const bodies = { B1, B2, B3, B4 }
const labels = { Bt1, Bt2, Bt3 }

export function Texts() {
  return (
    <Section title="Texts">
      {Object.entries(headings).map(([name, Heading]) => (
        <Example key={name} name={name}>
          <Heading>Zürich</Heading>
          <Heading code>LX-38</Heading>
        </Example>
      ))}
      {Object.entries(bodies).map(([name, Body]) => (
        <Example key={name} name={name}>
          <Body>Kraków</Body>
          <Body weak>İstanbul</Body>
          <Body bold>Москва</Body>
          <Body code>hb-jna</Body>
        </Example>
      ))}
      <Example name="Bt1, Bt2, Bt3">
        {Object.entries(labels).map(([name, Label]) => (
          <Label key={name}>See flights</Label>
        ))}
      </Example>
      <Example name="Colour, decoration, alignment">
        <B2 color="primary">Primary</B2>
        <B2 color="status.red" decoration="underline">
          Underlined
        </B2>
        <B2 italic decoration="line-through">
          Cancelled
        </B2>
        <B2 transform="uppercase">Upper case</B2>
      </Example>
      <Example name="Skeletons" column>
        <H1.Skeleton width={180} />
        <T1.Skeleton />
        <B2.Skeleton width={65} />
        <B4.Skeleton width={120} />
      </Example>
    </Section>
  )
}
