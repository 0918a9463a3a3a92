#pragma once

#include "battle/terrain/DecalRoot.h"

namespace GameFlow {

/// A mark on the ground that shows a random picture each time.
class DecalsRootRandomDecal : public DecalRoot {
    FIELDS(DecalsRootRandomDecal, DecalRoot, randomDacals)

public:
    std::vector<Ref<SceneObject>> randomDacals;  ///< The pictures. One of these objects is shown.

    void OnEnable() override;
};

}
