import {Loading, type Result} from '@/core/network/Result'
import type {FinancialForm} from '@/core/storage/persistent/FinancialFormDao'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {LoadFinancialFormUseCase} from '../LoadFinancialFormUseCase'

/** What the user has told of their finances, always the newest. */
export const loadFinancialFormResultAtom = atomWithResult<Result<FinancialForm | undefined>, typeof Loading>(
  run => run(LoadFinancialFormUseCase),
  {initialValue: Loading},
)
