// As long as a test waits for what happens, a busy machine fails nothing.
if (globalThis.document) require('@testing-library/dom').configure({ asyncUtilTimeout: 10_000 })
