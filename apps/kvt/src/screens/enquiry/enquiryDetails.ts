import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {phoneOf} from './phoneOf'

const KEY = '@storage:sendEnquiryDetails'

/** Who writes, as they put it in the form. */
export interface Details {
  name: string
  email: string
  phone: string
}

export const namesOf = (name: string) => {
  const words = name.trim().split(/\s+/)
  // Many people have one name.
  return words.length > 1 ? {firstName: words.slice(0, -1).join(' '), lastName: words.at(-1)!} : {firstName: words[0], lastName: ''}
}

/** Kept until they sign out, so that nobody types them twice. */
export const enquiryDetails = {
  async load(): Promise<Partial<Details>> {
    const {
      name,
      email,
      phone = '',
      phoneCode = '',
    } = (parseJson(await asyncStorage.getItem(KEY)) ?? {}) as Partial<Record<'name' | 'email' | 'phone' | 'phoneCode', string>>
    return {name, email, phone: phoneCode + phone}
  },
  save({name, email, phone}: Details) {
    const {phoneCode, number} = phoneOf(phone) ?? {phoneCode: '', number: phone}
    return asyncStorage.setItem(KEY, JSON.stringify({...namesOf(name), name, email, phone: number, phoneCode}))
  },
}
