import type { Exchange } from './http/exchange'
import { Faults, spoil } from './http/faults'
import { json, type Reply } from './http/reply'
import { fits, type Logged, RequestLog } from './http/requestLog'
import type { Services } from './services'
import { createWorld } from './world/createWorld'

/** What tests see and steer beside the world: the log, faults and written answers. */
export class TestControl {
  readonly log = new RequestLog()
  readonly faults = new Faults()
  private scripts: { route: string; bodies: unknown[] }[] = []

  constructor(readonly services: Services) {}

  /** Logs the request and answers it, unless a fault or a written answer comes first. */
  async around(exchange: Exchange, answer: () => Promise<Reply>): Promise<Reply | undefined> {
    if (exchange.path.startsWith('/__test/')) return answer()
    const entry = this.log.open(exchange)
    const normal = async () => this.writtenAnswer(entry, exchange) ?? answer()
    const fault = this.faults.take(entry)
    return fault ? spoil(fault, exchange, normal) : normal()
  }

  /** The next answers of these requests, in order; then normal ones again. */
  write(script: { route: string; bodies: unknown[] }) {
    this.scripts.unshift(script)
  }

  private writtenAnswer(entry: Logged, { found }: Exchange): Reply | undefined {
    const script = this.scripts.find(({ route, bodies }) => bodies.length > 0 && fits(route, entry))
    if (!script) return undefined
    const encode = typeof found === 'object' ? found.route.encode : undefined
    return (encode ?? json)(script.bodies.shift())
  }

  /** Everything as at program start. */
  reset({ seed, now, rate }: { seed?: number; now?: number; rate?: number }) {
    const { services } = this
    const { clock } = services.world
    this.log.clear()
    this.faults.remove()
    this.scripts = []
    services.mapLimits = {}
    clock.reset({ now, rate })
    if (seed === undefined || seed === services.world.seed) services.world.reset()
    else services.world = createWorld({ seed, clock })
    services.accounts.reset(services.world)
    services.platform.reset()
  }
}
