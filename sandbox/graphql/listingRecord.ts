/*
 * Turns a stored home into the record that the data service tells. `listingRecord` is the way in:
 * `usualRecord` gathers the facts from the home, its v5 listing and the offer helpers, `rewritten`
 * puts them into other forms for some ids, and an entry of `oddities` then replaces fields of
 * homes known by name. That order matters, since an oddity works on the record as it stands after
 * rewriting. Each step returns new objects and leaves the record it was given as it was.
 */
import {MediaViewTypeSlug, PriceType} from '../../core/market-data/codes.ts'
import type {Answering} from '../answers/answering.ts'
import {picturesOf, template} from '../answers/media.ts'
import {factsOf, type V5Listing, v5Listing} from '../answers/v5Listing.ts'
import {agentsOf} from '../data/agents.ts'
import {descriptionOf, headlineOf} from '../data/texts.ts'
import type {Agent, Listing} from '../data/types.ts'
import type {UnusualName} from '../data/unusual.ts'
import type {Asker} from './Asker.ts'
import {type Channel, channelOf, dealOf, hasTour, isTransacted, parkingOf, pricesPerArea, tierOf, typesOnOffer} from './offer.ts'
import {organisationOf} from './organisations.ts'
import {namesAround} from './places.ts'

/**
 * Fills the size into the template twice, for the picture and its thumbnail, and passes the
 * template on unfilled for whoever wants another size.
 */
export function mediaOf(urlTemplate: string) {
  const sized = (size: string) => urlTemplate.replace(MediaViewTypeSlug, size)
  return {url: sized('V800'), urlTemplate, thumbnailUrl: sized('V150')}
}

/** This service counts what the others call by letters. */
const facilityCodes: Record<string, string> = {SEC: '5', SWI: '6', PLAY: '11', BBQ: '21', CARPK: '22', JOG: '23', GYM: '26', FUNC: '50'}
const featureCodes: Record<string, string> = {BALC: '8', GARD: '9', AIRC: '14', BTHTB: '15'}
/**
 * Stands in for a code that the table at hand doesn't list, so the entry keeps its description
 * instead of dropping out.
 */
const UNKNOWN_CODE = '99'

/**
 * The table is chosen by the caller, as features and facilities are numbered apart: with
 * `featureCodes`, BALC becomes "8".
 */
const named = (list: {code: string; description: string}[], codes: Record<string, string>) =>
  list.map(({code, description}) => ({code: codes[code] ?? UNKNOWN_CODE, description: {enGB: description}}))
/**
 * The fixed locale makes 1250 "1,250" on every machine. Undefined stays undefined, but 0 is
 * written as "0".
 */
const grouped = (value?: number) => value?.toLocaleString('en-US')
/**
 * Timestamps count seconds and `Date` wants milliseconds. A null date stays null instead of
 * becoming 1970.
 */
const iso = (date: {timestamp: number} | null) => date && new Date(date.timestamp * 1000).toISOString()

/** One value, or the span over a project's homes. */
export function spanned(own: number | undefined, others: number[] = []): string | undefined {
  // Only undefined means that there is no own value; a 0 counts and can be the lower end.
  const values = own === undefined ? others : [own, ...others]
  // Without values these are Infinity and -Infinity, so the check below must come before either is
  // written out.
  const [min, max] = [Math.min(...values), Math.max(...values)]
  if (!values.length) return undefined
  // An own 900 with others of 1250 gives "900 - 1,250"; equal ends give a single number.
  return min === max ? grouped(min) : `${grouped(min)} - ${grouped(max)}`
}

/**
 * One mobile number is told twice, to call and to chat, and an agent without one has an empty
 * list. The entries in `oddities` pick phones by these labels. The casts on `via` let `verified`
 * put a number where null stands.
 */
export function phonesOf({mobile}: Agent) {
  return mobile
    ? [
        {number: mobile, label: 'mobile', via: null as string | null},
        {number: mobile, label: 'whatsapp', via: null as string | null},
      ]
    : []
}

