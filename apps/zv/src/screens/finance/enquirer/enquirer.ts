import {isAlphabeticalOnly, isEmailValid, isSingaporeNumberValid} from '@/core/text/validation'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'

/** Who asks a mortgage expert to call. */
export interface Enquirer {
  name: string
  email: string
  /** In Singapore, without the calling code. */
  phone: string
  marketingConsent: boolean
}

export const nobody: Enquirer = {name: '', email: '', phone: '', marketingConsent: false}

/** Signed in, one need not type what the account knows. Nobody consents beforehand. */
export function withAccount(typed: Enquirer, {user, name}: Pick<AuthViewModel, 'user' | 'name'>): Enquirer {
  return user ? {...typed, name: name || typed.name, email: user.email || typed.email, phone: user.mobile || typed.phone} : typed
}

export const trimmed = ({name, email, phone, marketingConsent}: Enquirer): Enquirer => ({
  name: name.trim(),
  email: email.trim(),
  // People write theirs as "9123 4567", and phones fill it in so.
  phone: phone.replaceAll(/\s/g, ''),
  marketingConsent,
})

export function errorsOf(enquirer: Enquirer) {
  const {name, email, phone} = trimmed(enquirer)
  return {
    name: isAlphabeticalOnly(name) ? undefined : 'in_principal_approval_enquiry_name_error',
    email: isEmailValid(email) ? undefined : 'in_principal_approval_enquiry_email_error',
    phone: isSingaporeNumberValid(phone) ? undefined : 'in_principal_approval_enquiry_mobile_error',
  } as const
}
