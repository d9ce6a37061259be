import type {Point, Stop, Track} from './graph.ts'

/** Always the same numbers, so that the same table gives the same drawing. */
export function numbers(seed: number) {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
}

export const minus = (a: Point, b: Point): Point => ({x: a.x - b.x, y: a.y - b.y})
export const size = ({x, y}: Point) => Math.hypot(x, y)

/** Gives every ride the same length while it keeps its direction, as far as both go together. */
function evenedOut(stops: Map<string, Stop>, tracks: Track[]) {
  const places = new Map([...stops].map(([id, {place}]) => [id, {x: place.x * 60, y: place.y * 60}]))
  const wishes = new Map<string, {to: string; by: Point}[]>()
  for (const {
    ends: [one, other],
  } of tracks) {
    const way = minus(stops.get(other)!.place, stops.get(one)!.place)
    const length = size(way) || 1
    const by = {x: way.x / length, y: way.y / length}
    wishes.set(one, [...(wishes.get(one) ?? []), {to: other, by: {x: -by.x, y: -by.y}}])
    wishes.set(other, [...(wishes.get(other) ?? []), {to: one, by}])
  }
  for (let round = 0; round < 6000; round++) {
    for (const [id, list] of wishes) {
      const place = places.get(id)!
      let [x, y] = [0, 0]
      for (const {to, by} of list) {
        const other = places.get(to)!
        x += other.x + by.x
        y += other.y + by.y
      }
      place.x = x / list.length
      place.y = y / list.length
    }
  }
  return places
}

/** A stretch between two joints, with the stations on it. */
interface Chain {
  from: number
  to: number
  stops: string[]
  lines: string[]
  /** Slants at its end rather than at its beginning. */
  slantsLate: boolean
  path: Point[]
  box: Box
}

interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

interface Joint {
  id: string
  at: Point
  wish: Point
  chains: number[]
}

function chainsOf(stops: Map<string, Stop>, tracks: Track[], places: Map<string, Point>) {
  const around = new Map<string, Track[]>()
  for (const track of tracks) for (const id of track.ends) around.set(id, [...(around.get(id) ?? []), track])
  const isJoint = (id: string) => {
    const list = around.get(id)!
    return list.length !== 2 || list[0].lines.join() !== list[1].lines.join()
  }
  const seen = new Set<Track>()
  const chains: {stops: string[]; lines: string[]}[] = []
  for (const id of stops.keys()) {
    if (!isJoint(id)) continue
    for (const first of around.get(id)!) {
      if (seen.has(first)) continue
      const walk = [id]
      for (let track: Track | undefined = first; track;) {
        seen.add(track)
        const next: string = track.ends[0] === walk.at(-1) ? track.ends[1] : track.ends[0]
        walk.push(next)
        track = isJoint(next) ? undefined : around.get(next)!.find(other => !seen.has(other))
      }
      for (const part of bentParts(walk, places)) chains.push({stops: part, lines: first.lines})
    }
  }
  // Two ways between the same joints would lie on each other.
  const endsOf = ({stops: walk}: {stops: string[]}) => [walk[0], walk.at(-1)].sort().join()
  return chains.flatMap(chain => {
    const {stops: walk, lines} = chain
    const hasTwin = chains.some(other => other !== chain && endsOf(other) === endsOf(chain))
    const middle = walk.length >> 1
    return hasTwin && walk.length > 2
      ? [
          {stops: walk.slice(0, middle + 1), lines},
          {stops: walk.slice(middle), lines},
        ]
      : [chain]
  })
}

