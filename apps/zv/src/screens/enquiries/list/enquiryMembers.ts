import {contactMembers} from '@zv/actions/contact/contactMembers'
import {ofTheUser} from '@zv/base/account/ofTheUser'
import {EnquiriesViewModel} from './EnquiriesViewModel'

export const enquiryMembers = contactMembers.with({
  enquiriesViewModel: ({enquiriesRepository, authModel, appState}) =>
    ofTheUser(new EnquiriesViewModel(enquiriesRepository, appState), authModel),
})
