#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets a plant or a rock sink with the ground below it, and stand upright.
class FallingObject : public Component {
    FIELDS(FallingObject, Component, checkingPositions, fallingSpeed, isOnAverageDistance)

public:
    std::vector<Ref<SceneObject>> checkingPositions;  ///< The points of it that stand on the ground.
    float fallingSpeed = 1500;
    bool isOnAverageDistance = false;  ///< Otherwise no point may hang in the air.

    void OnStep() override;

private:
    /// How far it hangs above the ground.
    float FindDistance() const;
};

}