/** Cuts a stretch where it turns. */
function bentParts(walk: string[], places: Map<string, Point>): string[][] {
  if (walk.length < 3) return [walk]
  const [start, end] = [places.get(walk[0])!, places.get(walk.at(-1)!)!]
  const way = minus(end, start)
  const length = size(way)
  const farness = walk.map(id => {
    const off = minus(places.get(id)!, start)
    return length < 0.5 ? size(off) : Math.abs(off.x * way.y - off.y * way.x) / length
  })
  const most = Math.max(...farness)
  if (most < 0.9 && length >= 0.5) return [walk]
  const cut = Math.min(Math.max(farness.indexOf(most), 1), walk.length - 2)
  return [...bentParts(walk.slice(0, cut + 1), places), ...bentParts(walk.slice(cut), places)]
}

/** Upright, level or halfway between, with one bend at most. */
function pathBetween(a: Point, b: Point, slantsLate: boolean): Point[] {
  const [dx, dy] = [b.x - a.x, b.y - a.y]
  const slant = Math.min(Math.abs(dx), Math.abs(dy))
  if (slant === 0 || Math.abs(dx) === Math.abs(dy)) return [a, b]
  const step = {x: Math.sign(dx) * slant, y: Math.sign(dy) * slant}
  return [a, slantsLate ? {x: b.x - step.x, y: b.y - step.y} : {x: a.x + step.x, y: a.y + step.y}, b]
}

function boxOf(path: Point[]): Box {
  const box = {left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity}
  for (const {x, y} of path) {
    if (x < box.left) box.left = x
    if (x > box.right) box.right = x
    if (y < box.top) box.top = y
    if (y > box.bottom) box.bottom = y
  }
  return box
}

const lengthOf = (path: Point[]) => path.slice(1).reduce((sum, point, index) => sum + size(minus(point, path[index])), 0)

export function distanceToSegment(p: Point, a: Point, b: Point) {
  const way = minus(b, a)
  const length = way.x * way.x + way.y * way.y
  const share = length ? Math.max(0, Math.min(1, ((p.x - a.x) * way.x + (p.y - a.y) * way.y) / length)) : 0
  return Math.hypot(p.x - a.x - share * way.x, p.y - a.y - share * way.y)
}

const side = (a: Point, b: Point, p: Point) => Math.sign((b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x))

function crosses(a: Point, b: Point, c: Point, d: Point) {
  return side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0
}

function crossing(a: Point, b: Point, c: Point, d: Point): Point {
  const [one, other] = [minus(b, a), minus(d, c)]
  const share = ((c.x - a.x) * other.y - (c.y - a.y) * other.x) / (one.x * other.y - one.y * other.x)
  return {x: a.x + one.x * share, y: a.y + one.y * share}
}

/** A station where lines cross would look as if both stopped there. */
function stopsNear({stops, path}: Chain, point: Point) {
  const ride = lengthOf(path) / (stops.length - 1)
  let before = 0
  for (let index = 1; index < path.length; index++) {
    if (distanceToSegment(point, path[index - 1], path[index]) < 0.01) {
      const rides = (before + size(minus(point, path[index - 1]))) / ride
      const nearest = Math.round(rides)
      return nearest > 0 && nearest < stops.length - 1 && Math.abs(rides - nearest) * ride < 0.6
    }
    before += size(minus(path[index], path[index - 1]))
  }
  return false
}

const ROOM = 1.4

const wayOut = ({from, path}: Chain, joint: number) => (from === joint ? minus(path[1], path[0]) : minus(path.at(-2)!, path.at(-1)!))

const sameWay = (one: Point, other: Point) => Math.abs(one.x * other.y - one.y * other.x) < 0.01 && one.x * other.x + one.y * other.y > 0

const isFar = (one: Box, other: Box) =>
  one.left - ROOM > other.right || other.left - ROOM > one.right || one.top - ROOM > other.bottom || other.top - ROOM > one.bottom

