import {login} from '@/core/account/login'
import {coreMembers} from '@zv/base/store/AppStore'
import {InPrincipleApprovalLeadModel} from './approval/InPrincipleApprovalLeadModel'
import {InPrincipleLeadRepository} from './approval/InPrincipleLeadRepository'
import {FinanceRemoteRepository} from './budget/FinanceRemoteRepository'
import {FinanceRepository} from './budget/FinanceRepository'
import {LoanResultsFilterViewModel} from './loans/LoanResultsFilterViewModel'
import {LoanResultsRepository} from './loans/LoanResultsRepository'
import {LoanResultsViewModel} from './loans/LoanResultsViewModel'

/** What a guest has filled in stays when they sign in, and goes when they sign out. */
function untilLogout<Model extends {reset(): void}>(model: Model): Model {
  login.left.subscribe(() => model.reset())
  return model
}

export const financeMembers = coreMembers
  .with({
    financeRepository: ({networkService, urlService, authModel, appState}) =>
      new FinanceRepository(new FinanceRemoteRepository({networkService, urlService, authModel, appState})),
    loanResultsRepository: ({networkService, urlService, authModel, appState}) =>
      new LoanResultsRepository({networkService, urlService, authModel, appState}),
    loanResultsFilterViewModel: () => untilLogout(new LoanResultsFilterViewModel()),
    inPrincipleApprovalLeadModel({networkService, urlService, authModel, appState}) {
      const repository = new InPrincipleLeadRepository({networkService, urlService, authModel, appState})
      return untilLogout(new InPrincipleApprovalLeadModel(repository))
    },
  })
  .with({
    loanResultsViewModel: ({loanResultsRepository}) => untilLogout(new LoanResultsViewModel(loanResultsRepository)),
  })
