#!/bin/sh
# Compiles through the compiler cache: compile.sh SOURCE_FOLDER c++ ...
# All copies of the repository share their work, so nothing may depend on where this one lies. Only precompiled headers
# are made anew in each: the cache overlooks comments and spaces, and the compiler refuses a header that differs in them.
# What is compiled with one comes from the cache all the same, by the checksum of all that is in it.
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
