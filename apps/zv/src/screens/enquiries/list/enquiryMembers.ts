import {contactMembers} from '@zv/home-actions/contact/contactMembers'
import {EnquiriesViewModel} from './EnquiriesViewModel'

export const enquiryMembers = contactMembers.with({
  enquiriesViewModel: ({enquiriesRepository}) => new EnquiriesViewModel(enquiriesRepository),
})
