#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A place on the screen where an emoji can appear during a battle, and whether the place is free.
struct EmojiPositionInfo {
    FIELDS(EmojiPositionInfo, void, emojiPositionObject, isFree)

    Ref<SceneObject> emojiPositionObject;
    bool isFree = true;  ///< The game never sets this to false.
};

}
