export interface Slot {
  x: number
  y: number
  sheet: number
}

/** Places boxes in rows on square sheets; a new sheet begins when the last one is full. */
export class ShelfPacker {
  private sheet = 0
  private x = 0
  private y = 0
  private rowHeight = 0

  constructor(private readonly side: number) {}

  place(width: number, height: number): Slot {
    if (this.x + width > this.side) this.startRow()
    if (this.y + height > this.side) {
      this.sheet++
      this.x = this.y = this.rowHeight = 0
    }
    const slot = { x: this.x, y: this.y, sheet: this.sheet }
    this.x += width
    this.rowHeight = Math.max(this.rowHeight, height)
    return slot
  }

  private startRow() {
    this.x = 0
    this.y += this.rowHeight
    this.rowHeight = 0
  }
}