/** How badly two stretches get into each other's way. */
function conflict(one: Chain, other: Chain) {
  let cost = 0
  const shared = [one.from, one.to].filter(joint => joint === other.from || joint === other.to)
  for (const joint of shared) if (sameWay(wayOut(one, joint), wayOut(other, joint))) cost += 80
  for (let i = 1; i < one.path.length; i++) {
    const [a, b] = [one.path[i - 1], one.path[i]]
    for (let j = 1; j < other.path.length; j++) {
      const [c, d] = [other.path[j - 1], other.path[j]]
      if (crosses(a, b, c, d)) {
        const point = crossing(a, b, c, d)
        cost += 30 + (stopsNear(one, point) || stopsNear(other, point) ? 40 : 0)
        continue
      }
      if (shared.length) {
        // Beside the joint they may not run over each other.
        const joint = (p: Point) => (p === one.path[0] || p === one.path.at(-1)) && (p === other.path[0] || p === other.path.at(-1))
        for (const [p, from, to] of [
          [a, c, d],
          [b, c, d],
          [c, a, b],
          [d, a, b],
        ] as const) {
          if (!joint(p) && distanceToSegment(p, from, to) < 0.5) cost += 40
        }
        continue
      }
      const gap = Math.min(distanceToSegment(a, c, d), distanceToSegment(b, c, d), distanceToSegment(c, a, b), distanceToSegment(d, a, b))
      if (gap < ROOM) cost += gap < 0.3 ? 60 : 12 * (ROOM - gap)
    }
  }
  return cost
}

const TURN = [0, 0.8, 3, 12, 60]

/** In steps of 45 degrees, how far two ways out of a joint are from being one straight line. */
function turnBetween(one: Point, other: Point) {
  const angle = Math.abs(Math.atan2(one.x * other.y - one.y * other.x, one.x * other.x + one.y * other.y))
  return TURN[Math.round(4 - (angle * 4) / Math.PI)]
}

export interface Layout {
  places: Map<string, Point>
  stretches: {lines: string[]; path: Point[]; stops: string[]}[]
  cost: number
}