/**
 * Serves both the listing and, spread into a larger object, the agent's own profile, so a change
 * here reaches both. The cast on `license` lets `longText` set it to null.
 */
export const listerOf = (agent: Agent, {origin}: Answering) => ({
  id: String(agent.id),
  type: 'agent',
  name: agent.name.en,
  license: agent.license as string | null,
  image: agent.withoutPhoto ? null : mediaOf(template(origin, `agent-${agent.id}`, 'portrait')),
  website: null,
  contact: {phones: phonesOf(agent), emails: [`agent${agent.id}@kelmora.example`]},
  createdAt: '2021-03-01T00:00:00Z',
})

function pricesOf(home: Listing, type: Channel) {
  const {price, priceOnRequest, project, subType} = home
  const isSpan = project.launch?.prices === PriceType.Range
  // Outside of new projects both ends are the same price. A new project has an upper end only if
  // its launch shows a range, and then it is that of the dearest unit type; otherwise it is 0.
  const max = type === 'new' ? (isSpan ? Math.max(...typesOnOffer(home).map(unit => unit.maxPrice)) : 0) : price
  // A price on request overrides whatever was worked out above, so neither end gives the amount
  // away.
  const [lowest, highest] = priceOnRequest ? [0, 0] : [price, max]
  // A list with a single entry, as the schema's field holds several. NEG is told only where a
  // price is shown and the home is neither new nor up for auction. The cast on `type` allows for
  // the null that `rewritten` sets.
  return [
    {
      type: type as Channel | null,
      currency: 'MYR',
      label: type === 'rent' ? '/mo' : null,
      symbol: null,
      min: lowest,
      max: highest,
      unifiedType: type === 'new' || priceOnRequest || subType === 'AUC' ? null : 'NEG',
    },
  ]
}

/**
 * Takes the home and its v5 form, since some facts are worked out only there. An undefined
 * attribute reaches the client as null.
 */
