#pragma once

#include "foundation/AssetSingleton.h"

namespace GameFlow {

/// The screen for which old positions were written, in layout pixels. SizeHelper swaps the sides if the
/// device is held the other way.
struct SizeHelperSettings : AssetSingleton<SizeHelperSettings> {
    FIELDS(SizeHelperSettings, void, baseHeight, baseWidth)

    int baseHeight = 1136;
    int baseWidth = 640;
};

}
