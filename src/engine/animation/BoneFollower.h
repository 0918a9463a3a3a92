#pragma once

#include "engine/core/Component.h"

namespace engine {

/// Keeps its object on a bone of the skeleton that the parent shows: a word on a sign, smoke at a barrel.
class BoneFollower : public Component {
    FIELDS(BoneFollower, Component, bone)

public:
    std::string bone;

    void OnAfterFrame() override;
};

}
