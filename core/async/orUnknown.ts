import {patient} from '@/platform/pace'

/** For what people shouldn't wait for: undefined when it fails or takes too long. */
export function orUnknown<Value>(value: Promise<Value>, patienceMs = patient(2000)): Promise<Value | undefined> {
  return new Promise(resolve => {
    const patience = setTimeout(resolve, patienceMs, undefined)
    void value.then(resolve, () => resolve(undefined)).then(() => clearTimeout(patience))
  })
}
