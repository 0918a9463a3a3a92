#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// How the pieces of a projectile are arranged when they begin to fly: at one point (Divide and Burst), on a
/// ring or on a line.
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
    float angle = 0;        ///< Direction of the fan's middle.
    float spreadAngle = 0;  ///< Angle between the first and the last piece.
    float stepAngle = 0;    ///< Angle between neighbouring pieces. Replaces spreadAngle if it isn't 0.
    /// If true, the middle of the fan points in the projectile's direction. Otherwise it points in the
    /// direction of the field "angle".
    bool isEmissionOnRealAngle = false;
    /// If true, each piece flies in a random direction within the fan.
    bool isEmissionOnRandomAngle = false;
    bool isAlternateAngle = false;    ///< If true, pieces fly to both sides of the fan's middle in turn.
    bool divideOnHorizontal = false;  ///< If true, each direction is rounded to left or right.
    bool divideOnVertical = false;    ///< If true, each direction is rounded to up or down.

    /// If true, the pieces start with newVelocityRatio. Otherwise their speed depends on that of the
    /// projectile.
    bool isResetToNewVelocityRatio = false;
    float newVelocityRatio = 1;  ///< Speed of a piece as a share of its own highest speed.
    float velocityMultiple = 1;
    float velocityAddition = 0;  ///< Each piece is faster than the one before by this many units a second.
    /// If true, the middle piece has the normal speed, earlier pieces are faster, and later ones slower.
    bool isNeedSymmetricVelocityChanging = false;

    // Start positions of the pieces, relative to the projectile.
    float spawnOffsetX = 0;  ///< Distance between neighbouring pieces.
    float spawnOffsetY = 0;
    float circleLineLength = 0;  ///< Length of the line on which the pieces start, for DivideLine.
    float circleMinRadius = 0;   ///< Smallest radius of the ring on which the pieces start, for DivideCircle.
    float circleMaxRadius = 0;
    /// If true, the radius of the ring grows from piece to piece. Otherwise it is random for each piece.
    bool isEmissionOnRealRadius = false;

    // Times of the split in seconds. The code multiplies delayBeforeDivide and delayBeforeDestroyParent by
    // 0.4.
    float delayBeforeDivide = 0;
    float delayDivide = 0;  ///< Time between two pieces.
    float delayBeforeDestroyParent = 0;
    bool mustRescaleParentToZero = true;       ///< If true, the projectile is hidden when it splits.
    bool mustDestroyParentAfterDivide = true;  ///< If true, the projectile ends after the last piece.
    bool musntCameraFollow = false;

    /// The templates of all pieces at the weapon's current level.
    std::vector<Template<WeaponGeneral>> EmittedObjects;
    int GetCount() const { return int(EmittedObjects.size()); }
    void AddEmittedObjectTemplate(const Template<WeaponGeneral>& weapon, int count);
    /// Fills EmittedObjects from emittedObjectsTemplates, whatever the weapon's level is.
    void AddDefaultEmittedObjectTemplate();

    /// Splits the projectile to which this component belongs.
    void Divide();

private:
    /// The directions of the pieces in one split.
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
