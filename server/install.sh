#!/usr/bin/env bash
# Installs the packages that the server needs, if they are missing.
cd "$(dirname "$(readlink -f "$0")")" || exit
command -v node > /dev/null && cmp -s package-lock.json node_modules/installed && exit
if ! command -v npm > /dev/null; then
    run=
    [ "$(id -u)" = 0 ] || run=sudo
    [ -z "$run" ] || [ -t 2 ] || run="sudo -n"  # Tests hide the question for a password, so they would wait forever.
    $run apt-get update -q && $run env DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends npm ||
        { echo "The server needs npm, which can't be installed now" >&2; exit 1; }
fi
exec 9< package.json  # Tests can start several of these scripts at once. Only one may install.
flock 9
cmp -s package-lock.json node_modules/installed && exit
npm ci --no-audit --no-fund --loglevel=error && cp package-lock.json node_modules/installed
