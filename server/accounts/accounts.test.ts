/** @jest-environment node */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmdirSync, rmSync, writeFileSync } from 'node:fs'
import { Socket } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { startServer } from '../startServer'
import { hostFetch, testNow } from '../testClient'

const folder = mkdtempSync(join(tmpdir(), 'accounts-'))
/**
 * All tests share this file and the server that holds it, and several build on accounts that
 * earlier ones made, so their order matters.
 */
const accountsFile = join(folder, 'accounts.json')
afterAll(() => rmSync(folder, { recursive: true }))

type Server = Awaited<ReturnType<typeof startServer>>
let server: Server
/**
 * Also used in the middle of a test to restart on the same file. Port 0 lets the system choose a
 * free port, so `server` has to be replaced for `post` to find the new address.
 */
const start = async () => {
  server = await startServer({ port: 0, now: testNow, rate: 0, accountsFile })
}
beforeAll(start)
afterAll(() => server.stop())

/**
 * Lays the HTTP status, as `code`, beside the fields of the JSON answer, so one `expect` can check
 * both.
 */
async function post(path: string, body: unknown, token?: string) {
  const headers = token ? { Authorization: `Bearer ${token}` } : undefined
  const init = { method: 'POST', body: JSON.stringify(body), headers }
  const answer = await hostFetch(server.settings.webApi + path, init)
  return { code: answer.status, ...((await answer.json()) as Record<string, any>) } as Record<string, any>
}

test('nobody but tests gets the whole record, or resets it', async () => {
  const { webApi } = server.settings
  expect((await hostFetch(`${webApi}/__test/state`)).status).toBe(404)
  expect((await hostFetch(`${webApi}/__test/reset`, { method: 'POST' })).status).toBe(404)
})

/**
 * Valid as it stands. The refusal tests below spread one change over it, so only that change can
 * be the cause.
 */
const newUser = {
  name: 'Rui Costa',
  email: 'rui@tovren.test',
  password: 'secret-12',
  password_confirmation: 'secret-12',
  locale: 'pt',
}

test.each([
  ['a known e-mail', { email: 'Ana@Tovren.test' }, 'email'],
  ['no e-mail', { email: 'rui' }, 'email'],
  ['a short password', { password: 'short', password_confirmation: 'short' }, 'password'],
  ['unequal passwords', { password_confirmation: 'secret-13' }, 'password'],
])('signing up with %s is refused', async (_, change, field) => {
  // A refusal comes with HTTP status 200 and is told by `status` and `field`. `toEqual` also rules
  // out further fields, such as a token. The known e-mail is written with capitals here, so it has
  // to be recognised regardless of case.
  const answer = await post('/api/register', { ...newUser, ...change })
  expect(answer).toEqual({ code: 200, status: 'error', field, msg: expect.any(String) })
})

test('a new user signs in, and a restart keeps all that was stored', async () => {
  expect(await post('/api/register', newUser)).toMatchObject({ status: 'success' })
  expect(await post('/api/login', { ...newUser, password: 'secret-13' })).toMatchObject({ field: 'password' })
  const { token } = await post('/api/login', { ...newUser, locale: 'de' })
  // A second sign-in gives the same user another token. Only this one is logged out below, and the
  // first must go on working.
  const second = await post('/api/login', newUser)
  await post('/api/update-locale', { locale: 'fr' }, token)
  await post('/set-user-setting', { setting: 'designator', value: 'icao', token })
  await post(`/save-filter-set?token=${token}`, { filterSetName: 'Near', prefs: [{ airport: 'LIS' }] })
  await post('/api/logout', {}, second.token)

  await server.stop()
  await start()

  // The requests above sent the languages pt, de, pt and at last fr, so `fr` shows that the latest
  // change was kept over the restart.
  expect(await post('/api/account', {}, token)).toMatchObject({
    ...{ token, name: 'Rui Costa', locale: 'fr', designator: 'icao', member_since: '2025-01-06' },
    filtersets: { sets: [{ name: 'Near', filters: [{ airport: 'LIS' }] }] },
  })
  // The logout has to outlast the restart as well.
  expect(await post('/api/account', {}, second.token)).toMatchObject({ code: 401 })
  const stored = readFileSync(accountsFile, 'utf8')
  expect(stored).toContain('rui@tovren.test')
  // The e-mail above shows that the user is in the file; the password and the token must not be
  // there as plain text.
  expect(stored).not.toContain('secret-12')
  expect(stored).not.toContain(token)
})

