#pragma once

#include "battle/terrain/DecalRoot.h"

namespace GameFlow {

/// A mark that looks different each time.
class DecalsRootRandomDecal : public DecalRoot {
    FIELDS(DecalsRootRandomDecal, DecalRoot, randomDacals)

public:
    std::vector<Ref<SceneObject>> randomDacals;  ///< One of these is shown.

    void OnEnable() override;
};

}
