/*
 * Shows the kit's buttons, from the general one with its variants and sizes to the special ones
 * for top bars, for floating over content and for inside of a line. The general button is drawn
 * from two lists, variants and sizes, and the others are written out by hand. The one state kept
 * here belongs to the button that shows loading. Buttons without a text get an accessibilityLabel,
 * as a screen reader would have no name for them otherwise.
 */
import { useState } from 'react'
import { Button } from '@/ui/buttons/Button'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { IconButton } from '@/ui/buttons/IconButton'
import { InlineButton } from '@/ui/buttons/InlineButton'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { Example, Section } from '@/ui/gallery/Section'
import { Add, ArrowLeft, Search, Share } from '@/ui/icons/icons'
import { B2 } from '@/ui/text/Type'

/**
 * Each entry gives an example of its own. `as const` keeps the names as literal types, which the
 * button's props can check; as plain strings they would be too wide.
 */
const variants = ['filled', 'outlined', 'text', 'inverted'] as const
/**
 * Used for the buttons with text and for those with an icon only. In the first case just "lg" gets
 * an icon, so each row shows both forms.
 */
const sizes = ['sm', 'md', 'lg'] as const
/**
 * For the floating buttons, whose presses lead nowhere here.
 */
const nothing = () => {}

export function Buttons() {
  // Starts as true, so that the loading look is there at once without a press.
  const [loading, setLoading] = useState(true)
  // Four variants in three sizes make twelve buttons, and each variant adds one in another colour
  // and one that is disabled. The last examples vary one prop at a time, such as placement, text
  // colour or the ground behind the icon.
  return (
    <Section title="Buttons">
      {variants.map(variant => (
        <Example key={variant} name={`Button, ${variant}`}>
          {sizes.map(size => (
            <Button key={size} variant={variant} size={size} icon={size === 'lg' ? Add : undefined}>
              see flights
            </Button>
          ))}
          <Button variant={variant} color="status.red">
            delete
          </Button>
          <Button variant={variant} disabled icon={Add}>
            disabled
          </Button>
        </Example>
      ))}
      <Example name="Icon only, loading">
        {sizes.map(size => (
          <Button key={size} size={size} icon={Search} accessibilityLabel="Search" />
        ))}
        <Button loading={loading} icon={Add} onPress={() => setLoading(!loading)}>
          loading
        </Button>
        <Button variant="outlined" loading accessibilityLabel="Loading" />
      </Example>
      <Example name="Placement, text colour, inline" column>
        <Button align="start" icon={Share}>
          start
        </Button>
        <Button align="end" variant="outlined" textColor="text.strong" size="lg">
          end
        </Button>
        <B2>New to the app?</B2>
        <Button inline variant="text" align="start">
          create an account
        </Button>
      </Example>
      <Example name="TopBarButton">
        <TopBarButton icon={ArrowLeft} accessibilityLabel="Back" />
        <TopBarButton icon={Share} color="primary" accessibilityLabel="Share" />
        <TopBarButton icon={Share} disabled accessibilityLabel="Share" />
        <TopBarButton icon={ArrowLeft} size="sm" accessibilityLabel="Back" />
        <TopBarButton icon={Share} size="sm" color="primary" accessibilityLabel="Share" />
      </Example>
      <Example name="FloatingButtons">
        <FloatingButtons>
          <FloatingButton icon={Search} label="Search" onPress={nothing} />
          <FloatingButton icon={Add} label="Add" active onPress={nothing} />
          <FloatingButton icon={Share} label="Share" disabled onPress={nothing} />
        </FloatingButtons>
        <FloatingButtons>
          <FloatingButton icon={Search} label="Search" onPress={nothing} />
        </FloatingButtons>
      </Example>
      <Example name="IconButton, InlineButton">
        <IconButton accessibilityLabel="Close" />
        <IconButton accessibilityLabel="Close" withBackgroundColor={false} />
        <IconButton accessibilityLabel="Close" disabled />
        <InlineButton accessibilityLabel="Clear" />
        <InlineButton accessibilityLabel="Clear" transparent />
        <InlineButton accessibilityLabel="Clear" disabled />
        <InlineButton accessibilityLabel="Clear" iconStyle={{ width: 16, height: 16 }} />
      </Example>
    </Section>
  )
}
