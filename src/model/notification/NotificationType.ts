/** The kinds of notifications. The back end knows them by these numbers. */
export const NotificationType = { promotion: 0, order: 1, O2O: 2 };
