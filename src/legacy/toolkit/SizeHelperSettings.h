#pragma once

#include "foundation/AssetSingleton.h"

namespace GameFlow {

/// The screen for which old positions were written, in layout pixels. SizeHelper lays its longer side along
/// that of the phone.
struct SizeHelperSettings : AssetSingleton<SizeHelperSettings> {
    FIELDS(SizeHelperSettings, void, baseHeight, baseWidth)

    int baseHeight = 1136;
    int baseWidth = 640;
};

}
