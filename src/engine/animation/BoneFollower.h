#pragma once

#include "engine/core/Component.h"

namespace engine {

/// Moves, turns and scales its scene object with a bone of the parent's skeleton, like smoke at a barrel.
class BoneFollower : public Component {
    FIELDS(BoneFollower, Component, bone)

public:
    std::string bone;

    void OnAfterFrame() override;
};

}
