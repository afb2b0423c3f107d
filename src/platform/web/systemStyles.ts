/**
 * Holds the look of the page's own dialogs and toasts, with a few page-wide rules for inputs and
 * scroll snapping, and puts it into the head on demand. Both palettes set the same custom
 * properties, from which the dialog rules take their colours, so the `dark` class alone switches
 * the theme. None of it applies before `addSystemStyles` has run.
 */
const light =
  '--surface:#fcfcfc;--text:#04140a;--weak:#45564b;--line:#8b9a8f;--accent:#0e7230;--press:#1287371f'
/**
 * Keep the same names as in the light palette: a dark element also matches `.system`, so a
 * property left out here would keep its light value.
 */
const dark =
  '--surface:#1f2621;--text:#fcfcfc;--weak:#ced9d2;--line:#95a69b;--accent:#6fd08f;--press:#6fd08f26'

/**
 * Dialogs shrink with the window: at 360px wide, min(340px, 360px - 48px) gives 312px, and from
 * 388px on it stays at 340px. Toasts let presses through to what lies under them and have fixed
 * colours in both themes. The keyframes give only a start, so each animation ends in the element's
 * own style. Snap points are the children of the div inside a `data-snap` element, not that div.
 */
const css = `
.system { ${light}; color-scheme: light; font: 400 16px/1.45 FiraSans-Regular, system-ui, sans-serif; color: var(--text); }
.system.dark { ${dark}; color-scheme: dark; }
.system, .system * { box-sizing: border-box; }

.system-dialog {
  width: min(340px, calc(100vw - 48px)); max-height: calc(100vh - 48px); margin: auto; padding: 24px 24px 16px;
  overflow: auto; border: 0; border-radius: 28px; background: var(--surface);
  box-shadow: 0 12px 40px #0006; animation: system-rise .16s ease-out;
}
.system-dialog::backdrop { background: #04140a99; animation: system-fade .16s ease-out; }
.system-dialog h2 { margin: 0; font: 400 20px/1.3 FiraSans-Medium, system-ui, sans-serif; overflow-wrap: anywhere; }
.system-dialog p { margin: 12px 0 0; color: var(--weak); white-space: pre-line; overflow-wrap: anywhere; }
.system-dialog label { display: block; margin-top: 16px; font-size: 14px; color: var(--weak); }
.system-dialog input {
  display: block; width: 100%; height: 48px; margin-top: 4px; padding: 0 14px; font: inherit; font-size: 16px;
  color: var(--text); background: transparent; border: 1px solid var(--line); border-radius: 12px;
}
.system-dialog input:focus { outline: 2px solid var(--accent); outline-offset: -1px; border-color: transparent; }
.system-buttons { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 20px -8px 0; }
.system-buttons button {
  min-height: 44px; padding: 8px 16px; border: 0; border-radius: 22px; background: transparent; cursor: pointer;
  font: 400 15px/1.3 FiraSans-Medium, system-ui, sans-serif; color: var(--accent); text-align: end;
}
.system-buttons button:hover, .system-buttons button:active { background: var(--press); }
.system-buttons button:focus-visible { outline: 2px solid var(--accent); outline-offset: -2px; }

.system-toast {
  position: fixed; inset: 80px 24px auto; /* clear of cards, menus and the map's buttons */ width: fit-content; max-width: min(420px, calc(100vw - 48px));
  margin: 0 auto; padding: 12px 20px; border: 0; border-radius: 24px; pointer-events: none; text-align: center;
  font-size: 15px; color: #fcfcfc; background: #27312a; box-shadow: 0 4px 16px #0005;
  animation: system-rise .16s ease-out; z-index: 2147483647;
}

::placeholder { font-size: var(--hint-size, inherit); letter-spacing: var(--hint-gap, inherit); }
input { text-overflow: ellipsis; }

[data-snap=x] { scroll-snap-type: x mandatory; }
[data-snap=y] { scroll-snap-type: y mandatory; }
[data-snap] > div > * { scroll-snap-align: start; }

@keyframes system-fade { from { opacity: 0 } }
@keyframes system-rise { from { opacity: 0; transform: translateY(8px) scale(.98) } }
@media (prefers-reduced-motion: reduce) { .system, .system::backdrop { animation: none !important } }
`

export function addSystemStyles() {
  // The id marks the sheet as present, so callers may ask each time without piling up copies.
  if (document.getElementById('system-styles')) return
  const style = document.createElement('style')
  style.id = 'system-styles'
  style.textContent = css
  // At the end of the head it wins over equally specific rules of the sheets already there.
  document.head.append(style)
}
