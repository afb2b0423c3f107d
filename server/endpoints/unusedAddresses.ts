/*
 * Registers addresses that answer without any data: an empty object, a blank page, or a success
 * with an empty configuration. No handler reads the request or the world, so the code in a path
 * makes no difference to the answer.
 */
import type { RemoteConfigAnswer } from '@/contract/outcomes'
import { html } from '../http/reply'
import { route } from '../http/route'
import { success } from './outcomes'

/**
 * A function, so that each request builds its own reply instead of the six page routes sharing
 * one.
 */
const blank = () => html('<!doctype html><title>Tovren</title>')

/** Addresses that older versions of the app know and none asks for any more. */
export const unusedAddressRoutes = [
  ...['/past-new', '/past-flight-info', '/past-route', '/live', '/live-flight-info', '/live-route'].map(
    path => route({ method: 'GET', host: 'data', path, answer: () => ({}) }),
  ),
  ...['aircraft', 'airlines', 'airports'].flatMap(kind => [
    route({ method: 'GET', host: 'site', path: `/data/${kind}/graph/:code`, answer: blank }),
    route({ method: 'GET', host: 'site', path: `/data/${kind}/heatmap/:code`, answer: blank }),
  ]),
  route({ method: 'GET', host: 'site', path: '/statistics', answer: () => ({}) }),
  ...['/api/apple-login', '/api/apple-account'].map(path =>
    route({ method: 'POST', host: 'site', path, answer: () => ({}) }),
  ),
  route({
    method: 'GET',
    host: 'site',
    path: '/api/remote-config',
    answer: (): RemoteConfigAnswer => ({ ...success, config: [] }),
  }),
]
