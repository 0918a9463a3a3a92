#pragma once

#include "foundation/AssetSingleton.h"

namespace GameFlow {

/// The screen size for which the older interface was designed, in layout pixels.
struct SizeHelperSettings : AssetSingleton<SizeHelperSettings> {
    FIELDS(SizeHelperSettings, void, baseHeight, baseWidth)

    int baseHeight = 1136;
    int baseWidth = 640;
};

}
