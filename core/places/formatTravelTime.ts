/** The layers name the same units differently. */
const units = {
  modular: {hour: 'hour_short', minute: 'minute_short'},
  older: {hour: 'hour_hr', minute: 'minute_min'},
} as const

type Layer = keyof typeof units
type Unit = (typeof units)[Layer]['hour' | 'minute']

/** A way's time in hours and minutes. Below an hour it stays in minutes, even when it rounds to 60. */
export function formatTravelTime(
  seconds: number,
  translate: (key: Unit, params: {count: number}) => string,
  layer: Layer = 'older',
): string {
  const {hour, minute} = units[layer]
  const minutes = Math.round(seconds / 60)
  if (seconds < 3600) return translate(minute, {count: minutes})
  const hours = translate(hour, {count: Math.floor(minutes / 60)})
  return minutes % 60 ? `${hours} ${translate(minute, {count: minutes % 60})}` : hours
}