/** Draws a network from joints on a grid, by trying what makes it clearer. */
export function layOut(stops: Map<string, Stop>, tracks: Track[], {rounds = 200_000, seed = 1, spread = 1.25} = {}): Layout {
  const random = numbers(seed)
  const even = evenedOut(stops, tracks)
  const found = chainsOf(stops, tracks, even)
  const ids = [...new Set(found.flatMap(({stops: walk}) => [walk[0], walk.at(-1)!]))]
  const taken = new Set<string>()
  const joints: Joint[] = ids.map(id => {
    const place = even.get(id)!
    const wish = {x: place.x * spread, y: place.y * spread}
    const at = {x: Math.round(wish.x), y: Math.round(wish.y)}
    while (taken.has(`${at.x} ${at.y}`)) at.x++
    taken.add(`${at.x} ${at.y}`)
    return {id, at, wish, chains: []}
  })
  const chains: Chain[] = found.map(({stops: walk, lines}, index) => {
    const [from, to] = [ids.indexOf(walk[0]), ids.indexOf(walk.at(-1)!)]
    joints[from].chains.push(index)
    joints[to].chains.push(index)
    const path = pathBetween(joints[from].at, joints[to].at, false)
    return {from, to, stops: walk, lines, slantsLate: false, path, box: boxOf(path)}
  })
  function redraw(chain: Chain) {
    chain.path = pathBetween(joints[chain.from].at, joints[chain.to].at, chain.slantsLate)
    chain.box = boxOf(chain.path)
  }

  function own(chain: Chain) {
    const rides = chain.stops.length - 1
    const length = lengthOf(chain.path)
    const [from, to] = [joints[chain.from], joints[chain.to]]
    const [way, wish] = [minus(to.at, from.at), minus(to.wish, from.wish)]
    const angle = Math.abs(Math.atan2(way.x * wish.y - way.y * wish.x, way.x * wish.x + way.y * wish.y)) / (Math.PI / 4)
    return (
      (chain.path.length - 2) * 1.2 +
      (length < rides * 1.2 ? (rides * 1.2 - length) ** 2 * 8 : 0) +
      Math.max(0, length - rides * 1.6) * 1.2 +
      angle ** 2 * 1.2
    )
  }
  function turns(joint: Joint) {
    let cost = 0
    const out = joint.chains.map(index => {
      const {path, lines} = chains[index]
      const isStart = path[0] === joint.at
      return {lines, way: minus(isStart ? path[1] : path.at(-2)!, joint.at)}
    })
    out.forEach(({lines, way}, index) => {
      for (const other of out.slice(index + 1)) {
        if (other.lines.some(line => lines.includes(line))) cost += turnBetween(way, other.way)
      }
    })
    return cost
  }
  function costAround(indexes: number[], near: Iterable<number>) {
    let cost = 0
    const done = new Uint8Array(chains.length)
    for (const index of indexes) {
      const chain = chains[index]
      done[index] = 1
      cost += own(chain)
      for (let other = 0; other < chains.length; other++) {
        if (!done[other] && !isFar(chain.box, chains[other].box)) cost += conflict(chain, chains[other])
      }
    }
    for (const joint of near) cost += turns(joints[joint]) + size(minus(joints[joint].at, joints[joint].wish)) ** 2 * 0.02
    return cost
  }

  const steps = [-1, 0, 1].flatMap(x => [-1, 0, 1].map(y => ({x, y}))).filter(({x, y}) => x || y)
  for (let round = 0; round < rounds; round++) {
    const heat = 12 * (1 - round / rounds) ** 2 + 0.02
    if (random() < 0.25) {
      const index = Math.floor(random() * chains.length)
      const chain = chains[index]
      if (chain.path.length < 3) continue
      const near = new Set([chain.from, chain.to])
      const before = costAround([index], near)
      chain.slantsLate = !chain.slantsLate
      redraw(chain)
      if (Math.exp((before - costAround([index], near)) / heat) < random()) {
        chain.slantsLate = !chain.slantsLate
        redraw(chain)
      }
      continue
    }
    // One joint, or some that hang together.
    const first = Math.floor(random() * joints.length)
    const moved = new Set([first])
    const count = random() < 0.6 ? 1 : 1 + Math.floor(random() * random() * joints.length * 0.5)
    for (const joint of moved) {
      if (moved.size >= count) break
      for (const index of joints[joint].chains) {
        const {from, to} = chains[index]
        if (moved.size < count) moved.add(from === joint ? to : from)
      }
    }
    const reach = 1 + Math.floor(random() * random() * 3)
    const step = steps[Math.floor(random() * steps.length)]
    const affected = [...new Set([...moved].flatMap(joint => joints[joint].chains))]
    const near = new Set(affected.flatMap(index => [chains[index].from, chains[index].to]))
    const before = costAround(affected, near)
    const old = [...moved].map(joint => joints[joint].at)
    for (const joint of moved) joints[joint].at = {x: joints[joint].at.x + step.x * reach, y: joints[joint].at.y + step.y * reach}
    for (const index of affected) redraw(chains[index])
    if (Math.exp((before - costAround(affected, near)) / heat) < random()) {
      ;[...moved].forEach((joint, index) => (joints[joint].at = old[index]))
      for (const index of affected) redraw(chains[index])
    }
  }

  const places = new Map(joints.map(({id, at}) => [id, at]))
  for (const {path, stops: walk} of chains) {
    const length = lengthOf(path)
    walk.slice(1, -1).forEach((id, index) => places.set(id, pointAlong(path, (length * (index + 1)) / (walk.length - 1))))
  }
  const all = chains.map((_, index) => index)
  return {places, stretches: chains.map(({lines, path, stops: walk}) => ({lines, path, stops: walk})), cost: costAround(all, joints.keys())}
}

function pointAlong(path: Point[], distance: number): Point {
  let left = distance
  for (let index = 1; index < path.length; index++) {
    const way = minus(path[index], path[index - 1])
    const length = size(way)
    if (left <= length) return {x: path[index - 1].x + (way.x * left) / length, y: path[index - 1].y + (way.y * left) / length}
    left -= length
  }
  return path.at(-1)!
}
