#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// One half of a heart: rises in a curve, and falls back to where both halves have parted. There they crash.
class LoveStoryEmpty : public WeaponGeneral {
    FIELDS(LoveStoryEmpty, WeaponGeneral, drawSeconds, fallSeconds, size, sizeDelta)

public:
    float drawSeconds = 0.8f;
    float fallSeconds = 0.25f;
    float size = 350;      ///< Half of the width of the heart,
    float sizeDelta = 80;  ///< and how much wider that of each next pair is.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override;

private:
    Vec2 GetPointOfHeart(float share) const;

    float _seconds = 0;
    float _side = 1;
};

}
