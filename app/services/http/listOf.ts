/** The rows of a reply that is a list. The platform may answer with nothing where there are none. */
export const listOf = async <Row>(reply: Promise<Row[] | null>): Promise<Row[]> => (await reply) || [];
