import type {Contact, Contacts} from './types'

export type {Contact} from './types'

const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replaceAll('\n', '\\n')

function cardOf({name, phone, company, email}: Contact): string {
  const lines = [
    ['FN', name],
    ['N', name],
    ['TEL', phone],
    ['ORG', company],
    ['EMAIL', email],
  ]
  const filled = lines.flatMap(([field, value]) => (value ? `${field}:${escaped(value)}` : []))
  return ['BEGIN:VCARD', 'VERSION:3.0', ...filled, 'END:VCARD', ''].join('\r\n')
}

/** A page can't open the address book, but a card that it hands over opens there. */
export const ContactService: Contacts = {
  async openContactForm(contact) {
    const link = document.createElement('a')
    link.href = URL.createObjectURL(new Blob([cardOf(contact)], {type: 'text/vcard'}))
    link.download = `${contact.name}.vcf`
    link.click()
    URL.revokeObjectURL(link.href)
  },
}
