import { type ImgHTMLAttributes, useEffect, useState } from "react";

interface Props extends ImgHTMLAttributes<HTMLImageElement> {
  photo: Blob;
}

/** A photo that the shopper has taken or chosen, and not sent yet. */
export function OwnPhoto({ photo, ...image }: Props) {
  const [address, setAddress] = useState("");
  useEffect(() => {
    const created = URL.createObjectURL(photo);
    setAddress(created);
    return () => URL.revokeObjectURL(created);
  }, [photo]);
  return address && <img alt="" {...image} src={address} />;
}
