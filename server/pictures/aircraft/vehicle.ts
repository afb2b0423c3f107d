/*
 * Draws an airport car with its piece of apron as SVG shapes in metres, standing on y = 0. The
 * apron reaches far beyond the car on both sides, so that it fills the picture's width, and comes
 * first so that shadow, car and wheels lie on it.
 */
import type { Paint } from './livery'

const body =
  'M.2 -.7L.35 -1.35C.5 -1.5 1.5 -1.52 1.75 -1.5L2.5 -2.35C2.6 -2.45 4.9 -2.5 5.2 -2.4L5.75 -1.45L6.1 -1.3V-.6Q6.1 -.5 5.9 -.5H.4Q.2 -.5 .2 -.7Z'

/**
 * The tyre reaches .05 below the ground line, into the shadow, so that the car doesn't seem to
 * float.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="-.45" r=".5" fill="#1d2229"/><circle cx="${x}" cy="-.45" r=".24" fill="#c7cdd5"/>`

/** A car of the airport, 6 metres long, on the apron. */
export const drawVehicle = ({ brand: { main } }: Paint) => `
  <path d="M-20 0H30V12H-20Z" fill="#6f7780"/><path d="M-20 2.1H30V2.4H-20Z" fill="#f4c430"/>
  <ellipse cx="3.2" cy=".06" rx="3.4" ry=".16" fill="#20262e" fill-opacity=".5"/>
  <path d="${body}" fill="#ffc928"/><path d="M.24 -.95H6.1V-.68H.2Z" fill="${main}"/>
  <path d="M2.1 -1.52L2.75 -2.2H3.7V-1.52ZM3.9 -1.52V-2.2H4.95L5.35 -1.52Z" fill="#22303f"/>
  <rect x="3.1" y="-2.7" width="1.2" height=".26" rx=".1" fill="#ff7a1a"/>
  <path d="M.28 -1.22H.7V-1H.24Z" fill="#fff7d6"/>${wheel(1.4)}${wheel(4.8)}`
