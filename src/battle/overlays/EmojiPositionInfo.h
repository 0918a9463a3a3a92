#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A place where an emoji can appear in a battle.
struct EmojiPositionInfo {
    FIELDS(EmojiPositionInfo, void, emojiPositionObject, isFree)

    Ref<SceneObject> emojiPositionObject;
    bool isFree = true;
};

}
