interface Entry {
  className: string
  propertyKey: string
  value: unknown
  mediaQuery?: string
}
type Rules = Map<string, Map<string, unknown>>

/** The page's styles, as the styling library keeps them to itself. */
export interface PageStyles {
  themesCSS: Map<string, string>
  mainMap: Map<string, Rules>
  styleTag: { sheet: CSSStyleSheet | null }
  add(className: string, values: object): void
  set(entry: Entry): void
  recreate(): void
}

// The faces are named after their weights.
const weights = { Medium: 500, SemiBold: 600, Bold: 700 }
const weightOf = (face: string) => weights[face.split('-')[1] as keyof typeof weights] ?? 400

const hyphenate = (name: string) => name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)

function ruleText(mediaQuery: string, className: string, properties: Map<string, unknown>) {
  const values = [...properties]
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${hyphenate(name)}:${value}`)
  const rule = `.${className}{${values.join(';')}}`
  return mediaQuery ? `${mediaQuery}{${rule}}` : rule
}

/**
 * The library writes all of the page's styles anew for each one that comes or goes, which takes longer the
 * more there are. Here a new style is added to the others, and those that went are cleared away together.
 */
export function addStylesSingly(css: PageStyles) {
  const { add, set, recreate } = css
  let isClearing = false

  function clearLater() {
    if (isClearing) return
    isClearing = true
    setTimeout(() => {
      isClearing = false
      recreate()
    })
  }

  css.recreate = clearLater
  css.add = (className, values) => {
    const isChange = css.mainMap.get('')?.has(className)
    const written = new Map<string, Entry>()
    // Letters that a face lacks come from one of the system, in the same weight.
    css.set = entry => {
      const isFace = entry.propertyKey === 'fontFamily'
      set(isFace ? { ...entry, value: `${entry.value},sans-serif` } : entry)
      if (isFace) set({ ...entry, propertyKey: 'fontWeight', value: weightOf(`${entry.value}`) })
      written.set(`${entry.mediaQuery} ${entry.className}`, entry)
    }
    css.recreate = () => {}
    add(className, values)
    css.set = set
    css.recreate = clearLater

    const { sheet } = css.styleTag
    for (const { mediaQuery = '', className: name } of written.values()) {
      sheet?.insertRule(
        ruleText(mediaQuery, name, css.mainMap.get(mediaQuery)!.get(name)!),
        sheet.cssRules.length,
      )
    }
    if (isChange) clearLater()
  }
}
