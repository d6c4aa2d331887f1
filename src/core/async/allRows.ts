type Part<Row> = { rows: Row[]; total: number };

/** All rows of a list that comes in pages, for what looks for one of them. */
export const allRows = async <Row>(pageSize: number, load: (page: number, pageSize: number) => Promise<Part<Row>>) => {
  const all: Row[] = [];
  for (let page = 1, hasMore = true; hasMore; page += 1) {
    const { rows, total } = await load(page, pageSize);
    all.push(...rows);
    hasMore = rows.length > 0 && page * pageSize < total;
  }
  return all;
};
