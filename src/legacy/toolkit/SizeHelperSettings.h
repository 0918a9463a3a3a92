#pragma once

#include "foundation/AssetSingleton.h"

namespace GameFlow {

/// The screen for which old positions were written, in layout pixels. It turns together with the phone.
struct SizeHelperSettings : AssetSingleton<SizeHelperSettings> {
    FIELDS(SizeHelperSettings, void, baseHeight, baseWidth)

    int baseHeight = 1136;
    int baseWidth = 640;
};

}
