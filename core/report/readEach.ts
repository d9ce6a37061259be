import {captureException, type ReportOptions} from './captureException'

/** Reads a list of answers. One that can't be read is reported and left out: the others are not to blame. */
export function readEach<Entry, Read>(
  entries: readonly Entry[] | null | undefined,
  read: (entry: Entry) => Read,
  report?: ReportOptions,
): Read[] {
  return (entries ?? []).flatMap(entry => {
    try {
      return [read(entry)]
    } catch (error) {
      captureException(error, report)
      return []
    }
  })
}
