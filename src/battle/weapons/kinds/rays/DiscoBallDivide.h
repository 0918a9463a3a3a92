#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// An open disco ball. It hovers while its rays sweep over the ground, and rises when the last one has ended.
class DiscoBallDivide : public WeaponGeneral {
    FIELDS(DiscoBallDivide, WeaponGeneral, beforeDeathDelay, shell, propellerRoot, riseSpeed)

public:
    float beforeDeathDelay = 0.6f;  ///< Seconds for which the ball rises before it disappears.
    float riseSpeed = 20;           ///< Acceleration of the rising ball in metres per second squared.
    Ref<SceneObject> shell;         ///< Turns upside down when the ball rises.
    Ref<SceneObject> propellerRoot;

    void StartMovingAction() override;
    void DivideExplosionActivity() override;

    void OnEnable() override;

private:
    void DiscoBallEmpty_OnDeathOccurred();

    int _disabledChildsCount = 0;
};

}
