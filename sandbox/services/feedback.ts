import {agentReviews} from '../answers/olderAgents.ts'
import {ratingOf} from '../answers/people.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {list, oneOf, optional, plainFlag, plainList, plainNumber, record, text, wholeNumber} from '../http/checks.ts'

const brand = optional(oneOf('zv', 'kvt'))

/** Why people hide a home, by the codes that the services have for it. */
const reasons = [
  'not_relevant',
  'already_viewed',
  'discrimination',
  'uncontactable_agent',
  'no_longer_available',
  'duplicate_listing',
  'unauthorized_listing',
  'fake_listing',
  'inaccurate_details',
  'inaccurate_price',
  'inaccurate_size',
  'inaccurate_location',
  'inaccurate_photo',
  'others',
]
/** Reports write most of them with hyphens. */
const reported = reasons.map((reason, index) => (index < 3 ? reason : reason.replaceAll('_', '-')))

export const listingFeedback: Answers = {
  'GET /v1/feedback': call => {
    const {listingId} = call.query({listingId: wholeNumber, userId: text, brand})
    const given = call.world.users.all('feedback', call.ownerOrNobody).find(feedback => feedback.listingId === listingId)
    // The modular layer, which names a brand, reads a record without a listing id; the older one a 404.
    if (!given && call.sentQuery.brand === undefined) throw new Refusal(404, 'You have not reported this listing')
    return given ?? {}
  },

  'POST /v2/feedback': call => {
    call.query({brand})
    const feedback = call.body(
      record({
        listingId: wholeNumber,
        userId: text,
        agentId: optional(text),
        review: record({reviewEnum: plainList(oneOf(...reported)), isLiked: plainFlag, reviewStr: text, isDeleted: plainFlag}),
        rating: plainNumber,
      }),
    )
    call.world.users.add('feedback', call.owner, {...feedback, createdOn: new Date().toISOString()})
    return {listingId: feedback.listingId}
  },

  'GET /v1/feedback/search': call => {
    call.query({umstId: text})
    return call.world.users.all('feedback', call.owner)
  },

  'GET /v1/listing/prompts': call => {
    const {listingIds} = call.query({
      listingIds: list(wholeNumber),
      brand: oneOf('zv', 'wdx', 'hlx'),
      scope: oneOf('CONSUMER', 'BROKVIA'),
      agentId: optional(text),
      types: optional(text),
      columns: optional(text),
    })
    // One home in nine has an offer on the table, a few have found somebody; a whole project never.
    return listingIds.flatMap(listingId => {
      if (call.world.listing(listingId)?.unitTypes) return []
      if (listingId % 9 === 0) return {listingId, type: 'IN_OFFER_PROMPT', source: 'ORGANIC'}
      const source = {4: 'ORGANIC', 17: 'INTERNAL'}[listingId % 31]
      return source ? {listingId, type: 'NLA_CONFIRMED_PROMPT', source} : []
    })
  },
}

const user = record({umstId: text})
const tags = optional(plainList(oneOf(...reasons)))
/** What somebody adds in words stands with the reasons or beside them. */
const hiddenHome = record({
  id: wholeNumber,
  hiddenReason: optional(record({tags, freetext: optional(text)})),
  freetext: optional(text),
})
const hiddenHomes = record({user, listings: plainList(hiddenHome)})

const MOST_HIDDEN = 50

function hide(call: Call) {
  call.query({})
  const {owner, world} = call
  const {listings} = call.body(hiddenHomes)
  const kept = world.users.all('hidden', owner)
  const added = listings.filter(({id}) => !kept.some(({listingId}) => listingId === id))
  if (kept.length + added.length > MOST_HIDDEN) return {isSuccess: false}
  for (const {id: listingId, hiddenReason, freetext} of listings) {
    const value = {listingId, reasons: hiddenReason?.tags ?? [], freeText: freetext ?? hiddenReason?.freetext ?? ''}
    const known = kept.find(entry => entry.listingId === listingId)
    if (known) world.users.change(known, value)
    else world.users.add('hidden', owner, {...value, createdOn: new Date().toISOString()})
  }
  return {isSuccess: true}
}

export const listingHide: Answers = {
  'GET /v1/listing-hide': call => {
    const {listingId} = call.query({listingId: optional(wholeNumber), umstId: text, zvutid: optional(text)})
    const hidden = call.world.users
      .all('hidden', call.ownerOrNobody)
      .filter(entry => listingId === undefined || entry.listingId === listingId)
    const listings = hidden.map(({listingId: id, createdOn, reasons, freeText}) => ({
      id,
      createdOn,
      // Who gave no reason has none.
      ...((reasons.length > 0 || freeText) && {hiddenReason: {reasons, freeText}}),
    }))
    // Who has hidden nothing hears so in two ways. The rarer one is left to a single person: browsers write each 404 down as a fault.
    if (listings.length === 0 && call.account?.status === 'Suspended') throw new Refusal(404, 'Nothing is hidden')
    return {isSuccess: true, data: {listings}}
  },
  'POST /v1/listing-hide': hide,
  'PATCH /v1/listing-hide/reasons': hide,
  'POST /v1/listing-hide/restore': call => {
    call.query({})
    const {listings} = call.body(record({user, listings: plainList(wholeNumber)}))
    const {owner, world} = call
    const restored = world.users.all('hidden', owner).filter(({listingId}) => listings.includes(listingId))
    world.users.remove(...restored.map(({id}) => id))
    return {isSuccess: true}
  },
}

export const agentPerformance: Answers = {
  'POST /v1/agent-feedback/consumer/forms/fetchOverallRatings': call => {
    call.query({})
    const {agentIds} = call.body(record({agentIds: plainList(wholeNumber)}))
    const ratings = agentIds.flatMap(id => {
      const agent = call.world.agent(id)
      return agent ? [[id, {averageRating: agent.rating, reviewsReceived: agent.reviews}]] : []
    })
    return {data: Object.fromEntries(ratings)}
  },

  'GET /v2/public/answers/aggregation': call => ({responseData: ratingOf(judged(call))}),
  'GET /v2/public/answers/reviews': call => ({responseData: agentReviews(judged(call), call.market, call.answering)}),
  // Nobody writes reviews in the app.
  'GET /v2/answers/getSubmittedForm': call => {
    judged(call)
    return {responseData: []}
  },
}

function judged(call: Call) {
  // The older layer writes brands in capitals.
  const {agentId} = call.query({
    agentId: wholeNumber,
    brand: oneOf('zv', 'ZV'),
    // Only two markets have a form of their own.
    formIdentifier: oneOf('sg-agent-rating', 'my-agent-rating', ''),
    userId: optional(text),
  })
  const agent = call.world.agent(agentId)
  if (!agent) throw new Refusal(404, 'No agent has this id')
  return agent
}
