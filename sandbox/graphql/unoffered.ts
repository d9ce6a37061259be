/*
 * Derives made-up industrial and farm projects from the SHOPO projects, one for each, which keep
 * the location of their model.
 */
import {projectsOf} from '../data/projects.ts'
import type {PlacedProject} from '../data/types.ts'
import {namesAround} from './places.ts'

/** Factories and farms: the register tells of them, and nobody offers any here. */
export const unoffered = projectsOf.my
  .filter(({type}) => type === 'SHOPO')
  .flatMap((near, index): PlacedProject => {
    const around = namesAround(near)
    const name = around.level3 ?? around.level2
    // The index counts SHOPO projects only, so the three kinds take turns: 0 is a factory, 1 a
    // warehouse, 2 a farm, 3 a factory again.
    const [group, type, en, salePerArea] = [
      ['I', 'TFAC', `Kawasan Perindustrian ${name}`, 310] as const,
      ['I', 'WAR', `Pusat Gudang ${name}`, 240] as const,
      ['A', 'ALAND', `Ladang ${name}`, 9] as const,
    ][index % 3]
    return {
      ...near,
      id: near.id + 50_000,
      name: {en},
      group,
      type,
      salePerArea,
      completed: type === 'ALAND' ? 0 : 2009,
      units: 60,
      floors: 1 + (index % 2),
    }
  })
