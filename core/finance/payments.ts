interface Plan {
  /** The rate per period, as a fraction. */
  rate: number
  /** Number of payments. */
  periods: number
}

interface Timing {
  /** Payments fall at the beginning of each period. */
  isBeginning?: boolean
}

interface Loan extends Plan, Timing {
  present: number
  /** What is left after the last payment. */
  future?: number
}

interface Instalment extends Loan {
  /** Which payment, from 1. */
  period: number
}

// Spreadsheets have functions of these names. Here what is paid for a loan comes out positive.

export function PMT({rate, periods, present, future = 0, isBeginning = false}: Loan): number {
  if (rate === 0) return (present + future) / periods
  const growth = (1 + rate) ** periods
  const payment = (future * rate) / (growth - 1) + (present * rate) / (1 - 1 / growth)
  return isBeginning ? payment / (1 + rate) : payment
}

export function FV({rate, periods, payment, value = 0, isBeginning = false}: Plan & Timing & {payment: number; value?: number}): number {
  if (rate === 0) return -(value + payment * periods)
  const growth = (1 + rate) ** periods
  const paid = payment * (isBeginning ? 1 + rate : 1)
  return -(value * growth + (paid * (growth - 1)) / rate)
}

export function PV({rate, periods, payment}: Plan & {payment: number}): number {
  return rate === 0 ? payment * periods : (payment / rate) * (1 - (1 + rate) ** -periods)
}

/** The interest in one payment; not a number where there is no such payment or no interest. */
export function IPMT({period, ...loan}: Instalment): number {
  const {rate, periods, present, isBeginning = false} = loan
  if (rate <= 0 || period <= 0 || period > periods) return NaN
  if (period === 1) return isBeginning ? 0 : present * rate
  const payment = -PMT(loan)
  const owed = isBeginning
    ? FV({rate, periods: period - 2, payment, value: present, isBeginning}) - payment
    : FV({rate, periods: period - 1, payment, value: present})
  return -owed * rate
}

/** What one payment pays back. */
export function PPMT(instalment: Instalment): number {
  return PMT(instalment) - IPMT(instalment)
}
