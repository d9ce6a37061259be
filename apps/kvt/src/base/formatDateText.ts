const day = new Intl.DateTimeFormat('en-GB', {day: 'numeric', month: 'short', year: 'numeric'})

/** "5 Mar 2024"; nothing for what is no date. */
export function formatDateText(date?: string | null): string | undefined {
  const time = Date.parse(date ?? '')
  return time ? day.format(time) : undefined
}
