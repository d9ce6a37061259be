import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {list, oneOf, optional, recordWith, text, wholeNumber} from '../http/checks.ts'
import type {Row} from '../state/UserRecords.ts'

const query = {userId: optional(text), status: optional(list(oneOf('ACT', 'INACT', 'DEL')))}

const shown = ({id, owner: _owner, market: _market, ...search}: Row<'savedSearch'>) => ({saveSearchId: String(id), ...search})

/** One account serves every country, whose places and money mean nothing in another. */
function kept(call: Call) {
  const {status = ['ACT', 'INACT']} = call.query(query)
  const {market} = call
  return call.world.users
    .all('savedSearch', call.owner)
    .filter(search => search.market === market && (status as string[]).includes(search.status))
}

/** The same search, whatever order its parameters came in. */
const signature = (params: unknown) =>
  JSON.stringify(
    Object.entries((params ?? {}) as object)
      .filter(([name, value]) => value !== null && value !== '' && name !== 'alertName')
      .toSorted(([a], [b]) => a.localeCompare(b)),
  )

/** The service is strict: where a search looks is told in texts. */
const searchParams = recordWith({center_lat: optional(text), center_long: optional(text)})

export const savedSearch: Answers = {
  'GET /v2/save-search/count': call => ({data: {count: kept(call).length}}),

  'GET /v2/save-search': call => ({status: 200, data: kept(call).toReversed().map(shown)}),

  'POST /v2/save-search/isSavedSearch': call => {
    const sent = call.body(recordWith({}))
    const asked = signature(sent.searchParams ?? sent)
    const same = kept(call).filter(search => signature(search.searchParams) === asked)
    return {data: {isSavedSearch: same.length > 0, savedSearch: same.map(shown)}}
  },

  'POST /v2/save-search': call => {
    const search = {
      status: 'ACT',
      alertName: '',
      createdOn: new Date().toISOString(),
      ...call.body(recordWith({searchParams})),
    }
    const id = call.world.users.add('savedSearch', call.owner, {...search, market: call.market})
    return {data: {saveSearchId: String(id), ...search}}
  },

  'PATCH /v2/save-search': call => {
    const {
      saveSearchId,
      isPatch: _isPatch,
      ...changes
    } = call.body(recordWith({saveSearchId: wholeNumber, status: optional(oneOf('ACT', 'INACT', 'DEL')), alertName: optional(text)}))
    const search = call.world.users.all('savedSearch', call.owner).find(({id}) => id === saveSearchId)
    if (!search) throw new Refusal(404, 'No saved search has this id')
    return {data: shown(call.world.users.change(search, JSON.parse(JSON.stringify(changes))))}
  },
}
