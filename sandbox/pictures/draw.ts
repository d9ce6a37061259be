/*
 * Turns a subject and the name of a picture into a finished drawing. The subject gives a kind and
 * a number, which are looked up among agents, agencies, projects and listings, and the name
 * selects a portrait, logo, poster, floor plan or scene. Random sources are seeded with these
 * texts, so the same request starts from the same seeds. The special kinds are handled first, and
 * the scenes come last.
 */
import {agencyById} from '../data/agents.ts'
import {projectsOf} from '../data/projects.ts'
import {Random} from '../data/random.ts'
import type {PlacedProject} from '../data/types.ts'
import type {World} from '../state/World.ts'
import {palettes} from './colors.ts'
import {Drawing} from './Drawing.ts'
import {depot, highrise, house, shopfront} from './fronts.ts'
import {aerial, balcony, garden, land, pool, view} from './grounds.ts'
import {bedroom, dining, living, type Mood, type Scene, study} from './interiors.ts'
import {logo, portrait} from './people.ts'
import {floorplan} from './plans.ts'
import {posters} from './posters.ts'
import {bathroom, kitchen} from './wetRooms.ts'
import {gym, hall, meeting, office, shop} from './workplaces.ts'

const scenes: Record<string, Scene> = {
  aerial,
  balcony,
  bathroom,
  bedroom,
  depot,
  dining,
  garden,
  gym,
  hall,
  house,
  kitchen,
  land,
  living,
  meeting,
  office,
  pool,
  shop,
  shopfront,
  study,
  tower: highrise,
  view,
}

/** Homes of one building look out on the same sea; each is furnished by its own people. */
function moodOf(name: string, project?: PlacedProject): Mood {
  // Seeded by the project, so homes of one building share their outlook, while the second source
  // is seeded by the subject and varies from home to home.
  const place = new Random(`place ${project?.id ?? name}`)
  const people = new Random(`people ${name}`)
  return {
    outlook: place.pick(['city', 'green', 'city', 'sea'] as const),
    palette: people.pick(palettes),
    hour: people.pick(['morning', 'day', 'day', 'evening'] as const),
    floors: project?.floors ?? 16,
  }
}

const projectById = (id: number) =>
  Object.values(projectsOf)
    .flat()
    .find(project => project.id === id)

/** Draws what the address names, or nothing when it names nothing known. */
export function draw(world: World, subject: string, asked: string): Drawing | undefined {
  // Dropped before seeding, so a premium picture gets the same seed and scene as the plain one.
  const name = asked.replace('premium-', '')
  const drawing = new Drawing(new Random(`${subject} ${name}`))
  // A subject without a hyphen serves as both kind and id, so "12" is read as number 12.
  const [kind, id = kind] = subject.split('-')
  const number = Number(id)
  if (kind === 'agent') {
    const agent = world.agent(number)
    if (agent) portrait(drawing, agent.look)
    return agent && drawing
  }
  if (name === 'logo') {
    const owner =
      kind === 'agency' ? agencyById(number)?.name : kind === 'project' ? projectById(number)?.name.en : projectById(number)?.developer?.en
    if (owner) logo(drawing, owner)
    return owner ? drawing : undefined
  }
  if (kind === 'ad') {
    const advertised = projectById(number)
    const [poster, language = 'en'] = name.split('-')
    // For an unknown poster the ?. skips the whole chain, including the second call that would
    // paint.
    if (advertised) posters[poster]?.(advertised, language === 'th' ? 'th' : 'en')(drawing, moodOf(subject, advertised))
    return advertised && posters[poster] ? drawing : undefined
  }
  const home = world.everListing(number)
  const project = home?.project ?? projectById(number)
  const [place, count] = name.split('-')
  if (place === 'floorplan' && home) {
    floorplan(drawing, home, Number(count))
    return drawing
  }
  const scene = scenes[place]
  if (!scene || !project) return undefined
  scene(drawing, moodOf(subject, project))
  return drawing
}
