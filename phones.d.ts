// What the phones' engine has beyond the libraries that tsconfig.phones.json names. Before a line is added here, a
// phone should have run it.

interface Array<T> {
  findLast<S extends T>(isMeant: (value: T, index: number, array: T[]) => value is S): S | undefined
  findLast(isMeant: (value: T, index: number, array: T[]) => unknown): T | undefined
  findLastIndex(isMeant: (value: T, index: number, array: T[]) => unknown): number
}

declare function atob(text: string): string

declare const performance: { now(): number }

// Expo brings it.
declare class TextDecoder {
  decode(bytes?: ArrayBuffer | ArrayBufferView): string
}
