/*
 * Keeps saved searches as alerts in the users' records, under the owner that the call names. Forms
 * come in and are checked, and the record is stored nearly as sent; `shown` turns it into the
 * shape that is read back. Deleting only sets a status: lists and counts pass over such alerts,
 * while changes by id still reach them.
 */
import {PROPERTY_TYPE_GROUP_ALL_COMMERCIAL} from '../../core/market-data/codes.ts'
import {propertyTypesOf} from '../data/projects.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {flag, list, members, number, oneOf, optional, record, text, wholeNumber} from '../http/checks.ts'
import {asForm} from '../http/headers.ts'
import type {Row} from '../state/UserRecords.ts'

const amounts = 'latitude longitude distance minPrice maxPrice minSize maxSize minLandSize maxLandSize minPsf maxPsf minTop maxTop'
const place = {region: oneOf('sg', 'my', 'th'), locale: oneOf('en', 'th')}

/** Forms leave out what is empty. */
const newAlert = record({
  listingType: oneOf('sale', 'rent'),
  statusCode: oneOf('ACT'),
  ...members('propertyType propertyTypeCode regionCode districtCodes condo propertyId furnishing tenure leaseTerm freetext', text),
  ...members(amounts, number),
  beds: optional(list(wholeNumber)),
  hasStream: optional(flag),
  application: oneOf('IOS', 'ANDRD'),
  userId: text,
  ...place,
})

/**
 * Both the count and the list read through this, so the two agree on which alerts there are.
 */
const kept = (call: Call) => call.world.users.all('alert', call.owner).filter(({statusCode}) => statusCode !== 'DEL')

/** Of the chosen rooms the service remembers the fewest and the most. */
function shown(call: Call, {owner, createdOn, beds, hasStream, application: _application, ...alert}: Row<'alert'>) {
  // Rooms 2, 3 and 5 are told as `minBed` 2 and `maxBed` 5. Without rooms both fields are left
  // out, because the least of no numbers would be Infinity.
  const rooms = list(wholeNumber)(beds ?? [], 'beds')
  // The group knows whether it is commercial. The code for all commercial types is compared
  // separately, for when no group of this market has the code.
  const group = propertyTypesOf[call.market].find(({code}) => code === alert.propertyType)
  return {
    ...alert,
    userId: Number(owner.slice(1)),
    createdAt: createdOn,
    hasStream: Number(hasStream ?? 0),
    isCommercial: group?.commercial ?? alert.propertyType === PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
    ...(rooms.length && {minBed: Math.min(...rooms), maxBed: Math.max(...rooms)}),
  }
}

/**
 * Looks through deleted alerts too, unlike `kept`. That is how a PUT with the status "ACT" brings
 * one back.
 */
function own(call: Call): Row<'alert'> {
  const alert = call.world.users.all('alert', call.owner).find(({id}) => id === call.id())
  if (!alert) throw new Refusal(404, 'No alert has this id')
  return alert
}

/** Saved searches as the listings service once kept them. */
export const alerts: Answers = {
  'GET /v1/alerts/count': call => {
    call.query({userId: text})
    return {total: kept(call).length}
  },

  'GET /v1/alerts': call => {
    call.query({userId: text})
    return {
      alerts: kept(call)
        .toReversed()
        .map(alert => shown(call, alert)),
    }
  },

  'POST /v1/alerts': call => {
    asForm(call)
    call.query({})
    const {owner} = call
    // The `userId` in the form is checked and dropped; the alert belongs to the owner of the call.
    const {region: _region, locale: _locale, userId: _userId, ...alert} = call.body(newAlert)
    const alertId = call.world.users.add('alert', owner, {...alert, createdOn: new Date().toISOString()})
    return {alertId, location: `/v1/alerts/${alertId}?userId=${owner.slice(1)}`}
  },

  'PUT /v1/alerts/:id': call => {
    asForm(call)
    call.query({})
    const {
      region: _region,
      locale: _locale,
      ...changes
    } = call.body(record({statusCode: optional(oneOf('ACT', 'INACT')), alertName: optional(text), ...place}))
    // The trip through JSON drops keys that are undefined. A form with just a name thus changes
    // the name and doesn't touch the status.
    call.world.users.change(own(call), JSON.parse(JSON.stringify(changes)))
    return {}
  },

  // It can be wanted back.
  'DELETE /v1/alerts/:id': call => {
    call.query({})
    call.world.users.change(own(call), {statusCode: 'DEL'})
    return {}
  },
}
