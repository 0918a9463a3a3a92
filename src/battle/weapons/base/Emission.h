#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// How pieces are arranged when they begin to fly: at one point, on a ring or on a line. Burst means the same
/// as Divide.
NAMED_ENUM(EmissionType, int, Divide = 0, DivideCircle = 1, Burst = 2, DivideLine = 3)

/// The way in which a projectile splits into pieces, which are projectiles themselves. Angles are in degrees,
/// counter-clockwise from the right.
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

    // Directions in which the pieces fly. They spread like a fan.
    float angle = 0;                       ///< Direction of the middle of the fan.
    float spreadAngle = 0;                 ///< Angle between the first and the last piece.
    float stepAngle = 0;                   ///< Angle between neighbours. Replaces spreadAngle if it isn't 0.
    bool isEmissionOnRealAngle = false;    ///< The fan points where the projectile flies, not to angle.
    bool isEmissionOnRandomAngle = false;  ///< Each piece flies in a random direction within the fan.
    bool isAlternateAngle = false;         ///< The pieces come out on both sides of the fan in turn.
    bool divideOnHorizontal = false;       ///< All pieces fly straight to the left or right.
    bool divideOnVertical = false;         ///< All pieces fly straight up or down.

    // Speed of the pieces.
    /// The pieces start with newVelocityRatio, not with the speed of the projectile.
    bool isResetToNewVelocityRatio = false;
    float newVelocityRatio = 1;  ///< Share of a piece's own highest speed.
    float velocityMultiple = 1;
    float velocityAddition = 0;  ///< Each piece is so much faster than the one before, in units a second.
    bool isNeedSymmetricVelocityChanging = false;  ///< Counts velocityAddition from the middle piece.

    // Start positions of the pieces, relative to the projectile.
    float spawnOffsetX = 0;  ///< Distance between neighbouring pieces.
    float spawnOffsetY = 0;
    float circleLineLength = 0;  ///< Length of the line on which the pieces start, for DivideLine.
    float circleMinRadius = 0;   ///< Smallest radius of the ring on which the pieces start, for DivideCircle.
    float circleMaxRadius = 0;
    bool isEmissionOnRealRadius = false;  ///< The radius grows from piece to piece and isn't random.

    // Times in seconds. delayBeforeDivide and delayBeforeDestroyParent are multiplied by 0.4.
    float delayBeforeDivide = 0;
    float delayDivide = 0;  ///< Between two pieces.
    float delayBeforeDestroyParent = 0;
    bool mustRescaleParentToZero = true;       ///< Hides the projectile when it splits.
    bool mustDestroyParentAfterDivide = true;  ///< Ends the projectile after the last piece.
    bool musntCameraFollow = false;

    /// The templates of all pieces at the weapon's present level.
    std::vector<Template<WeaponGeneral>> EmittedObjects;
    int GetCount() const { return int(EmittedObjects.size()); }
    void AddEmittedObjectTemplate(const Template<WeaponGeneral>& weapon, int count);
    /// Takes the pieces from emittedObjectsTemplates, whatever the level.
    void AddDefaultEmittedObjectTemplate();

    /// Splits the projectile of the same object.
    void Divide();

private:
    /// The directions of one split.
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
