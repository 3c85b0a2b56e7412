import type { AppTourNode, GuideId } from '@/core/state/appTour'
import type { Area } from '@/ui/shared/geometry'

const NOWHERE: Area = { x: 0, y: 0, width: 0, height: 0 }

export function nodeOf(nodes: readonly AppTourNode[], id: GuideId) {
  'worklet'
  return nodes.find(node => node.id === id)
}

/** Where the element of a scene is; nowhere until it has been there. */
export function areaOf(nodes: readonly AppTourNode[], id: GuideId): Area {
  'worklet'
  return nodeOf(nodes, id)?.target ?? NOWHERE
}
