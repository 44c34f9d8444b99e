/** A report's category, as the platform calls it. */
export enum PanelCategory {
  REGIONAL = 'regional',
  ORGANIZATIONAL = 'organizational',
  COMPANY = 'global',
  PERSONAL = 'personal',
}
