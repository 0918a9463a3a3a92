#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A place where a face may appear in a battle.
struct EmojiPositionInfo {
    FIELDS(EmojiPositionInfo, void, emojiPositionObject, isFree)

    Ref<SceneObject> emojiPositionObject;
    bool isFree = true;
};

}
