/** Runs in a page before its own code, which then lives so many milliseconds ahead of the machine. */
exports.moveClock = ahead => {
  const MachineDate = Date
  const now = () => MachineDate.now() + ahead
  window.Date = new Proxy(MachineDate, {
    construct: (_, given) => Reflect.construct(MachineDate, given.length ? given : [now()]),
    get: (_, name) => (name === 'now' ? now : Reflect.get(MachineDate, name)),
  })
}
