import {atom} from 'jotai'
import {selectAtom} from 'jotai/utils'
import {EMPTY, of} from 'rxjs'
import {BuildingStatus, type HomeLoan} from '@/core/finance/loanTerms'
import {success, succeededOr} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {type Financed, getFintechPackagesParams} from '../../finance/getFintechPackagesParams'
import {LoadBestRateUseCase} from '../../finance/LoadBestRateUseCase'
import {LoadFintechPackagesUseCase} from '../../finance/LoadFintechPackagesUseCase'
import {calculateMortgage, getMortgage, hasBestRate} from '../../finance/mortgage'
import {
  getFieldError,
  getLimits,
  type MortgageField,
  type MortgageInput,
  toInput,
  toMortgage,
  typeMortgage,
} from '../../finance/mortgageInput'
import {listingUiAtom, purchasePriceAtom} from '../../state/listingUi'
import {listingIdParamAtom} from '../../state/params'
import {sameContent} from '../../state/sameContent'

export const mortgageUiAtom = atom(get => {
  const {isRent, isAuction} = get(listingUiAtom).listing
  return {visibility: !isRent && !isAuction}
})

const marketAtom = atom(get => {
  const {listing, mortgageConfig} = get(listingUiAtom)
  return {mortgageConfig, isCommercial: listing.isCommercial}
})

/** The loan for a type of home whose price isn't the one that the listing's rate was asked for. */
const unitTypeLoanAtom = selectAtom(
  atom((get): Financed | undefined => {
    const {projectMetaDataByType: projectTypeData, propertyPrice: ownPrice, isCommercial} = get(listingUiAtom).listing
    const propertyPrice = get(purchasePriceAtom)
    return propertyPrice && propertyPrice !== ownPrice ? {projectTypeData, propertyPrice, isCommercial} : undefined
  }),
  loan => loan,
  sameContent,
)

const unitTypeRateAtom = atomWithResult(
  (run, read) => {
    const loan = read(unitTypeLoanAtom)
    return loan ? run(LoadBestRateUseCase, loan) : of(success(undefined))
  },
  {initialValue: success(undefined)},
)

const ownMortgageAtom = atom(get => {
  const {listing, mortgageConfig} = get(listingUiAtom)
  const {isCommercial} = listing
  const interestRate = succeededOr(get(unitTypeRateAtom), listing.interestRate)
  return getMortgage({listing: {propertyPrice: get(purchasePriceAtom), isCommercial, interestRate}, mortgageConfig})
})

/** What the user counts with in place of the listing's own numbers. */
const mortgageInputOverrideAtom = atom<MortgageInput | undefined>(undefined)

const mortgageInputAtom = atom(get => get(mortgageInputOverrideAtom) ?? toInput(get(ownMortgageAtom)))

/** Every amount of the page that a loan has to do with comes from here. */
export const mortgageCalculationAtom = atom(get =>
  calculateMortgage(toMortgage(get(mortgageInputAtom)), get(listingUiAtom).mortgageConfig.wholeInstalment),
)

/** The loan that the page counts with, as banks are asked for it. */
export const homeLoanAtom = atom((get): HomeLoan => {
  const {listing, mortgageConfig} = get(listingUiAtom)
  const {projectMetaDataByType: projectTypeData, isCommercial} = listing
  const {loan, tenure} = toMortgage(get(mortgageInputAtom))
  return {
    propertyType: getFintechPackagesParams({projectTypeData, isCommercial, mortgageConfig}).propertyType,
    propertyStatus: projectTypeData?.newProject ? BuildingStatus.BuildingUnderConstruction : BuildingStatus.Complete,
    loanAmount: loan,
    loanTenure: tenure,
  }
})

/** The input that the page counts with; writing nothing returns to the listing's own. */
export const setCalculatedMortgageInputAtom = atom(
  get => get(mortgageInputAtom),
  (_get, set, input: MortgageInput | undefined) => set(mortgageInputOverrideAtom, input),
)

const typedAtom = atom<MortgageInput | undefined>(undefined)

const countedBeforeAtom = atom<MortgageInput | undefined>(undefined)

/** Somebody begins to type into a field. */
export const beginTypingAtom = atom(null, (get, set) => set(countedBeforeAtom, get(mortgageInputOverrideAtom)))

/**
 * The calculator's fields, with what is wrong in them. The page counts with them as soon as nothing is. Who ends with too large a loan
 * was past a valid one on the way, which nobody meant: then the page counts as it did before.
 */
export const mortgageFormAtom = atom(
  get => {
    const input = get(typedAtom) ?? get(mortgageInputAtom)
    const limits = getLimits(input, get(ownMortgageAtom), get(marketAtom))
    const errorOf = (field: MortgageField) => getFieldError(input[field], limits[field])
    const errors = {
      price: errorOf('price'),
      loanAmount: errorOf('loanAmount'),
      interestRate: errorOf('interestRate'),
      tenure: errorOf('tenure'),
    }
    return {input, limits, errors, isValid: Object.values(errors).every(error => !error), isChanged: Boolean(get(typedAtom))}
  },
  (get, set, field: MortgageField, text: string) => {
    const {input} = get(mortgageFormAtom)
    const typed = typeMortgage(input, field, text, get(marketAtom))
    if (typed === input) return
    set(typedAtom, typed)
    set(setCalculatedMortgageInputAtom, get(mortgageFormAtom).isValid ? typed : get(countedBeforeAtom))
  },
)

/** Returns how to have back what was typed. */
export const resetMortgageFormAtom = atom(null, (get, set) => {
  const own = [typedAtom, countedBeforeAtom, mortgageInputOverrideAtom]
  const typed = own.map(get)
  for (const each of own) set(each, undefined)
  return () => own.forEach((each, index) => set(each, typed[index]))
})

const lacksRateAtom = atom(get => {
  const {listing, mortgageConfig} = get(listingUiAtom)
  return !listing.interestRate && hasBestRate({mortgageConfig, isCommercial: listing.isCommercial})
})

/** Looks for the best rate once more where the page had to do without. */
export const bestRateResultAtom = atomWithResult(
  (run, read) => (read(lacksRateAtom) ? run(LoadFintechPackagesUseCase, read(listingIdParamAtom)) : EMPTY),
  {initialValue: undefined},
)
