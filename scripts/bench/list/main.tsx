import { Gift, Heart, ShoppingCart } from "lucide-react";
import { observer } from "mobx-react-lite";
import { createRoot } from "react-dom/client";
import "~/style/fonts.css";
import "~/style/global.css";
import { PagedGrid } from "~/ui/list/PagedList";
import { PagedSource } from "~/ui/list/PagedSource";
import { ScrollView } from "~/ui/list/ScrollView";
import { drawPictures } from "./drawPictures";
import styles from "./main.module.css";

const COUNT = 5000;
const PAGE = 15;

interface Product {
  name: string;
  price: number;
  picture: string;
}

/** Products from memory, so that only the drawing takes time. */
class Products extends PagedSource<Product> {
  protected async loadPage(pageIndex: number) {
    const first = (pageIndex - 1) * PAGE;
    const count = Math.min(PAGE, COUNT - first);
    const items = Array.from({ length: count }, (_, i) => productAt(first + i));
    return { items, hasMore: first + count < COUNT };
  }
}

const pictures = await drawPictures(60);

function productAt(i: number): Product {
  const name = `Nước mắm cá cơm Phú Quốc ${i + 1}${i % 3 ? ", chai thủy tinh 500 ml" : ""}`;
  return { name, price: 12_000 + (i % 90) * 1000, picture: pictures[i % pictures.length] };
}

const formatPrice = (price: number) => `${Math.round(price)}`.replace(/\B(?=(\d{3})+$)/g, ",");

/** As much to draw as the tile of a shop's product. */
const Tile = observer(function Tile({ product }: { product: Product }) {
  const { name, price, picture } = product;
  return (
    <article className={styles.tile}>
      <div className={styles.picture}>
        <img src={picture} alt="" decoding="async" />
      </div>
      <h3 className={styles.name}>{name}</h3>
      <p className={styles.price}>{formatPrice(price)}đ</p>
      <p className={styles.old}>{formatPrice(price * 1.2)}đ</p>
      <button type="button" className={styles.add}>
        <ShoppingCart size={16} />
        Thêm vào giỏ
      </button>
      <span className={styles.badge}>-20.0%</span>
      <button type="button" className={styles.heart} aria-label="Yêu thích">
        <Heart size={18} />
      </button>
      <Gift size={22} className={styles.gift} />
    </article>
  );
});

const source = new Products();
while (source.hasMore) await source.loadData();
createRoot(document.getElementById("root") as HTMLElement).render(
  <div id="list" className={styles.page}>
    <ScrollView onRefresh={source.refreshInPlace}>
      <PagedGrid source={source} gap={10} ratio={0.67}>
        {product => <Tile product={product} />}
      </PagedGrid>
    </ScrollView>
  </div>,
);
