import {PROPERTY_TYPE_GROUP_ALL_COMMERCIAL} from '../../core/market-data/codes.ts'
import {propertyTypesOf} from '../data/projects.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {list, number, oneOf, optional, record, recordWith, text, wholeNumber} from '../http/checks.ts'
import type {Row} from '../state/UserRecords.ts'

const amounts = 'latitude,longitude,distance,minPrice,maxPrice,minSize,maxSize,minLandSize,maxLandSize,minPsf,maxPsf,minTop,maxTop'.split(
  ',',
)

const kept = (call: Call) => call.world.users.all('alert', call.owner).filter(({statusCode}) => statusCode !== 'DEL')

/** Forms hold texts only, and of the chosen rooms the service remembers the fewest and the most. */
function shown(call: Call, {owner, createdOn, beds, application: _application, ...alert}: Row<'alert'>) {
  const rooms = list(wholeNumber)(beds ?? [], 'beds')
  const group = propertyTypesOf[call.market].find(({code}) => code === alert.propertyType)
  return {
    ...alert,
    ...Object.fromEntries(amounts.flatMap(name => (alert[name] === undefined ? [] : [[name, number(alert[name], name)]]))),
    userId: Number(owner.slice(1)),
    createdAt: createdOn,
    isCommercial: group?.commercial ?? alert.propertyType === PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
    ...(rooms.length && {minBed: Math.min(...rooms), maxBed: Math.max(...rooms)}),
  }
}

function own(call: Call): Row<'alert'> {
  const alert = call.world.users.all('alert', call.owner).find(({id}) => id === call.id())
  if (!alert) throw new Refusal(404, 'No alert has this id')
  return alert
}

/** Saved searches as the listings service once kept them. */
export const alerts: Answers = {
  'GET /v1/alerts/count': call => {
    call.query({userId: optional(text)})
    return {total: kept(call).length}
  },

  'GET /v1/alerts': call => {
    call.query({userId: optional(text)})
    return {
      alerts: kept(call)
        .toReversed()
        .map(alert => shown(call, alert)),
    }
  },

  'POST /v1/alerts': call => {
    const {owner} = call
    const {region: _region, locale: _locale, userId: _userId, ...alert} = call.body(recordWith({listingType: text}))
    const alertId = call.world.users.add('alert', owner, {...alert, statusCode: 'ACT', createdOn: new Date().toISOString()})
    return {alertId, location: `/v1/alerts/${alertId}?userId=${owner.slice(1)}`}
  },

  'PUT /v1/alerts/:id': call => {
    const {
      region: _region,
      locale: _locale,
      ...changes
    } = call.body(
      record({statusCode: optional(oneOf('ACT', 'INACT')), alertName: optional(text), region: optional(text), locale: optional(text)}),
    )
    call.world.users.change(own(call), JSON.parse(JSON.stringify(changes)))
    return {}
  },

  // It can be wanted back.
  'DELETE /v1/alerts/:id': call => {
    call.world.users.change(own(call), {statusCode: 'DEL'})
    return {}
  },
}