function attributesOf(home: Listing, full: V5Listing, {origin}: Answering) {
  const {id, project, room, price, floorArea, landArea} = home
  const unitTypes = typesOnOffer(home)
  const {unitDetails, project: building, location} = full
  const {electricity, lift} = unitDetails as {electricity?: {supply: number; phase: {code: string}}; lift?: object}
  const isNew = home.subType === 'PROJ'
  // 450000 over 1200 gives "375.00". A missing or zero area gives undefined, so nothing is divided
  // by it.
  const perArea = (area?: number) => (area ? (price / area).toFixed(2) : undefined)
  const isWalkable = hasTour(home)
  const facts = factsOf(building)
  // A project whose unit types have 1 to 3 bedrooms gets "1 - 3"; a home with a figure of its own
  // and no unit types gets just that.
  const bedrooms = spanned(
    home.bedrooms,
    unitTypes.map(unit => unit.bedrooms),
  )
  // The price per area goes into different fields: a home with land fills the built-up and land
  // ones, a home without land `pricePSF`, a new project only the minimum. Choices by id are fixed
  // per home: id 6 has 6 % 4 = 2, so a house is an "End lot" that faces "South". Two lease years
  // become "24 months".
  return {
    bedroom: home.bedrooms === 0 && !isNew ? 'STUDIO' : room ? undefined : bedrooms,
    extraroom: home.extraRooms,
    bathroom: spanned(
      home.bathrooms,
      unitTypes.map(unit => unit.bathrooms),
    ) as string | number | undefined,
    carPark: (unitTypes.length ? spanned(undefined, unitTypes.map(parkingOf)) : home.parking ? String(home.parking) : undefined) as
      | string
      | number
      | undefined,
    builtUp: spanned(
      floorArea,
      unitTypes.map(unit => unit.maxArea),
    ),
    landArea: grouped(landArea),
    sizeUnit: 'SQUARE_FEET',
    sizeUnitLandArea: 'SQUARE_FEET',
    // A house tells it of its floor and of its land, a flat once.
    pricePSF: landArea || isNew ? undefined : perArea(floorArea),
    pricePerSizeUnitBuiltUp: landArea && !isNew ? perArea(floorArea) : undefined,
    pricePerSizeUnitLandArea: isNew ? undefined : perArea(landArea),
    minimumPricePerSizeUnit: isNew ? String(pricesPerArea(home)[0]) : undefined,
    furnishing: isNew ? undefined : unitDetails.furnishing?.description,
    floorZone: unitDetails.floorLevel?.description,
    floors: project.floors > 2 ? String(project.floors) : undefined,
    storeys: landArea && floorArea ? String(Math.min(3, project.floors)) : undefined,
    tenure: facts.tenure?.text,
    titleType: facts.tenure && (project.group === 'N' ? 'Strata' : 'Individual'),
    unitType: ({INTER: 'Intermediate', END: 'End lot', CORNER: 'Corner lot'} as Record<string, string>)[
      landArea && floorArea && !isNew ? ['INTER', 'INTER', 'END', 'CORNER'][id % 4] : ''
    ],
    facingDirection: floorArea && !isNew ? ['North', 'South-east', 'South', 'North-east'][id % 4] : undefined,
    totalUnits: project.units && String(project.units),
    completionDate: project.completed ? String(project.completed) : undefined,
    projectStage: isNew ? ['New launch', 'Under construction', undefined][id % 3] : undefined,
    availableDate: iso(full.dates.available),
    auctionDate: iso(full.dates.auction),
    minimumStay: home.leaseYears ? `${home.leaseYears * 12} months` : undefined,
    maintenanceFee: full.price.maintenanceFee,
    image360: isWalkable ? `${origin}/tours/${id}` : undefined,
    image360s: isWalkable ? [{roomType: 'Living room', url: `${origin}/tours/${id}`}] : [],
    hideBuildingName: Boolean(home.maskAddress),
    block: location.address.block,
    unit: location.address.maskUnit ? undefined : location.address.unit,
    buildingId: project.group === 'N' ? project.legacyId : undefined,
    township: location.levels.at(-1)?.value,
    isBumiLot: unitDetails.isBumiLot,
    unifiedElectricity: electricity && {phase: electricity.phase.code, supply: String(electricity.supply)},
    lift,
    maxTenants: room && String(room.maxTenants),
    tenantGender: room?.gender,
    ownerStays: room?.ownerStays,
    cookingType: room?.cooking,
    petFriendly: unitDetails.petFriendly,
    wifiIncluded: room?.wifi,
    utilitiesIncluded: room?.utilities,
    visitorsAllowed: room?.visitors,
    roomType: room?.type,
  }
}

/**
 * Plans are told apart by bedrooms alone, so two unit types with the same number share one
 * picture.
 */
const unitPlansOf = (home: Listing, {origin}: Answering) =>
  typesOnOffer(home).map(({bedrooms}) => ({urlTemplate: template(origin, home.id, `floorplan-${bedrooms}`)}))

/**
 * Builds the full record in its usual form. Its inferred return type becomes `ListingRecord`, so
 * the casts in it are there to admit the nulls that later steps put in.
 */
