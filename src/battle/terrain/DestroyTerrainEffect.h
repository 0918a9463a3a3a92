#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// What a blast has undercut comes down: dust, and stones that roll into the crater.
class DestroyTerrainEffect : public Component {
    FIELDS(DestroyTerrainEffect, Component, dustEffectTemplate, cellSize, cellScale)

public:
    Template<SceneObject> dustEffectTemplate;
    float cellSize = 40;  ///< A stone is cellScale times as large.
    float cellScale = 4;

    /// For each column that was cut its top and its new floor, from left to right, as seen from the ground.
    std::vector<Vec2> TouchedTerrainPoints;

    void OnStart() override;

private:
    Task<> PlayAction();
    SceneObject& RaiseDust(Vec2 top, Vec2 floor);
    void DropStones(float columns, float rows);
};

}
