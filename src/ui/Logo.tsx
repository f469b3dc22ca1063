interface Props {
  width: number | string;
  height: number | string;
  /** More of what lies around it than usual. */
  viewBox?: string;
}

/** The brand's name, in the colour of the texts around it. */
export function Logo({ viewBox = "0 8 32 16", ...size }: Props) {
  return (
    <svg {...size} viewBox={viewBox} fill="currentColor" aria-hidden="true">
      <path
        d="M3.2 12.28q4.04-1.01 8.07-.25l-7.31 8.45q3.78 1.63 7.82 0m4.16-4.67v2.4c0 2.01 1 2.9 2.52 2.9s2.52-.89 2.52-2.9v-2.4"
        fill="none"
        stroke="currentColor"
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path d="M25.77 11.14c.63-2.77 5.05-1.76 4.42 1.01-.5 1.9-1.64 3.53-2.4 5.05-.75 1.26-2.4.88-2.4-.63 0-1.64 0-3.53.38-5.43m-1.95 9.97a1.83 1.83 0 1 0 3.66 0 1.83 1.83 0 1 0-3.66 0" />
    </svg>
  );
}
