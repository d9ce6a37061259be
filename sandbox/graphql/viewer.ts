/*
 * Shows the signed-in account in the shape the client reads, and writes changes of name and phone
 * back to it. Reading goes through viewerOf, which fills gaps in the stored account with defaults;
 * writing goes through updateProfile, which changes the stored account by way of world.users. The
 * country of a phone is stored as bare digits, so reading puts the "+" in front and writing
 * translates from the PHONE_CODE names.
 */
import type {Answering} from '../answers/answering.ts'
import {sized, template} from '../answers/media.ts'
import {agentsOf} from '../data/agents.ts'
import {addressOf, ownerOf} from '../state/accounts.ts'
import type {Row} from '../state/UserRecords.ts'
import {known} from './known.ts'
import type {Topic} from './Topic.ts'

/** Agents have a picture of themselves. */
function avatarOf({roles}: Row<'account'>, {origin}: Answering) {
  // All agents share one portrait, that of the second agent in the Malaysian list, so this list
  // needs at least two entries.
  return roles?.includes('AGENT') ? sized(template(origin, `agent-${agentsOf('my')[1].id}`, 'portrait'), 'V150').V150 : null
}

/**
 * The trim removes the blank that is left when the first or last name is empty. Without a mobile
 * number the whole contact is null; with one, a missing country is shown as +65.
 */
const viewerOf = (account: Row<'account'>, answering: Answering) => ({
  id: String(account.id),
  comId: ownerOf(account),
  displayName: `${account.firstName} ${account.lastName}`.trim(),
  avatarFullPath: avatarOf(account, answering),
  email: addressOf(account),
  firstLoginDate: account.firstLoginOn ?? '2026-01-05T08:00:00Z',
  // Agents pay us; their accounts are closed by people.
  isCustomer: account.roles?.includes('AGENT') ?? false,
  firstName: {enGB: account.firstName},
  lastName: {enGB: account.lastName},
  contact: account.mobile
    ? {
        consumerPrimaryPhone: {
          isVerified: account.isMobileVerified ?? true,
          number: account.mobile,
          phoneCode: {description: `+${account.mobileCountry ?? 65}`},
        },
      }
    : null,
})

/** By which the service takes the countries of phone numbers; it tells them as people write them. */
const phoneCodes: Record<string, string> = {PHONE_CODE_MY: '60', PHONE_CODE_SG: '65'}

/** The signed-in user, and the service's own switches. */
export const viewer: Topic = {
  types: `
    type Words { enGB: String }
    type PhoneCode { description: String }
    type ConsumerPhone { isVerified: Boolean, number: String, phoneCode: PhoneCode }
    type ViewerContact { consumerPrimaryPhone: ConsumerPhone }
    type Viewer {
      id: ID, comId: String, displayName: String, avatarFullPath: String, email: String, firstLoginDate: String, isCustomer: Boolean
      firstName: Words, lastName: Words, contact: ViewerContact
    }
    type FeatureFlag { transactionData: Boolean }
    type RemoteToggle { featureFlag: FeatureFlag }
    extend type Query { viewer: Viewer, remoteToggle: RemoteToggle }

    input WordsInput { enGB: String }
    input PhoneInput { number: String, phoneCode: String, isVerified: Boolean }
    input ViewerContactInput { consumerPrimaryPhone: PhoneInput }
    input UpdateViewerInput { firstName: WordsInput, lastName: WordsInput, contact: ViewerContactInput }
    type Updated { id: ID }
    extend type Mutation { updateProfile(input: UpdateViewerInput!): Updated }
  `,
  answers: {
    viewer: (_, {account, call}) => viewerOf(account, call.answering),
    remoteToggle: () => ({featureFlag: {transactionData: true}}),
    updateProfile({input: {firstName, lastName, contact}}, {account, world}) {
      const phone = contact?.consumerPrimaryPhone
      // The names in phoneCodes are the choices offered here, so a further country needs only an
      // entry there.
      const phoneCode = known(Object.keys(phoneCodes), phone?.phoneCode, 'phoneCode')
      // Only the parts that were sent are spread into the change, so a new first name alone leaves
      // last name and phone out of it. Number and country go together: "PHONE_CODE_MY" is stored
      // as "60", which viewerOf later shows as "+60".
      world.users.change(account, {
        ...(firstName && {firstName: firstName.enGB}),
        ...(lastName && {lastName: lastName.enGB}),
        ...(phone && {mobile: phone.number, mobileCountry: phoneCode && phoneCodes[phoneCode], isMobileVerified: phone.isVerified}),
      })
      return {id: account.id}
    },
  },
}
