import type {BuildProfile} from '@/core/config/BuildProfile'

/** Amounts in the market's currency, shares of the price as fractions, interest in per cent a year, tenures in years. */
export interface MortgageConfig {
  priceMin: number
  /** Taken for listings without a price. */
  defaultPrice: number
  loanMin: number
  loanMaxPercent: number
  /** 0 where shops and offices are lent the same share as homes. */
  commercialLoanMaxPercent: number
  interestMin: number
  interestMax: number
  defaultInterest: number
  tenureMin: number
  tenureMax: number
  defaultTenure: number
  isBestRateAvailable: boolean
  /** Makes a whole amount of what a month comes to. */
  wholeInstalment: (amount: number) => number
}

const malaysia: MortgageConfig = {
  priceMin: 10_000,
  defaultPrice: 500_000,
  loanMin: 5_000,
  loanMaxPercent: 0.9,
  commercialLoanMaxPercent: 0,
  interestMin: 2,
  interestMax: 10,
  defaultInterest: 4,
  tenureMin: 5,
  tenureMax: 35,
  defaultTenure: 30,
  isBestRateAvailable: true,
  wholeInstalment: Math.floor,
}

export const mortgageConfigs: Record<BuildProfile, MortgageConfig> = {
  my: malaysia,
  // Its calculator, its cards and its pages all count with these.
  kvt: {...malaysia, defaultInterest: 3.6, defaultTenure: 35, tenureMax: 45, isBestRateAvailable: false, wholeInstalment: Math.round},
  sg: {
    ...malaysia,
    priceMin: 200_000,
    defaultPrice: 1_000_000,
    loanMin: 100_000,
    loanMaxPercent: 0.75,
    commercialLoanMaxPercent: 0.8,
    interestMin: 0.5,
  },
  th: {
    ...malaysia,
    priceMin: 100_000,
    defaultPrice: 5_000_000,
    loanMin: 50_000,
    tenureMin: 3,
    tenureMax: 40,
    isBestRateAvailable: false,
  },
}
