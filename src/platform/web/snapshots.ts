import type { Unsubscribe } from '@/platform/capabilities'

type Take = () => Promise<string>

const takers = new Map<string, Take>()
let last = 0

/** For elements whose picture nobody else can read, such as a map: they are drawn by what they take of themselves. */
export function registerSnapshot(element: HTMLElement, take: Take): Unsubscribe {
  last += 1
  const name = String(last)
  element.dataset.snapshot = name
  takers.set(name, take)
  return () => {
    takers.delete(name)
  }
}

const nameOf = (element: HTMLElement) => element.dataset.snapshot ?? ''

/** Pictures of the registered elements in `view`, by their names. */
export async function takeSnapshots(view: HTMLElement) {
  const inside = [view, ...view.querySelectorAll<HTMLElement>('[data-snapshot]')]
  const names = inside.map(nameOf).filter(name => takers.has(name))
  const pictures = await Promise.all(names.map(async name => [name, await takers.get(name)!()] as const))
  return new Map(pictures)
}

/** Puts the pictures in the place of their elements, in a copy of the page. */
export async function insertSnapshots(copy: Document, pictures: Map<string, string>) {
  for (const element of copy.querySelectorAll<HTMLElement>('[data-snapshot]')) {
    const address = pictures.get(nameOf(element))
    if (!address) continue
    const picture = copy.createElement('img')
    picture.src = address
    Object.assign(picture.style, { position: 'absolute', inset: '0', width: '100%', height: '100%' })
    element.replaceChildren(picture)
    await picture.decode().catch(() => {})
  }
}
