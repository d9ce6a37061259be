/*
 * Extends the core members of the store in three steps. Their order matters: the service is built
 * from the repository, and the analytics from both, so each step can only use what an earlier one
 * has added.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import {BFFAnalytics} from './BFFAnalytics'
import {EnquiriesRepository} from './EnquiriesRepository'
import {EnquiryService} from './EnquiryService'

export const contactMembers = coreMembers
  .with({
    enquiriesRepository: ({networkService, urlService, authModel, appState}) =>
      new EnquiriesRepository({networkService, urlService, authModel, appState}),
  })
  .with({
    enquiryService: ({appState, authModel, enquiriesRepository, urlService}) =>
      new EnquiryService({appState, authModel, enquiriesRepository, urlService}),
  })
  .with({
    bffAnalytics: ({enquiriesRepository, enquiryService}) => new BFFAnalytics({enquiriesRepository, enquiryService}),
  })
