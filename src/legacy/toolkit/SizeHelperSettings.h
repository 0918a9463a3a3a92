#pragma once

#include "foundation/AssetSingleton.h"

namespace GameFlow {

/// The screen size for which the older interface was designed, in layout pixels. SizeHelper swaps width and
/// height if the device is held the other way.
struct SizeHelperSettings : AssetSingleton<SizeHelperSettings> {
    FIELDS(SizeHelperSettings, void, baseHeight, baseWidth)

    int baseHeight = 1136;
    int baseWidth = 640;
};

}
