import {atom} from 'jotai'
import {of} from 'rxjs'
import {Loading, type Result, success, succeededOr} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {loadFinancialFormResultAtom} from '../../../finance/form/loadFinancialFormResultAtom'
import {LoadPreQualificationUseCase} from '../../../finance/LoadPreQualificationUseCase'
import type {PreQualification} from '../../../finance/PreQualificationRepository'
import {listingUiAtom, purchasePriceAtom} from '../../../state/listingUi'
import {listingIdParamAtom} from '../../../state/params'

// Apart from the listing's other facts, so that their changes send nobody's income again.
const priceAtom = atom(get => get(purchasePriceAtom) ?? 0)
const isHdbAtom = atom(get => Boolean(get(listingUiAtom).listing.isHdb))

/** Checks the budget once more. */
export const loadPreQualificationActionAtom = newAttempts()

/** Whether the home fits the user's budget; undefined until they have told of it. */
export const preQualificationResultAtom = atomWithResult<Result<PreQualification | undefined>, typeof Loading>(
  (run, read) => {
    read(loadPreQualificationActionAtom)
    const form = read(loadFinancialFormResultAtom)
    if (form.status !== 'success') return of(form)
    if (!form.data) return of(success(undefined))
    const purchase = {propertyPrice: read(priceAtom), isHdb: read(isHdbAtom), listingId: read(listingIdParamAtom)}
    return run(LoadPreQualificationUseCase, form.data, purchase)
  },
  {initialValue: Loading},
)

export const affordabilityUiAtom = atom(get => succeededOr(get(preQualificationResultAtom), undefined))

export const financialDetailsAtom = atom(get => succeededOr(get(loadFinancialFormResultAtom), undefined))
