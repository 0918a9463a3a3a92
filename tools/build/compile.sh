#!/bin/sh
# Runs the compiler through the compiler cache: compile.sh SOURCE_FOLDER c++ ... All checkouts of the repository share
# the cache, so its results must not depend on the path of a checkout. Precompiled headers don't come from the cache,
# because it ignores changes of comments and spaces, but the compiler refuses a precompiled header whose sources have
# changed in any way. Files that use a precompiled header still come from the cache. For them, the cache compares a
# checksum of the header's sources, which the last line of this script writes.
export CCACHE_BASEDIR="$1" CCACHE_NOHASHDIR=1 CCACHE_INODECACHE=1 CCACHE_PCH_EXTSUM=1 \
    CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime
shift
for word in "$@"; do
    case "$last $word" in
    "-x c++-header") isHeader=1 ;;
    "-MF "*) list=$word ;;
    "-o "*) made=$word ;;
    esac
    last=$word
done
[ -n "$isHeader" ] || exec ccache "$@"

"$@" || exit
sed -e 's/^[^ ]*: //' -e 's/\\$//' "$list" | xargs cat | sha1sum > "$made.sum"
