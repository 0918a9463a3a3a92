#!/usr/bin/env bash
# Installs what is missing, then builds: build.sh PRESET [TARGET]
cd "$(dirname "$0")/../.." || exit
tools/build/install.sh && tools/build/fonts.sh || exit
[ -f "build/$1/build.ninja" ] || cmake --preset "$1" > "/tmp/configure-$$.log" 2>&1 || { cat "/tmp/configure-$$.log"; exit 1; }
cmake --build --preset "$1" ${2:+--target "$2"} -- -j "${JOBS:-$(nproc)}"
