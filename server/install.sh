#!/usr/bin/env bash
# Installs what the server needs, as far as it is missing.
cd "$(dirname "$(readlink -f "$0")")" || exit
if ! command -v npm > /dev/null; then
    run=
    [ "$(id -u)" = 0 ] || run=sudo
    $run apt-get update -q && $run env DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends npm || exit
fi
exec 9< package.json  # Only one at a time.
flock 9
cmp -s package-lock.json node_modules/installed && exit
npm ci --no-audit --no-fund --loglevel=error && cp package-lock.json node_modules/installed
