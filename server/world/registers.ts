/*
 * Makes up registrations and Mode-S addresses in the form of each country. A registrar keeps the
 * registrations in use and a count for each country; the count feeds both the random roll and the
 * address. Results therefore depend on the order in which aircraft are registered.
 */
import { chance } from './noise'

/** Form of the registrations (# = digit, * = letter) and first Mode-S address of each country's register. */
const registers: Record<string, [form: string, firstAddress: number]> = {
  ae: ['A6-***', 0x896000],
  ar: ['LV-***', 0xe00000],
  at: ['OE-L**', 0x440000],
  au: ['VH-***', 0x7c0000],
  bd: ['S2-A**', 0x702000],
  be: ['OO-***', 0x448000],
  bh: ['A9C-**', 0x894000],
  br: ['PR-***', 0xe40000],
  ca: ['C-F***', 0xc00000],
  ch: ['HB-J**', 0x4b0000],
  cl: ['CC-***', 0xe80000],
  cn: ['B-####', 0x780000],
  co: ['HK-####', 0x0ac000],
  de: ['D-A***', 0x3c0000],
  dz: ['7T-V**', 0x0a0000],
  eg: ['SU-G**', 0x010000],
  es: ['EC-***', 0x340000],
  et: ['ET-A**', 0x040000],
  fi: ['OH-L**', 0x460000],
  fj: ['DQ-F**', 0xc88000],
  fr: ['F-G***', 0x380000],
  gb: ['G-****', 0x400000],
  gr: ['SX-D**', 0x468000],
  hk: ['B-K**', 0x789000],
  hr: ['9A-C**', 0x501c00],
  hu: ['HA-L**', 0x470000],
  id: ['PK-***', 0x8a0000],
  ie: ['EI-***', 0x4ca000],
  il: ['4X-E**', 0x738000],
  in: ['VT-***', 0x800000],
  is: ['TF-***', 0x4cc000],
  it: ['I-****', 0x300000],
  jo: ['JY-A**', 0x740000],
  jp: ['JA###*', 0x840000],
  ke: ['5Y-***', 0x04c000],
  kr: ['HL####', 0x718000],
  kw: ['9K-A**', 0x706000],
  kz: ['UP-A##', 0x683000],
  lk: ['4R-***', 0x770000],
  lu: ['LX-***', 0x4d0000],
  lv: ['YL-***', 0x502c00],
  ma: ['CN-R**', 0x020000],
  mn: ['JU-10##', 0x682000],
  mt: ['9H-***', 0x4d2000],
  mx: ['XA-***', 0x0d0000],
  my: ['9M-***', 0x750000],
  ng: ['5N-***', 0x064000],
  nl: ['PH-***', 0x480000],
  no: ['LN-***', 0x478000],
  np: ['9N-A**', 0x70a000],
  nz: ['ZK-***', 0xc80000],
  om: ['A4O-**', 0x70c000],
  pa: ['HP-1###', 0x0c2000],
  ph: ['RP-C####', 0x758000],
  pk: ['AP-B**', 0x760000],
  pl: ['SP-L**', 0x488000],
  pt: ['CS-T**', 0x490000],
  qa: ['A7-***', 0x06a000],
  ro: ['YR-***', 0x4a0000],
  rs: ['YU-A**', 0x4c0000],
  ru: ['RA-73###', 0x140000],
  sa: ['HZ-A**', 0x710000],
  se: ['SE-R**', 0x4a8000],
  sg: ['9V-***', 0x768000],
  th: ['HS-***', 0x880000],
  tn: ['TS-I**', 0x028000],
  tr: ['TC-J**', 0x4b8000],
  tw: ['B-18###', 0x899000],
  ua: ['UR-82###', 0x508000],
  us: ['N###**', 0xa00000],
  uz: ['UK320##', 0x507c00],
  vn: ['VN-A###', 0x888000],
  za: ['ZS-***', 0x008000],
}
const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ'

/** Gives out registrations and Mode-S addresses, none of them twice. */
export class Registrar {
  private taken = new Set<string>()
  private counts = new Map<string, number>()

  constructor(
    private seed: number,
    reserved: Iterable<string>,
  ) {
    // Copies the reserved registrations, so that adding to the set leaves the caller's collection
    // unchanged.
    this.taken = new Set(reserved)
  }

  /**
   * A wanted registration is used as it is and skips the loop, but still raises the count and is
   * noted as taken. A country without a register gets the form of the us one.
   */
  register(country: string, wanted?: string) {
    const [form, firstAddress] = registers[country] ?? registers.us!
    const count = (this.counts.get(country) ?? 0) + 1
    this.counts.set(country, count)
    let registration = wanted
    // Ends only when a free registration turns up, so a form needs enough of them: JU-10## has 9 *
    // 9 = 81. The attempt is part of the roll, as the same input again would not lead on.
    for (let attempt = 0; !registration; attempt++) {
      const roll = chance(this.seed, firstAddress, count, attempt)
      const next = fill(form, roll)
      if (!this.taken.has(next)) registration = next
    }
    this.taken.add(registration)
    // Counts begin at 1, so the first address for de is 3C0005. Padding keeps six digits where the
    // block starts with 0, as in 010005 for eg.
    const address = firstAddress + 5 * count
    return { registration, modeS: address.toString(16).toUpperCase().padStart(6, '0') }
  }
}

/**
 * Spends one roll on all places by taking remainders like the digits of a number. Roll 0.5 gives
 * 2147483648; for D-A*** the remainders by 24 are 8, 5 and 14, which makes D-AJFQ.
 */
function fill(form: string, roll: number) {
  let rest = Math.floor(roll * 2 ** 32)
  const take = (choices: string) => {
    const chosen = choices[rest % choices.length]!
    rest = Math.floor(rest / choices.length)
    return chosen
  }
  return form.replace(/[#*]/g, place => take(place === '#' ? '123456789' : letters))
}
