import {mkdirSync} from 'node:fs'
import {dirname} from 'node:path'
import {DatabaseSync} from 'node:sqlite'
import type {Market} from '../../core/market-data/types.ts'

/** What a person keeps with the services. */
export interface Kept {
  account: {
    email: string
    firstName: string
    lastName: string
    password?: string
    mobile?: string
    /** Its calling code; that of Singapore where it isn't told. */
    mobileCountry?: string
    isMobileVerified?: boolean
    isEmailVerified?: boolean
    /** Comes from an older system: its password counts no longer. */
    isMoved?: boolean
    firstLoginOn?: string
    shareProfile: boolean
    roles?: string[]
    status?: string
    consents?: object
    /** What they tell landlords. */
    renting?: object
  }
  /** Sent to prove that an address or a number is somebody's own. */
  code: {recipient: string; code: string; otpId: string; sentAt: number; wrongTries: number}
  /** A link that somebody was sent. */
  letter: {email: string; section: string; token: string; isUsed: boolean}
  /** What a real service would have delivered. */
  message: {to: string; subject: string; text: string; sentAt: string}
  session: {accessToken: string; refreshToken: string; isExpired: boolean}
  shortlist: {listingId: number; market: string; savedAt: string}
  hidden: {listingId: number; reasons: string[]; freeText: string; createdOn: string}
  feedback: {listingId: number; [field: string]: unknown}
  /** Somebody has got in touch about a home or, without one, with an agent. */
  enquiry: {
    listingId?: number
    agentId?: number
    /** The way they chose, as the app names it: "WhatsApp", "Call" and so on. */
    enquiryType: string
    leadIntent?: string
    actionFrom: string
    createdOn: string
    contactedOn?: string
    /** The home has found somebody since. */
    isOver?: boolean
    /** All that came along, such as a renter's preferences. */
    sent: object
  }
  /** A reference that messages to the operator carry. */
  enquiryToken: {token: string; createdOn: string; sent: object}
  savedSearch: {market: Market; status: string; alertName: string; createdOn: string; [field: string]: unknown}
  watchList: {
    market: Market
    watchlistName: string
    selectionCriteria: Record<string, unknown>
    selectionCriteriaText?: string
    locationDisplayText?: string
    notifyOn?: object
    createdOn: string
  }
  alert: {statusCode: string; createdOn: string; [field: string]: unknown}
}
type Kind = keyof Kept

export type Row<Name extends Kind> = Kept[Name] & {id: number; owner: string}

/** A small database of what users do, kept over restarts. */
export class UserRecords {
  private readonly database: DatabaseSync

  constructor(file: string) {
    if (file !== ':memory:') mkdirSync(dirname(file), {recursive: true})
    this.database = new DatabaseSync(file)
    this.database.exec('CREATE TABLE IF NOT EXISTS records (id INTEGER PRIMARY KEY AUTOINCREMENT, kind TEXT, owner TEXT, value TEXT)')
  }

  /** Newest last. */
  all<Name extends Kind>(kind: Name, owner?: string): Row<Name>[] {
    const rows =
      owner === undefined
        ? this.database.prepare('SELECT * FROM records WHERE kind = ? ORDER BY id').all(kind)
        : this.database.prepare('SELECT * FROM records WHERE kind = ? AND owner = ? ORDER BY id').all(kind, owner)
    return rows.map(({id, owner: of, value}) => ({...JSON.parse(String(value)), id: Number(id), owner: String(of)}))
  }

  add<Name extends Kind>(kind: Name, owner: string, value: Kept[Name]): number {
    const added = this.database.prepare('INSERT INTO records (kind, owner, value) VALUES (?, ?, ?)').run(kind, owner, JSON.stringify(value))
    return Number(added.lastInsertRowid)
  }

  change<Name extends Kind>(row: Row<Name>, changes: Partial<Kept[Name]>): Row<Name> {
    const {id, owner: _owner, ...value} = {...row, ...changes}
    this.database.prepare('UPDATE records SET value = ? WHERE id = ?').run(JSON.stringify(value), id)
    return {...row, ...changes}
  }

  remove(...ids: number[]) {
    const removal = this.database.prepare('DELETE FROM records WHERE id = ?')
    ids.forEach(id => removal.run(id))
  }

  clear() {
    this.database.exec('DELETE FROM records')
  }
}
