export interface Contact {
  name: string
  phone: string
  company?: string
  email?: string
}

export interface Contacts {
  /** Offers the contact to the user's address book. */
  openContactForm(contact: Contact): Promise<void>
}
