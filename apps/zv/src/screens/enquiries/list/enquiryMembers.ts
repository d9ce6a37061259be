import {ofTheUser} from '@zv/base/account/ofTheUser'
import {contactMembers} from '@zv/home-actions/contact/contactMembers'
import {EnquiriesViewModel} from './EnquiriesViewModel'

export const enquiryMembers = contactMembers.with({
  enquiriesViewModel: ({enquiriesRepository, authModel}) => ofTheUser(new EnquiriesViewModel(enquiriesRepository), authModel),
})
