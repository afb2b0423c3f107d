export interface AircraftTypeRef {
  act: string // type designator, "A388"
  aci?: string // name of the model
  actn?: string // type name, shown when the model has none
}
