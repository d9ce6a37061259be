import {action, computed, makeObservable, observable, observableRef, reaction} from 'mobx'
import {firstValueFrom} from 'rxjs'
import {portKvtShortlistDeleteSubject, portShortlistCreateSubject} from '@/core/change-streams/changeStreams'
import {Load} from '@/core/loading/Load'
import {type Outcome, outcomeOf} from '@/core/loading/outcomeOf'
import {askAgain} from '@/core/network/askAgain'
import {SignedOutError} from '@/core/network/errors'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {graphql, withFragments} from '@kvt/base/graphql'
import {textsFrom} from '@kvt/base/texts'
import {messages} from '@kvt/kit/messages'
import type {User} from '@kvt/user/User'
import {userMembers} from '@kvt/user/useUser'
import type {Listing} from '../Listing'
import {searchResultsListingFields} from '../listingFields'
import {countForReview} from './countForReview'

const t = textsFrom({
  not_saved: 'We couldn’t save this listing',
  not_removed: 'We couldn’t remove this listing from your saved homes',
  try_again: 'Please try again.',
})

const LIMIT = 300
const UNSENT = 'unsent-shortlist-marks'
const STAR_LISTING = 'mutation ($id: String!) { addViewerBookmark(input: {id: $id}) }'
const UNSTAR_LISTING = 'mutation ($id: String!) { removeViewerBookmark(input: {id: $id}) }'
const pageOf = (fields: string) => `query ($pageToken: Int = 1) {
  results: viewerBookmarks(input: {limit: ${LIMIT}, page: $pageToken}) { items { listing { ${fields} } } pagination { nextPageToken } }
}`
const STARRED_LISTINGS_IDS = pageOf('id')
const STARRED_LISTINGS_QUERY = withFragments(pageOf('...searchResultsListingFields'), searchResultsListingFields)

interface Page<Item> {
  /** What is no longer on offer may have lost its home. */
  results?: {items: {listing: Item | null}[]; pagination?: {nextPageToken?: number | null} | null} | null
}

/** Stars that an earlier version kept until there would be a connection. */
const unsentStars = () => Object.entries((parseJson(asyncStorage.getItemNow(UNSENT)) ?? {}) as Record<string, boolean>)

function dropUnsent(id: string) {
  const all = unsentStars()
  const left = all.filter(([other]) => other !== id)
  if (left.length === all.length) return
  void (left.length ? asyncStorage.setItem(UNSENT, JSON.stringify(Object.fromEntries(left))) : asyncStorage.removeItem(UNSENT))
}

/** All of them, page after page. An answer without any ends the list where it `mayBreakOff`, and is a failure elsewhere. */
async function queryStarredListings<Item extends {id: string}>(query: string, signal: AbortSignal, mayBreakOff: boolean): Promise<Item[]> {
  const listings = new Map<string, Item>()
  const asked = new Set<number>()
  for (let pageToken: number | null | undefined = 1; pageToken && !asked.has(pageToken);) {
    asked.add(pageToken)
    const {results}: Page<Item> = await graphql(query, {pageToken}, signal)
    if (!results) {
      if (mayBreakOff) break
      throw new Error('An answer without kept homes')
    }
    for (const {listing} of results.items) if (listing) listings.set(listing.id, listing)
    pageToken = results.pagination?.nextPageToken
  }
  return [...listings.values()]
}

/** The homes that a user keeps. Every star of the app shows what is known here, and turns over before the service has answered. */
export class Bookmarks {
  /** Those that the service knows, the newest first. */
  private known: ReadonlySet<string> = new Set()
  /** What was pressed and isn't settled: the last word on each home. */
  private readonly wishes = observable.map<string, boolean>()
  private sending = new Map<string, Promise<Outcome | 'taken'>>()
  /** Homes that were marked here, for lists that show them before they are asked for again. */
  private marked: readonly Listing[] = []
  private changes = 0
  /** Homes that the service of both apps is taking off, too. */
  private readonly leaving = new Map<string, Promise<unknown>>()
  /** Stars shine for the pages that have come; if there is none, all are out. */
  private readonly ids = this.loadOf<{id: string}>(STARRED_LISTINGS_IDS, true)
  /** With all that their rows show, as the service has them. */
  readonly list = this.loadOf<Listing>(STARRED_LISTINGS_QUERY)

  constructor(private readonly user: User) {
    makeObservable<this, 'known' | 'marked' | 'forget' | 'settle' | 'turn'>(this, {
      known: observableRef,
      marked: observableRef,
      listings: computed,
      forget: action,
      settle: action,
      turn: action,
      toggle: action,
    })
    reaction(
      () => user.isLoggedIn,
      isLoggedIn => {
        this.forget()
        if (isLoggedIn) void this.learn()
      },
      {fireImmediately: true},
    )
  }

