import {type Contact, ContactService} from '@/platform/contacts'

const contactForm = {openAddContactForm: ({contact}: {contact: Contact}) => ContactService.openContactForm(contact)}

export const useContact = () => contactForm