test('a deleted account is gone with its tokens', async () => {
  const login = { email: 'noor@example.test', password: 'from-provider', referer: 'google', name: 'Noor' }
  const first = await post('/api/login', login)
  expect(first).toMatchObject({ name: 'Noor', new_account: true })
  await post('/api/delete', {}, first.token)
  expect(await post('/api/account', {}, first.token)).toMatchObject({ code: 401 })
  // The same sign-in makes a new account with another `uuid`, and does not bring back the deleted
  // one.
  expect((await post('/api/login', login)).uuid).not.toBe(first.uuid)
})

test('the network gets no account with a password by the word of a provider', async () => {
  // The same request is made first from this machine and then, as it seems to the server, from
  // another one. Only the sender's address differs.
  const signIn = (email: string) => post('/api/login', { email, password: 'any', referer: 'google' })
  expect(await signIn('ana@tovren.test')).toMatchObject({ name: 'Ana Reis' })
  // What Node.js reads `remoteAddress` from, which itself cannot be replaced.
  const socket = Socket.prototype as unknown as { _getpeername(): object }
  const peer = jest.spyOn(socket, '_getpeername').mockReturnValue({ address: '192.168.1.20' })
  // Ana's account has a password, so from the network the word of the provider is not enough. Eli
  // has no account yet, and one is made, named after the part before the `@`.
  expect(await signIn('ana@tovren.test')).toMatchObject({ status: 'error', field: 'password' })
  expect(await signIn('eli@example.test')).toMatchObject({ name: 'eli', new_account: true })
  // Without this, requests of the later tests would also seem to come from the network.
  peer.mockRestore()
})

// The tests above have written the file several times. This one has to stay before those that put
// `damaged.json` into the same folder.
test('writing leaves no half file behind', () => expect(readdirSync(folder)).toEqual(['accounts.json']))

test('what cannot be stored does not happen', async () => {
  const draft = `${accountsFile}.new`
  const failure = jest.spyOn(console, 'error').mockImplementation()
  // A folder in the place of the draft file makes the server's next write fail.
  mkdirSync(draft)
  const user = { ...newUser, email: 'eva@tovren.test' }
  const answer = await hostFetch(`${server.settings.webApi}/api/register`, {
    method: 'POST',
    body: JSON.stringify(user),
  })
  expect([answer.status, failure.mock.calls.length]).toEqual([500, 1])
  rmdirSync(draft)
  // The same e-mail is accepted now. Had the failed attempt left the user in memory, it would be
  // refused as known.
  expect(await post('/api/register', user)).toMatchObject({ status: 'success' })
})

// In the first case the server of these tests still holds the file. In the second the path leads
// through a file as if it were a folder, so nothing can be made there.
test.each([
  ['a folder that another server uses', accountsFile, 'Another server'],
  ['a folder that cannot be written', join(accountsFile, 'folder', 'accounts.json'), 'cannot be written'],
])('%s stops the start', async (_, file, reason) => {
  await expect(startServer({ port: 0, accountsFile: file })).rejects.toThrow(reason)
})

// JSON that breaks off, JSON without accounts, `null`, and an account that lacks most of its
// fields: being readable as JSON is not enough.
test.each(['{"accounts": [', '{}', 'null', '{"accounts": [{"name": "Rui"}], "lastId": 1}'])(
  'a file that holds %s stops the start: it is not overwritten, and no port is taken',
  async content => {
    const damaged = join(folder, 'damaged.json')
    writeFileSync(damaged, content)
    // Counts the listening sockets of this process. The server of the other tests is among them,
    // so the count is compared with the one before and not with zero.
    const openPorts = () => process.getActiveResourcesInfo().filter(name => name === 'TCPServerWrap').length
    const before = openPorts()
    await expect(startServer({ port: 0, accountsFile: damaged })).rejects.toThrow('damaged')
    expect(openPorts()).toBe(before)
    expect(readFileSync(damaged, 'utf8')).toBe(content)
  },
)
