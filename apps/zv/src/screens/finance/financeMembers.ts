/*
 * Adds the finance repositories and models to the members of the app's store. Each is made from
 * the core services, and the view models get their repository handed in. Models that hold what
 * somebody typed go through `untilLogout`, which empties them at sign-out and can put the named
 * fields back.
 */
import {runInAction} from 'mobx'
import {followHands} from '@/core/account/usePutAside'
import {coreMembers} from '@zv/base/store/AppStore'
import {InPrincipleApprovalLeadModel} from './approval/InPrincipleApprovalLeadModel'
import {InPrincipleLeadRepository} from './approval/InPrincipleLeadRepository'
import {FinanceRemoteRepository} from './budget/FinanceRemoteRepository'
import {FinanceRepository} from './budget/FinanceRepository'
import {LoanResultsFilterViewModel} from './loans/LoanResultsFilterViewModel'
import {LoanResultsRepository} from './loans/LoanResultsRepository'
import {LoanResultsViewModel} from './loans/LoanResultsViewModel'

/** What a guest has filled in stays when they sign in, and goes when they sign out. Whose login has ended finds the `typed` again. */
function untilLogout<Model extends {reset(): void}>(model: Model, ...typed: (keyof Model)[]): Model {
  // The order matters: the fields are copied before `reset` clears them, and the function returned
  // writes that copy back.
  followHands(() => {
    // Only references are copied, so `reset` has to replace these values and not empty them in
    // place.
    const told = Object.fromEntries(typed.map(name => [name, model[name]]))
    model.reset()
    return () => runInAction(() => Object.assign(model, told))
  })
  return model
}

export const financeMembers = coreMembers
  .with({
    financeRepository: ({networkService, urlService, authModel, appState}) =>
      new FinanceRepository(new FinanceRemoteRepository({networkService, urlService, authModel, appState})),
    loanResultsRepository: ({networkService, urlService, authModel, appState}) =>
      new LoanResultsRepository({networkService, urlService, authModel, appState}),
    loanResultsFilterViewModel: () => untilLogout(new LoanResultsFilterViewModel(), 'search', 'draft'),
    inPrincipleApprovalLeadModel({networkService, urlService, authModel, appState}) {
      const repository = new InPrincipleLeadRepository({networkService, urlService, authModel, appState})
      // A field missing from this list is reset like the others but doesn't come back.
      return untilLogout(new InPrincipleApprovalLeadModel(repository), 'answers', 'activeQuestionIndex', 'enquirer')
    },
  })
  .with({
    // Stands in a second `with` because it needs `loanResultsRepository` from the first.
    loanResultsViewModel: ({loanResultsRepository}) =>
      untilLogout(new LoanResultsViewModel(loanResultsRepository), 'enquirer', 'selectedPackage', 'selectedFeatureType'),
  })
