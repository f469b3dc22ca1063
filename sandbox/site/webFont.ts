/** How the chain's web pages write in the letters of its app. `/pictures/letters/` has them. */
export const WEB_FONT = `@font-face{font-family:Nunito;font-weight:200 1000;src:url(/pictures/letters/latin)}
@font-face{font-family:Nunito;font-weight:200 1000;src:url(/pictures/letters/vietnamese);unicode-range:U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+1EA0-1EF9}
body,button{font-family:Nunito,sans-serif!important}`;
