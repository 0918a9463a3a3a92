#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Climbs until everybody is below it, and hovers there while its rays sweep the floor. When the last one is
/// gone it rises away.
class DiscoBallDivide : public WeaponGeneral {
    FIELDS(DiscoBallDivide, WeaponGeneral, hoverHeight, climbSeconds, beforeDeathDelay, propellerRoot,
           riseSpeed)

public:
    float hoverHeight = 800;        ///< Above the ground.
    float climbSeconds = 0.3f;      ///< If it opens below that.
    float beforeDeathDelay = 0.6f;  ///< For so many seconds one sees it leave,
    float riseSpeed = 20;           ///< faster and faster: metres a second, each second.
    Ref<SceneObject> propellerRoot;

    void StartMovingAction() override;
    void DivideExplosionActivity() override;

    void OnEnable() override;
    void OnDisable() override;

private:
    void DiscoBallEmpty_OnDeathOccurred();

    int _disabledChildsCount = 0;
};

}