function usualRecord(home: Listing, answering: Answering) {
  const {id, project, room} = home
  const {origin} = answering
  // Built once and handed on to `attributesOf`, so both draw on the same v5 facts.
  const full = v5Listing(home, answering)
  const type = channelOf(home)
  const isNew = type === 'new'
  const organisation = organisationOf(home)
  const places = namesAround(project)
  // `level2` stands in only where `level3` is missing. The set drops a repeat, so a city that is
  // also its own state is named once.
  const locality = [...new Set([places.level3 ?? places.level2, places.level1])].join(', ')
  const {listingImages, listingFloorPlans} = picturesOf(home, answering)
  const medias = listingImages.map(({urlTemplate}) => mediaOf(urlTemplate))
  const headline = headlineOf(home, answering.locale)
  const updatedAt = iso(full.dates.lastPosted)
  // A new project goes by its name and moves the headline to `subtitle`; any other home has the
  // headline as title and no subtitle.
  const title = isNew ? project.name.en : headline
  // New projects have no listers; the agent's phones stand under the organisation instead, if
  // there is one. A price on request sets the `rates` to 0 too, in step with `pricesOf`. Videos of
  // the kind 'tour' are left out of `youtubeIds` and show as `isLiveTourAvailable`.
  return {
    id: String(id),
    channels: [type],
    kind: 'property' as string | null,
    locationTitle: home.maskAddress ? places.level3 : project.name.en,
    title,
    formattedTitle: {actual: title, preview: title},
    subtitle: isNew ? headline : undefined,
    shareLink: `https://www.kelmora.example/${isNew ? 'new-property' : 'property'}/${id}`,
    tier: tierOf(home) as number | null,
    isPremiumPlus: home.promoted === 'Type 1',
    updatedAt,
    publishedAt: updatedAt,
    categoryTypeCode: project.commercial ? 'C' : 'R',
    propertyType: factsOf(full.project).property.subType.text,
    description: descriptionOf(home, answering.locale),
    featureDescription: full.unitDetails.features.map(({description}) => description).join(', ') || undefined,
    unitFeatures: named(full.unitDetails.features, featureCodes),
    buildingFacilities: named(factsOf(full.project).facilities, facilityCodes),
    referenceCode: `KM${id}`,
    prices: pricesOf(home, type),
    cover: medias[0],
    medias,
    youtubeIds: home.videos.flatMap(kind => (kind === 'tour' ? [] : [`sample${id}`])),
    floorPlanImages: [...listingFloorPlans, ...unitPlansOf(home, answering)].map(({urlTemplate}) => mediaOf(urlTemplate)),
    address: {
      formattedAddress: full.location.address.formatted,
      locality,
      lat: home.withoutPoint ? undefined : project.lat,
      lng: home.withoutPoint ? undefined : project.lon,
      hideMarker: Boolean(home.maskAddress),
    },
    attributes: attributesOf(home, full, answering),
    organisations: organisation
      ? [
          {
            ...organisation,
            displayName: organisation.name,
            logo: mediaOf(template(origin, organisation.pictures, 'logo')),
            contact: {phones: phonesOf(home.agent), emails: []},
          },
        ]
      : [],
    listers: isNew ? [] : [listerOf(home.agent, answering)],
    rates: typesOnOffer(home).map(unit => ({
      layout: `${unit.name}, ${unit.bedrooms} ${unit.bedrooms === 1 ? 'bedroom' : 'bedrooms'}`,
      builtUp: spanned(unit.minArea, [unit.maxArea]),
      sizeUnit: 'SQUARE_FEET',
      price: home.priceOnRequest ? {type, min: 0, max: 0} : {type, min: unit.minPrice, max: unit.maxPrice},
    })),
    transacted: isTransacted(home),
    multilanguagePlace: {enGB: places},
    logo: isNew ? mediaOf(template(origin, `project-${project.id}`, 'logo')) : undefined,
    greatDeal: dealOf(home),
    isLiveTourAvailable: home.videos.includes('tour'),
    lcv3Fields: {
      rentalType: type === 'rent' && !project.commercial ? (room ? 'ROOM' : 'ENT') : undefined,
      roomType: room?.type,
      maxTenants: room?.maxTenants,
      tenantGender: room?.gender,
    },
  }
}

type ListingRecord = ReturnType<typeof usualRecord>

