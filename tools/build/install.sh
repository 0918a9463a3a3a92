#!/usr/bin/env bash
# Installs the packages that are needed to build the game, and those that are named, if they are missing.
packages=(
    g++ cmake ninja-build ccache mold pkgconf python3 python3-yaml
    libsdl2-dev libgles-dev librsvg2-dev libstb-dev libzstd-dev                                  # Drawing
    libfreetype-dev libharfbuzz-dev libfribidi-dev                                               # Texts
    libbox2d-dev libopenal-dev libvorbis-dev libyaml-dev libsqlite3-dev libcurl4-openssl-dev     # Physics, sound ...
    libssl-dev
    libavformat-dev libavcodec-dev libswscale-dev libswresample-dev                              # Video
    libimgui-dev                                                                                 # Developer panel
    librsvg2-bin                                                                                 # Pictures of drawings
    fonts-cherrybomb fonts-league-spartan fonts-dejavu-core fonts-noto-core
    libgtest-dev libbenchmark-dev libgl1-mesa-dri libegl1                                        # Tests
    "$@"
)
command -v dpkg-query > /dev/null || exit 0  # Not Debian. cmake reports what is missing.
installed=$(dpkg-query -Wf '${db:Status-Status} ${Package}\n' "${packages[@]}" 2> /dev/null)
missing=()
for package in "${packages[@]}"; do
    grep -qx "installed $package" <<< "$installed" || missing+=("$package")
done
[ ${#missing[@]} -gt 0 ] || exit 0

echo "These packages are missing: ${missing[*]}"
run=
if [ "$(id -u)" != 0 ]; then
    command -v sudo > /dev/null || { echo "Run this as root first: '$(readlink -f "$0")' $*"; exit 1; }
    read -rp "Install them with sudo? [y/N] " answer
    [[ $answer = [yY]* ]] || exit 1
    run=sudo
fi
$run apt-get update -q && $run env DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends "${missing[@]}"
