import type { AppleSignIn, FacebookSignIn, GoogleSignIn } from './capabilities'

export declare const appleSignIn: AppleSignIn
export declare const googleSignIn: GoogleSignIn
export declare const facebookSignIn: FacebookSignIn
