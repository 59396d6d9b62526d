/** One page of a list, in the format of all lists of the service. Pages count from 1. */
export const takePage = <Item>(
  all: readonly Item[],
  { page, size }: { page: number; size: number },
) => ({
  pagination: {
    currentPage: page,
    totalItems: all.length,
    totalPages: Math.ceil(all.length / size),
  },
  items: all.slice((page - 1) * size, page * size),
});
