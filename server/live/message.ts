import { create, type DescMessage, type MessageInitShape, type MessageShape } from '@bufbuild/protobuf'

/** Fields of a message; those that are `undefined` are left out. */
export type Fields<D extends DescMessage> = {
  [K in keyof MessageInitShape<D>]?: MessageInitShape<D>[K] | undefined
}

export const makeMessage = <D extends DescMessage>(schema: D, fields: Fields<D> = {}): MessageShape<D> =>
  create(schema, fields as MessageInitShape<D>)
