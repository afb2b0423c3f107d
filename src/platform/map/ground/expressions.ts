import type { ExpressionSpecification } from 'maplibre-gl'

/**
 * A value that runs straight from stop to stop: zoom, value, zoom, value and so on. The ground's zooms are
 * maplibre's, which counts one less than the app.
 */
export const byZoom = (...stops: (number | ExpressionSpecification)[]) =>
  ['interpolate', ['linear'], ['zoom'], ...stops] as ExpressionSpecification

export const visible = (isVisible: boolean) => ({ visibility: isVisible ? 'visible' : 'none' }) as const
