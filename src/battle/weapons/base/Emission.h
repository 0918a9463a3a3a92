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

    // These fields set the directions in which the pieces fly.
    float angle = 0;        ///< The middle one of the directions in which the pieces fly.
    float spreadAngle = 0;  ///< Angle between the directions of the first and the last piece.
    /// Angle between the directions of neighbouring pieces. Replaces spreadAngle if it isn't 0.
    float stepAngle = 0;
    /// If true, the pieces spread around the direction of the projectile. Otherwise they spread around the
    /// direction in the field "angle".
    bool isEmissionOnRealAngle = false;
    /// If true, each piece flies in a random direction within spreadAngle.
    bool isEmissionOnRandomAngle = false;
    /// If true, and if the number of pieces is even, the pieces fly alternately to one side and the other of
    /// the middle direction.
    bool isAlternateAngle = false;
    /// If true, each piece flies exactly to the left or to the right, whichever is nearer.
    bool divideOnHorizontal = false;
    /// If true, each piece flies straight up or straight down, whichever is nearer.
    bool divideOnVertical = false;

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
    /// For DivideCircle: the smallest distance from the projectile at which a piece starts.
    float circleMinRadius = 0;
    /// For DivideCircle: the largest distance from the projectile at which a piece starts.
    float circleMaxRadius = 0;
    /// For DivideCircle: if true, each piece starts farther from the projectile than the one before.
    /// Otherwise the distance is random.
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
    /// The directions in which the pieces of one split fly.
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
