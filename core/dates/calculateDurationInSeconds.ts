/** The seconds between two times in milliseconds, the later one first. */
export const calculateDurationInSeconds = (end: number, start: number) => Math.round((end - start) / 1000)
