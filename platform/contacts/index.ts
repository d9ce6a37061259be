import type {Contacts} from './types'

export type {Contact} from './types'

export const ContactService: Contacts = {
  async openContactForm() {
    throw new Error('Adding contacts is not available in this build')
  },
}
