#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Hovers while its rays sweep the floor. When the last one is gone it rises away.
class DiscoBallDivide : public WeaponGeneral {
    FIELDS(DiscoBallDivide, WeaponGeneral, beforeDeathDelay, shell, propellerRoot, riseSpeed)

public:
    float beforeDeathDelay = 0.6f;  ///< For so many seconds one sees it leave,
    float riseSpeed = 20;           ///< faster and faster: metres a second, each second.
    Ref<SceneObject> shell;         ///< Turns over when it leaves.
    Ref<SceneObject> propellerRoot;

    void StartMovingAction() override;
    void DivideExplosionActivity() override;

    void OnEnable() override;

private:
    void DiscoBallEmpty_OnDeathOccurred();

    int _disabledChildsCount = 0;
};

}
