import {reaction} from 'mobx'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import {coreMembers} from '@zv/base/store/AppStore'
import {InPrincipleApprovalLeadModel} from './approval/InPrincipleApprovalLeadModel'
import {InPrincipleLeadRepository} from './approval/InPrincipleLeadRepository'
import {LoanResultsFilterViewModel} from './loans/LoanResultsFilterViewModel'
import {LoanResultsRepository} from './loans/LoanResultsRepository'
import {LoanResultsViewModel} from './loans/LoanResultsViewModel'

/** What a guest has filled in stays when they sign in, and goes when they sign out. */
function untilLogout<Model extends {reset(): void}>(model: Model, authModel: Pick<AuthViewModel, 'isLoggedIn'>): Model {
  reaction(
    () => authModel.isLoggedIn,
    isLoggedIn => isLoggedIn || model.reset(),
  )
  return model
}

export const financeMembers = coreMembers
  .with({
    loanResultsRepository: ({networkService, urlService, authModel, appState}) =>
      new LoanResultsRepository({networkService, urlService, authModel, appState}),
    loanResultsFilterViewModel: ({authModel}) => untilLogout(new LoanResultsFilterViewModel(), authModel),
    inPrincipleApprovalLeadModel({networkService, urlService, authModel, appState}) {
      const repository = new InPrincipleLeadRepository({networkService, urlService, authModel, appState})
      return untilLogout(new InPrincipleApprovalLeadModel(repository), authModel)
    },
  })
  .with({
    loanResultsViewModel: ({loanResultsRepository, authModel}) => untilLogout(new LoanResultsViewModel(loanResultsRepository), authModel),
  })
