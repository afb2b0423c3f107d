/** Time of the world: the machine's clock until it is set. */
export class Clock {
  private base?: number
  private start = Date.now()
  private speed = 1

  constructor(private initial: { now?: number; rate?: number } = {}) {
    this.set(initial)
  }

  /** As at the start of the program, apart from what `setting` says. */
  reset(setting: { now?: number; rate?: number } = {}) {
    this.base = undefined
    this.speed = 1
    this.set({ now: setting.now ?? this.initial.now, rate: setting.rate ?? this.initial.rate })
  }

  now() {
    const machine = Date.now()
    return this.base === undefined ? machine : Math.floor(this.base + (machine - this.start) * this.speed)
  }

  get rate() {
    return this.speed
  }

  /** `rate` 0 stops the clock, 60 lets a minute pass each second. */
  set({ now, rate, advance = 0 }: { now?: number; rate?: number; advance?: number }) {
    if (now === undefined && !advance && (rate === undefined || rate === this.speed)) return
    this.base = (now ?? this.now()) + advance
    this.start = Date.now()
    if (rate !== undefined) this.speed = Math.min(600, Math.max(0, rate))
  }
}
