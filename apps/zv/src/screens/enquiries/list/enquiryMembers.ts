import {reaction} from 'mobx'
import {contactMembers} from '@zv/home-actions/contact/contactMembers'
import {EnquiriesViewModel} from './EnquiriesViewModel'

export const enquiryMembers = contactMembers.with({
  enquiriesViewModel({enquiriesRepository, authModel}) {
    const list = new EnquiriesViewModel(enquiriesRepository)
    // The next user must not see them, wherever in the app the change happens.
    reaction(
      () => authModel.isLoggedIn,
      () => list.reset(),
    )
    return list
  },
})
