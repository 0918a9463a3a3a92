#!/usr/bin/env bash
# Installs missing packages and builds the game, or only TARGET: build.sh PRESET [TARGET]
# Warnings of the compiler don't stop the build, because newer compilers may have new warnings. They do so with
# WARNINGS_AS_ERRORS=ON. The number of parallel jobs is $JOBS.
cd "$(dirname "$0")/../.." || exit
tools/build/install.sh && tools/build/fonts.sh || exit
# Two builds in the same folder would damage each other's files.
mkdir -p build
exec 9> "build/$1.lock" || { echo "Was the game built with sudo? Then delete the folder build."; exit 1; }
flock -n 9 || { echo "Waits until another build of this folder has ended."; flock 9; }
strict=CMAKE_COMPILE_WARNING_AS_ERROR:BOOL=${WARNINGS_AS_ERRORS:-OFF}
# If this folder was moved or copied after its last build, the next one would still look for the files in the old place.
[ "$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "build/$1/CMakeCache.txt" 2> /dev/null)" -ef . ] ||
    rm -f "build/$1/CMakeCache.txt"
if [ CMakePresets.json -nt "build/$1/build.ninja" ] || ! grep -sqx "$strict" "build/$1/CMakeCache.txt"; then
    said=$(cmake --preset "$1" "-D$strict" 2>&1) || { echo "$said"; exit 1; }
fi
# A compiler needs up to 0.7 GB, with sanitizers 1.1 GB. Too many at once would be killed, or stop the whole computer.
[ "$1" = sanitize ] && need=1100000 || need=700000
fitting=$(awk "/^MemAvailable/ {n = int(\$2 / $need); print n ? n : 1}" /proc/meminfo)
jobs=$(nproc)
cmake --build --preset "$1" ${2:+--target "$2"} -- -j "${JOBS:-$((fitting && fitting < jobs ? fitting : jobs))}"
