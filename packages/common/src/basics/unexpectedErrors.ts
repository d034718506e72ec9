type Reporter = (error: unknown) => void;

const reportToConsole: Reporter = (error) => console.error(error);
let reporter = reportToConsole;

/** Sets where to report errors that no caller can handle. The default is the console. */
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
