import {operatorSettings} from '@/core/config/operatorSettings'
import type {Account, ProfileChange} from '@kvt/user/account'
import {type Details, namesOf} from './enquiryDetails'
import {phoneOf} from './phoneOf'

/** What the form can take from the account of whoever writes. */
export const detailsOf = (account?: Account): Details => ({
  name: [account?.firstName, account?.lastName].filter(Boolean).join(' '),
  email: account?.email ?? '',
  phone: account?.phone ? `${account.phoneCode ?? ''}${account.phone}` : '',
})

export const isVerified = (phone: string, account?: Account) => {
  const {phoneCode, number} = phoneOf(phone) ?? {}
  // Accounts may hold a number as somebody typed it.
  const known = phoneOf(detailsOf(account).phone)
  return Boolean(account?.isPhoneVerified && number && known?.number === number && known.phoneCode === phoneCode)
}

/** What the account learns from a form whose number is proved. `isOther` keeps what it knows: somebody else had filled in the form. */
export function profileChange({name, phone}: Details, account: Account | undefined, isOther: boolean): ProfileChange {
  const {firstName, lastName} = namesOf(name)
  const {phoneCode, number} = phoneOf(phone)!
  const isNamed = account?.firstName === firstName && (account.lastName ?? '') === lastName
  return {
    ...(!isNamed && !(isOther && account?.firstName) && {firstName: {enGB: firstName}, lastName: {enGB: lastName}}),
    ...(!isVerified(phone, account) &&
      !(isOther && account?.isPhoneVerified) && {
        contact: {consumerPrimaryPhone: {number, phoneCode: operatorSettings.phoneCodes[phoneCode] || phoneCode, isVerified: true}},
      }),
  }
}
