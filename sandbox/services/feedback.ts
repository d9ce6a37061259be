import {agentReviews} from '../answers/olderAgents.ts'
import {ratingOf} from '../answers/people.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {flag, list, number, oneOf, optional, record, recordWith, text, wholeNumber} from '../http/checks.ts'

const brand = optional(oneOf('zv', 'kvt'))

export const listingFeedback: Answers = {
  'GET /v1/feedback': call => {
    const {listingId} = call.query({listingId: wholeNumber, userId: optional(text), brand})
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
        review: record({reviewEnum: list(text), isLiked: flag, reviewStr: text, isDeleted: flag}),
        rating: number,
      }),
    )
    call.world.users.add('feedback', call.owner, {...feedback, createdOn: new Date().toISOString()})
    return {listingId: feedback.listingId}
  },

  'GET /v1/feedback/search': call => call.world.users.all('feedback', call.owner),

  'GET /v1/listing/prompts': call => {
    const {listingIds} = call.query({
      listingIds: list(wholeNumber),
      brand,
      scope: optional(oneOf('CONSUMER')),
      agentId: optional(text),
      types: optional(text),
      columns: optional(text),
    })
    // One home in nine has an offer on the table; a whole project never.
    const inOffer = listingIds.filter(id => id % 9 === 0 && !call.world.listing(id)?.unitTypes)
    return inOffer.map(listingId => ({listingId, type: 'IN_OFFER_PROMPT', source: 'ORGANIC'}))
  },
}

const user = record({umstId: text})
const reasons = optional(recordWith({tags: optional(list(text)), freetext: optional(text)}))
const hiddenHomes = record({user, listings: list(record({id: wholeNumber, hiddenReason: reasons, freetext: optional(text)}))})

function hide(call: Call) {
  const {owner, world} = call
  for (const {id: listingId, hiddenReason, freetext} of call.body(hiddenHomes).listings) {
    const value = {listingId, reasons: hiddenReason?.tags ?? [], freeText: freetext ?? hiddenReason?.freetext ?? ''}
    const known = world.users.all('hidden', owner).find(entry => entry.listingId === listingId)
    if (known) world.users.change(known, value)
    else world.users.add('hidden', owner, {...value, createdOn: new Date().toISOString()})
  }
  return {isSuccess: true}
}

export const listingHide: Answers = {
  'GET /v1/listing-hide': call => {
    const {listingId} = call.query({listingId: optional(wholeNumber), umstId: optional(text), zvutid: optional(text)})
    const hidden = call.world.users
      .all('hidden', call.ownerOrNobody)
      .filter(entry => listingId === undefined || entry.listingId === listingId)
    const listings = hidden.map(entry => ({
      id: entry.listingId,
      createdOn: entry.createdOn,
      hiddenReason: {reasons: entry.reasons, tags: entry.reasons, freeText: entry.freeText},
    }))
    return {isSuccess: true, data: {listings}}
  },
  'POST /v1/listing-hide': hide,
  'PATCH /v1/listing-hide/reasons': hide,
  'POST /v1/listing-hide/restore': call => {
    const {listings} = call.body(record({user, listings: list(wholeNumber)}))
    const {owner, world} = call
    const restored = world.users.all('hidden', owner).filter(({listingId}) => listings.includes(listingId))
    world.users.remove(...restored.map(({id}) => id))
    return {isSuccess: true}
  },
}

export const agentPerformance: Answers = {
  'POST /v1/agent-feedback/consumer/forms/fetchOverallRatings': call => {
    const {agentIds} = call.body(record({agentIds: list(wholeNumber)}))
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
    brand: optional(oneOf('zv', 'kvt', 'ZV')),
    formIdentifier: optional(text),
    userId: optional(text),
  })
  const agent = call.world.agent(agentId)
  if (!agent) throw new Refusal(404, 'No agent has this id')
  return agent
}
