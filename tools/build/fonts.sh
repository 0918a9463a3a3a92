#!/usr/bin/env bash
# Downloads the font for Cyrillic headlines, which only npm has as a package. Without it the game uses another font.
cd "$(dirname "$(readlink -f "$0")")/../.." || exit
font=build/fonts/rubik/rubik-cyrillic-900-normal.woff
[ ! -f $font ] && command -v npm > /dev/null || exit 0
folder=$(mktemp -d)
trap 'rm -r "$folder"' EXIT
if timeout 10 npm pack @fontsource/rubik@5.3.0 --pack-destination "$folder" --fetch-retries=0 --loglevel=silent \
    > /dev/null; then
    tar -xzf "$folder"/*.tgz -C "$folder" "package/files/${font##*/}" package/LICENSE
    mkdir -p ${font%/*}
    mv "$folder/package/LICENSE" "$folder/package/files/${font##*/}" ${font%/*}
else
    echo "Can't download @fontsource/rubik now. Russian headlines will have a plainer font."
fi
