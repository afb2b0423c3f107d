/** Where the page of the web build came from; phones have no page. */
export const pageOrigin: string | undefined = undefined
