#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SubwooferBorder;

/// A deep note that runs from one speaker to the other, through whoever stands there: again and again from
/// its front to its back.
class SubwooferEmpty : public WeaponGeneral {
    FIELDS(SubwooferEmpty, WeaponGeneral, speed, length, height, destroyOffset, damageTimeDelta)

public:
    float speed = 2600;
    float length = 260;         ///< From its front to its back.
    float height = 120;         ///< Above the ground.
    float destroyOffset = 200;  ///< It ends so far behind the other speaker.
    float damageTimeDelta = 0.15f;

    /// It starts at one of the speakers.
    void SetBorders(const Ref<SubwooferBorder>& left, const Ref<SubwooferBorder>& right, bool isMovingLeft);

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override;

private:
    std::vector<Ref<SubwooferBorder>> _subwooferBorders;
    bool _isMovingLeft = false;
    float _end = 0;
};

}
