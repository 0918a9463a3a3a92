#pragma once

#include "battle/terrain/DecalRoot.h"

namespace GameFlow {

/// A mark that a weapon has left on the ground. Shows one of several pictures at random.
class DecalsRootRandomDecal : public DecalRoot {
    FIELDS(DecalsRootRandomDecal, DecalRoot, randomDacals)

public:
    std::vector<Ref<SceneObject>> randomDacals;

    void OnEnable() override;
};

}
