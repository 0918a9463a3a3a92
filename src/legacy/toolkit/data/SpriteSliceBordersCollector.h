#pragma once

#include "foundation/AssetSingleton.h"
#include "legacy/toolkit/data/SerializableDictionary.h"

#include <string>

namespace GameFlow {

/// How much of a drawing each of its borders takes, as a share of the width or height.
struct SpriteSliceBorders {
    FIELDS(SpriteSliceBorders, void, borderTop, borderBottom, borderLeft, borderRight)

    float borderTop = 0.5f;
    float borderBottom = 0.5f;
    float borderLeft = 0.5f;
    float borderRight = 0.5f;
};

/// Borders of drawings whose files contain none. Never read, since all drawings of the game contain theirs.
struct SpriteSliceBordersCollector : AssetSingleton<SpriteSliceBordersCollector> {
    FIELDS(SpriteSliceBordersCollector, void, borders)

    SerializableDictionary<std::string, SpriteSliceBorders> borders;

    SpriteSliceBorders GetBordersForID(const std::string& spriteName) const {
        const SpriteSliceBorders* found = borders.TryGetValue(spriteName);
        return found ? *found : SpriteSliceBorders();
    }
};

}