/** What some of the homes made by hand show besides. */
const oddities: Partial<Record<UnusualName, (record: ListingRecord, answering: Answering) => Partial<ListingRecord>>> = {
  // Each room of its show flat has a tour of its own. Developers write the land as they like.
  anotherProject: ({attributes}) => {
    // The keys go into the address as `room`, the values are what people read.
    const rooms = {living: 'Living room', kitchen: 'Kitchen', bedroom: 'Master bedroom'}
    const image360s = Object.entries(rooms).map(([scene, roomType]) => ({roomType, url: `${attributes.image360}?room=${scene}`}))
    // The caller merges top-level fields only, so the other attributes must be spread here or they
    // would be lost.
    return {attributes: {...attributes, image360s, landArea: '3.2 acres'}}
  },
  // Two people offer it together.
  promoted: ({listers}, answering) => ({listers: [...listers, listerOf(agentsOf('my')[1], answering)]}),
  // The office number goes before the agent's own, which stay in their order.
  specialist: ({listers}) => withPhones(listers, phones => [{number: '+60320010112', label: 'office', via: null}, ...phones]),
  independentAgent: ({listers}) => withPhones(listers, phones => phones.filter(({label}) => label === 'whatsapp')),
  // `businessChat` is declared further down, which works because it is read only when a record is
  // built, after the module has loaded. The number stays the agent's own; only `via` changes.
  verified: ({listers}) =>
    withPhones(listers, phones => phones.map(phone => (phone.label === 'whatsapp' ? {...phone, via: businessChat} : phone))),
  // With no person to ask, the organisation is the only contact left in the record.
  company: () => ({listers: []}),
  longText: ({listers}) => ({listers: listers.map(lister => ({...lister, license: null}))}),
  // Only the lower end becomes 0; the upper end keeps the price.
  tenanted: ({prices}) => ({prices: prices.map(price => ({...price, min: 0}))}),
}

/** Takes messages for agents and passes them on. */
const businessChat = '+60110019999'

type Lister = ListingRecord['listers'][number]
type Phones = Lister['contact']['phones']

/**
 * Changes the phones of each lister in copies. The result is wrapped as a partial record so that
 * an oddity can return it as it is, while `rewritten` takes the list out again.
 */
const withPhones = (listers: Lister[], change: (phones: Phones) => Phones) => ({
  listers: listers.map(lister => ({...lister, contact: {...lister.contact, phones: change(lister.contact.phones)}})),
})

/** The same facts in the other forms that they come in. Agents' tools write them as each thinks fit. */
function rewritten(record: ListingRecord): ListingRecord {
  const {attributes, listers, prices} = record
  const {bedroom, extraroom, bathroom, carPark} = attributes
  // 3 bedrooms and 1 extra room become "3+1", and `extraroom` goes, so that the room isn't told
  // twice. Bathrooms of "2" become the number 2, but a span such as "2 - 3" is NaN as a number and
  // stays text.
  return {
    ...record,
    kind: null,
    tier: record.tier === 1 ? null : record.tier,
    prices: prices.map(price => ({...price, type: price.type === 'new' ? price.type : null})),
    attributes: {
      ...attributes,
      bedroom: bedroom && extraroom ? `${bedroom}+${extraroom}` : bedroom,
      extraroom: undefined,
      bathroom: Number(bathroom) || bathroom,
      carPark: Number(carPark) || carPark,
    },
    listers: withPhones(listers, phones => phones.map(phone => ({...phone, label: phone.label.toUpperCase()}))).listers,
  }
}

/** A home as the data service tells it; `Listing` in the schema names what can be asked for. */
export function listingRecord(home: Listing, {call: {answering}, world}: Asker) {
  const usual = usualRecord(home, answering)
  // The id alone decides, so a home has the same form at each request: 14 % 5 = 4 is rewritten, 15
  // is not.
  const record = home.id % 5 === 4 ? rewritten(usual) : usual
  // `named` leads from name to id, so the name is found by searching the values; a home without
  // one gives undefined.
  const name = Object.entries(world.markets.my.named).find(([, id]) => id === home.id)?.[0]
  // The cast is for the compiler only: where the name is undefined or has no oddity, `?.` gives
  // undefined and the spread adds nothing. Fields that an oddity returns replace those of the
  // record whole.
  return {...record, ...oddities[name as UnusualName]?.(record, answering)}
}