  /** Which homes are marked: whoever starts without a connection sees it once there is one. */
  private async learn() {
    const {sending} = this
    for (let tries = 1; sending === this.sending; tries++) {
      if (this.ids.result.status !== 'success') await this.ids.start()
      if (this.ids.result.status === 'success' && (await this.sendUnsent())) return
      await firstValueFrom(askAgain(tries))
    }
  }

  private loadOf<Item extends {id: string}>(query: string, mayBreakOff = false) {
    return new Load(
      async (_: void, {signal}) => {
        // A star that was pressed on the way is missing in the answer, and may have moved others to a page that was read before.
        for (;;) {
          const {changes} = this
          const listings = await queryStarredListings<Item>(query, signal, mayBreakOff)
          if (changes === this.changes) return listings
        }
      },
      listings => (this.known = new Set(listings.map(({id}) => id))),
    )
  }

  private forget() {
    this.ids.reset()
    this.list.reset()
    this.known = new Set()
    this.marked = []
    this.wishes.clear()
    this.sending = new Map()
  }

  has(id: string): boolean {
    return this.wishes.get(id) ?? this.known.has(id)
  }

  /** The service has it, too. */
  isKept(id: string): boolean {
    return this.known.has(id) && this.has(id)
  }

  /** What the list shows: those marked since on top, and none that was taken off. */
  get listings(): readonly Listing[] {
    const {result} = this.list
    const loaded = result.status === 'success' ? result.data! : []
    const added = this.marked.filter(({id}) => !loaded.some(listing => listing.id === id))
    return [...added, ...loaded].filter(({id}) => this.has(id))
  }

  /** For whoever presses the star: they hear of a refusal, also when the home has left their screen meanwhile. */
  async press(listing: Listing): Promise<boolean> {
    const {sending} = this
    const isSaving = !this.has(listing.id)
    const isTaken = await this.toggle(listing)
    // Whoever has logged in meanwhile knows nothing of it.
    if (!isTaken && sending === this.sending && this.user.isLoggedIn)
      messages.show(t(isSaving ? 'not_saved' : 'not_removed'), t('try_again'))
    return isTaken
  }

  /** Resolves with whether the service has taken it. */
  toggle(listing: Listing): Promise<boolean> {
    const {id} = listing
    const isMarked = !this.has(id)
    if (isMarked) this.marked = [listing, ...this.marked.filter(other => other.id !== id)]
    dropUnsent(id)
    return this.turn(id, isMarked).then(outcome => outcome === 'taken')
  }

  private turn(id: string, isMarked: boolean): Promise<Outcome | 'taken'> {
    this.wishes.set(id, isMarked)
    const sent = this.sending.get(id) ?? this.send(id)
    this.sending.set(id, sent)
    return sent
  }

  /** Tells whether there is nothing left that the service could take another time. */
  private async sendUnsent(): Promise<boolean> {
    const outcomes = unsentStars().map(async ([id, isMarked]) => {
      const outcome = await this.turn(id, isMarked)
      if (outcome === 'taken' || outcome === 'refused') dropUnsent(id)
      return outcome
    })
    return !(await Promise.all(outcomes)).includes('untaken')
  }

  /** One request for each home at a time; whatever is pressed meanwhile is sent after it. */
  private async send(id: string): Promise<Outcome | 'taken'> {
    const {sending} = this
    try {
      for (let wish = this.wishes.get(id); wish !== undefined && wish !== this.known.has(id); wish = this.wishes.get(id)) {
        // It may keep the same list, and would take off what is marked again.
        await this.leaving.get(id)
        await this.tell(id, wish)
        this.settle(id, wish)
        if (wish) portShortlistCreateSubject.next()
        else portKvtShortlistDeleteSubject.next({listingId: id, settle: done => this.leaving.set(id, done)})
      }
      return 'taken'
    } catch (error) {
      return outcomeOf(error)
    } finally {
      sending.delete(id)
      // What the next user has pressed meanwhile is on its own way.
      if (sending === this.sending) action(() => this.wishes.delete(id))()
    }
  }

  /** A mark whose answer got lost may stand all the same: the service knows. */
  private async tell(id: string, isMarked: boolean) {
    try {
      await graphql(isMarked ? STAR_LISTING : UNSTAR_LISTING, {id})
    } catch (error) {
      if (error instanceof SignedOutError || outcomeOf(error) !== 'unknown') throw error
      await this.ids.again()
      if (this.ids.failure || this.known.has(id) !== isMarked) throw error
    }
  }

  private settle(id: string, isMarked: boolean) {
    this.changes++
    const others = [...this.known].filter(other => other !== id)
    this.known = new Set(isMarked ? [id, ...others] : others)
    if (isMarked) countForReview()
  }
}

export const bookmarkMembers = userMembers.with({bookmarks: ({user}) => new Bookmarks(user)})
