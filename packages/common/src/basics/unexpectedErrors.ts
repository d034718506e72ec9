type Reporter = (error: unknown) => void;

const reportToConsole: Reporter = (error) => console.error(error);
let reporter = reportToConsole;

/** Where errors go that have no caller to return to. Without a reporter they go to the console. */
export function setUnexpectedErrorReporter(report: Reporter = reportToConsole): void {
  reporter = report;
}

export function reportUnexpectedError(error: unknown): void {
  try {
    reporter(error);
  } catch (reporterError) {
    reportToConsole(error);
    reportToConsole(reporterError);
  }
}
