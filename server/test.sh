#!/usr/bin/env bash
# Runs the tests of the server.
cd "$(dirname "$(readlink -f "$0")")" || exit
./install.sh || exit 77
exec node --test test.js redis-test.js outage-test.js
