#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// How the pieces lie when they begin to fly. Burst is another word for Divide.
NAMED_ENUM(EmissionType, int, Divide = 0, DivideCircle = 1, Burst = 2, DivideLine = 3)

/// Splits a weapon into pieces: a fan, a ring or a line of other weapons. Angles are degrees
/// counter-clockwise from the right, and pieces count from 0.
class Emission : public Component {
    FIELDS(Emission, Component, emittedObjectsTemplates, emissionType, angle, spreadAngle, stepAngle,
           isEmissionOnRealAngle, isEmissionOnRandomAngle, isAlternateAngle, divideOnHorizontal,
           divideOnVertical, isResetToNewVelocityRatio, newVelocityRatio, velocityMultiple, velocityAddition,
           isNeedSymmetricVelocityChanging, spawnOffsetX, spawnOffsetY, circleLineLength, circleMinRadius,
           circleMaxRadius, isEmissionOnRealRadius, delayBeforeDivide, delayDivide, delayBeforeDestroyParent,
           mustRescaleParentToZero, mustDestroyParentAfterDivide, musntCameraFollow)

public:
    std::vector<WeaponSpawnObjects> emittedObjectsTemplates;
    EmissionType emissionType = EmissionType::Divide;

    // Where they fly: the middle of the fan and its width, or the angle between neighbours.
    float angle = 0;
    float spreadAngle = 0;
    float stepAngle = 0;
    bool isEmissionOnRealAngle = false;    ///< The middle is where the weapon flies.
    bool isEmissionOnRandomAngle = false;  ///< Each one anywhere in the fan.
    bool isAlternateAngle = false;         ///< To both sides in turn.
    bool divideOnHorizontal = false;       ///< All straight to the sides,
    bool divideOnVertical = false;         ///< or straight up and down.

    // How fast: like the weapon, or with a share of their own highest speed.
    bool isResetToNewVelocityRatio = false;
    float newVelocityRatio = 1;
    float velocityMultiple = 1;
    float velocityAddition = 0;                    ///< More for each piece than for the one before.
    bool isNeedSymmetricVelocityChanging = false;  ///< Counted from the middle one.

    // Where they begin.
    float spawnOffsetX = 0;  ///< Each so much farther to the right than the one before.
    float spawnOffsetY = 0;
    float circleLineLength = 0;
    float circleMinRadius = 0;
    float circleMaxRadius = 0;
    bool isEmissionOnRealRadius = false;  ///< Evenly from the smallest radius to the largest one.

    // When. The delays before the first and after the last are multiplied by 0.4.
    float delayBeforeDivide = 0;
    float delayDivide = 0;
    float delayBeforeDestroyParent = 0;
    bool mustRescaleParentToZero = true;       ///< The weapon itself can't be seen any more,
    bool mustDestroyParentAfterDivide = true;  ///< and is gone in the end.
    bool musntCameraFollow = false;

    /// The pieces of the weapon's level, one entry for each of them.
    std::vector<Template<WeaponGeneral>> EmittedObjects;
    int GetCount() const { return int(EmittedObjects.size()); }
    void AddEmittedObjectTemplate(const Template<WeaponGeneral>& weapon, int count);
    void AddDefaultEmittedObjectTemplate();  ///< Those of emittedObjectsTemplates instead.

    /// Splits the weapon on the same object.
    void Divide();

private:
    /// The fan as it is at the moment of the split.
    struct Fan {
        int count = 0;
        float center = 0;
        float spread = 0;
        float step = 0;
    };

    Task<> Split();
    void Emit(WeaponGeneral& weapon, const Fan& fan, int i) const;
    float CalculateAngle(WeaponGeneral& weapon, const Fan& fan, int i) const;
    float CalculateRadius(WeaponGeneral& weapon, const Fan& fan, int i) const;
    Vec2 CalculateOffset(WeaponGeneral& weapon, const Fan& fan, int i, float childAngle) const;
    float CalculateVelocity(const WeaponGeneral& weapon, const Fan& fan, int i) const;
};

}
