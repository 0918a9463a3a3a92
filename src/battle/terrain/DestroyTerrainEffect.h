#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The collapse of ground that an explosion has undercut: dust, and stones that roll into the crater.
class DestroyTerrainEffect : public Component {
    FIELDS(DestroyTerrainEffect, Component, dustEffectTemplate, cellSize, cellScale)

public:
    Template<SceneObject> dustEffectTemplate;
    float cellSize = 40;  ///< Stones are cellSize * cellScale units large.
    float cellScale = 4;

    /// Two points for each surface point that has collapsed: the old surface and the new one. The points go
    /// from left to right, and are relative to the ground.
    std::vector<Vec2> TouchedTerrainPoints;

    void OnStart() override;

private:
    Task<> PlayAction();
    SceneObject& RaiseDust(Vec2 top, Vec2 floor);
    void DropStones(float columns, float rows);
};

}
