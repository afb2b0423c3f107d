const { raw } = String

// Of all characters an address may hold only those of ASCII.
const others = raw`\u0080-\uffff`

const atom = "[\\w!#$%&'*+/=?^`{|}~-]+"
const quoted = raw`"(?:[^\t\n\r "\\${others}]|\\[^\n\r${others}])*"`
const localPart = raw`(?:${atom}(?:\.${atom})*|${quoted})`

const label = raw`[a-z\d](?:[a-z\d-]*[a-z\d])?`
const byte = raw`(?:25[0-5]|2[0-4]\d|1\d\d|[1-9]?\d)`
const tagged = raw`[a-z\d-]*[a-z\d]:(?:[^\t\n\r ${others}]|\\[\t ])+`
const domain = raw`(?:${label}(?:\.${label})+|\[(?:${byte}\.){3}(?:${byte}|${tagged})\])`

const address = new RegExp(`^${localPart}@${domain}$`, 'i')

/** Whether the whole text is an e-mail address. */
export const validateEmail = (text: string) => address.test(text) && !text.includes('\0')
