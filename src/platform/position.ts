import type { PositionService } from './capabilities'

export declare const position: PositionService
