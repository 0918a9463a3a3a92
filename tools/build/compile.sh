#!/bin/sh
# Compiles through the compiler cache: compile.sh SOURCE_FOLDER c++ ...
# All copies of the repository share their work, so nothing may depend on where this one lies. A precompiled
# header never comes out the same twice; the cache looks at the checksum of all that is in it instead.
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

# The one from before would be taken for what the new one is made of.
rm -f "$made" "$made.sum"
ccache "$@" || exit
sed -e 's/^[^ ]*: //' -e 's/\\$//' "$list" | xargs cat | sha1sum > "$made.sum"
