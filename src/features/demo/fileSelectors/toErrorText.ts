/** As JSON, which leaves out what an error says unless it is told. */
export const toErrorText = (error: unknown) =>
  JSON.stringify(error instanceof Error ? { ...error, message: error.message } : error);
