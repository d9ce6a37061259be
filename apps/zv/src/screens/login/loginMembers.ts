import {coreMembers} from '@zv/base/store/AppStore'
import {OTPViewModel} from './OTPViewModel'

export const loginMembers = coreMembers.with({
  otpViewModel: ({userManagementRepository, authModel}) => new OTPViewModel({userManagementRepository, authModel}),
})
