/*
 * Draws a page's first banners from a response that may still be loading, be empty or have failed.
 * While it loads and after a failure, the same place box holds the space, so the content below
 * doesn't jump. Pressing the failure message calls load() on that same response.
 */
import type { ReactNode } from "react";
import type { ApiResponse } from "~/core/ApiResponse";
import { Loaded } from "~/ui/Loaded";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { BannerHead } from "./BannerHead";
import styles from "./LoadedBanners.module.css";

interface Props<T> {
  of: ApiResponse<T>;
  /** Draws them. */
  children: (banners: T) => ReactNode;
}

/** A page's first banners. Their place is kept until they are there. */
export function LoadedBanners<T>({ of: banners, children }: Props<T>) {
  // BannerHead stands outside Loaded, so it is rendered even for an empty response.
  return (
    <BannerHead>
      <Loaded
        of={banners}
        loading={<div className={styles.place} />}
        empty={null}
        failed={
          <div className={styles.place}>
            <SomethingWentWrong onPress={() => banners.load()} />
          </div>
        }
      >
        {children}
      </Loaded>
    </BannerHead>
  );
}
