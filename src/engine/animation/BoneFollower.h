#pragma once

#include "engine/core/Component.h"

namespace engine {

/// Moves, turns and scales its scene object together with a bone of the parent's skeleton. Examples: a word
/// on a sign, smoke at a barrel.
class BoneFollower : public Component {
    FIELDS(BoneFollower, Component, bone)

public:
    std::string bone;

    void OnAfterFrame() override;
};

}
