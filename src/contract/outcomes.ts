// What servers answer to whoever changes something.

export interface Done {
  status: 'success'
}

/** Why not, in words for the user. */
export interface Refused {
  status: 'error'
  message: string
}

export type Outcome = Done | Refused

/** Why a form of sign-in was refused. */
export interface RefusedForm {
  status: 'error'
  field: string // name of the field that is at fault
  msg: string
}

/** The configuration that the web site keeps. */
export interface RemoteConfigAnswer extends Done {
  config: unknown
}
