/** A form says one thing at a time: the first of its complaints that holds. */
export const firstComplaint = (...checks: [holds: boolean, complaint: string][]) =>
  checks.find(([holds]) => holds)?.[1];
