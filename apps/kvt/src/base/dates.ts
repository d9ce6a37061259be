/** Nothing for what is no date: where one belongs, people and registers also write "soon" and "N/A". */
function writer(options: Intl.DateTimeFormatOptions) {
  const {format} = new Intl.DateTimeFormat('en-GB', options)
  return (date?: string | null): string | undefined => {
    const time = Date.parse(date ?? '')
    // Of all months, British English gives this one four letters.
    return time ? format(time).replace(',', '').replace('Sept', 'Sep') : undefined
  }
}

/** "5 Mar 2024" */
export const formatDateText = writer({day: 'numeric', month: 'short', year: 'numeric'})

/** "Tue 5 Mar", of what is soon: the day that it is in Malaysia then, wherever the phone is. */
export const formatWeekday = writer({weekday: 'short', day: 'numeric', month: 'short', timeZone: 'Asia/Kuala_Lumpur'})

/** The date of a sale, whose day is that of the register wherever the phone is. */
export const formatSaleDate = writer({day: 'numeric', month: 'short', year: 'numeric', timeZone: 'UTC'})

/** "Mar 2024", likewise. */
export const formatSaleMonth = writer({month: 'short', year: 'numeric', timeZone: 'UTC'})
