/*
 * Extends the core store members with two login view models, the second built from the core's own
 * members.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import {LoginViewModel} from './LoginViewModel'
import {OTPViewModel} from './OTPViewModel'

export const loginMembers = coreMembers.with({
  loginViewModel: () => new LoginViewModel(),
  otpViewModel: ({userManagementRepository, authModel}) => new OTPViewModel({userManagementRepository, authModel}),
})
