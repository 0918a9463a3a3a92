#!/usr/bin/env bash
# Tests the server by itself.
cd "$(dirname "$(readlink -f "$0")")" || exit
./install.sh || exit 77
exec node --test test.js
