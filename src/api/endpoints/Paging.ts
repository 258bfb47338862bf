/** Which page of a list is asked for, counted from 1, and how many entries it has. */
export interface Paging {
  limit?: number;
  page?: number;
}
