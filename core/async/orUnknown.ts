const PATIENCE_MS = 2000

/** For what people shouldn't wait for: undefined when it fails or takes too long. */
export function orUnknown<Value>(value: Promise<Value>): Promise<Value | undefined> {
  return new Promise(resolve => {
    const patience = setTimeout(resolve, PATIENCE_MS, undefined)
    void value.then(resolve, () => resolve(undefined)).then(() => clearTimeout(patience))
  })
}
