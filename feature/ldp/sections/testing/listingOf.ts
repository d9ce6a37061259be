/*
 * Builds listings for tests out of small, partly filled service answers. answerOf completes an
 * answer, and from there factsOf runs it through readListing while listingOf writes it to a row as
 * the app's data layer does. readTexts has to be awaited before a test compares wording.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import type {LocaleCode} from '@/core/config/markets'
import {initializeI18n, registerNamespace} from '@/core/i18n/modular/t'
import type {AnswerProject, ListingAnswer} from '@/core/listing/ListingAnswer'
import {readListing} from '@/core/listing/readListing'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {assignListingDataToRecord, type ListingData} from '../../data/assignListingDataToRecord'
import {looseRow} from '../../data/rowOfCard'
import {LdpTranslation} from '../../ListingDetailModule'

/**
 * The project is given flat here, without the envelope it has in a ListingAnswer.
 */
export type Answer = Partial<Omit<ListingAnswer, 'project'>> & {project?: AnswerProject}

/**
 * A project of {property: {type: {code: 'L'}}} ends up under project.metaByType.project. The rest
 * is spread last, so a test can replace the id of 7.
 */
export const answerOf = ({project = {}, ...rest}: Answer): ListingAnswer => ({
  id: 7,
  project: {type: 'project', metaByType: {project}},
  ...rest,
})

export const factsOf = (answer: Answer, buildProfile: BuildProfile = 'sg') => readListing(answerOf(answer), {buildProfile, language: 'en'})

/** The row of a listing that the service tells so much of. */
export function listingOf(answer: Answer, buildProfile: BuildProfile = 'sg', more: Partial<ListingData> = {}): ListingEntity {
  // Whatever is in more wins over the defaults, the language included.
  const data: ListingData = {listing: answerOf(answer), buildProfile, language: 'en', ...more}
  return looseRow('7', row => assignListingDataToRecord(row, data))
}

export async function readTexts(locale: LocaleCode = 'en-SG') {
  await initializeI18n(locale)
  await registerNamespace(LdpTranslation.namespace, new LdpTranslation().resource())
}
