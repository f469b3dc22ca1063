/** The colours in which a brand dresses the app. Screens use them as CSS variables: `var(--primary)`. */
export interface Theme {
  primary: string;
  /** Lighter, for what accompanies the primary colour. */
  lightPrimary: string;
  secondaryHeader: string;
  secondary: string;
  indicator: string;
  floatingButton: string;
  icon: string;
}

/** The hypermarkets. */
export const mainTheme: Theme = {
  primary: "#ed1c24",
  lightPrimary: "#afd87f",
  secondaryHeader: "#c9e5a9",
  secondary: "#adca54",
  indicator: "#d93731",
  floatingButton: "#79be29",
  icon: "#79be29",
};

/** The Zu! stores. */
export const zuTheme: Theme = {
  primary: "#ed1c24",
  lightPrimary: "#afd87f",
  secondaryHeader: "#ff7673",
  secondary: "#d93731",
  indicator: "#b20000",
  floatingButton: "#ed1c24",
  icon: "#ed1c24",
};

/** For campaigns. */
export const campaignTheme: Theme = {
  ...mainTheme,
  primary: "#e51922",
  lightPrimary: "#e51922",
  secondaryHeader: "#e51922",
  secondary: "#e51922",
  icon: "#e51922",
};

export const themes = [mainTheme, zuTheme, campaignTheme];
