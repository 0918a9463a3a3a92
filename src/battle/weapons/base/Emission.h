#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// Where the pieces start: at one point (Divide and Burst), on a ring or on a line.
NAMED_ENUM(EmissionType, int, Divide = 0, DivideCircle = 1, Burst = 2, DivideLine = 3)

/// How a projectile splits into pieces. Angles are in degrees, counter-clockwise from the right.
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

    // The directions in which the pieces fly.
    float angle = 0;        ///< The middle direction.
    float spreadAngle = 0;  ///< Angle between the first and the last piece.
    float stepAngle = 0;    ///< Angle between neighbouring pieces. Replaces spreadAngle if it isn't 0.
    bool isEmissionOnRealAngle = false;    ///< If true, the projectile's direction replaces "angle".
    bool isEmissionOnRandomAngle = false;  ///< If true, directions within spreadAngle are random.
    /// If true, the pieces fly alternately to one side and the other of the middle direction. Works only for
    /// an even number of pieces.
    bool isAlternateAngle = false;

    // If true, each piece flies exactly along this axis, to the side that is nearer.
    bool divideOnHorizontal = false;
    bool divideOnVertical = false;

    /// If true, newVelocityRatio says how fast the pieces are. Otherwise they are as fast as the projectile,
    /// changed by velocityMultiple and velocityAddition.
    bool isResetToNewVelocityRatio = false;
    float newVelocityRatio = 1;  ///< Speed of a piece as a share of its own highest speed.
    float velocityMultiple = 1;
    float velocityAddition = 0;  ///< Each piece is faster than the one before by this many units a second.
    /// If true, the middle piece has the normal speed, earlier pieces are faster, and later ones slower.
    bool isNeedSymmetricVelocityChanging = false;

    // Start positions of the pieces, relative to the projectile.
    float spawnOffsetX = 0;  ///< Distance between neighbouring pieces.
    float spawnOffsetY = 0;
    float circleLineLength = 0;  ///< For DivideLine: the length of the line.

    // For DivideCircle: the pieces start between these distances from the projectile, and without speed.
    float circleMinRadius = 0;
    float circleMaxRadius = 0;
    /// If true, each piece starts farther away than the one before. Otherwise the distance is random.
    bool isEmissionOnRealRadius = false;

    // Seconds. delayBeforeDivide and delayBeforeDestroyParent are multiplied by 0.4.
    float delayBeforeDivide = 0;
    float delayDivide = 0;  ///< Time between two pieces.
    float delayBeforeDestroyParent = 0;
    bool mustRescaleParentToZero = true;       ///< If true, the projectile is hidden when it splits.
    bool mustDestroyParentAfterDivide = true;  ///< If true, the projectile ends after the last piece.
    bool musntCameraFollow = false;            ///< If false, the camera follows one of the middle pieces.

    /// The templates of all pieces at the weapon's level.
    std::vector<Template<WeaponGeneral>> EmittedObjects;
    int GetCount() const { return int(EmittedObjects.size()); }
    void AddEmittedObjectTemplate(const Template<WeaponGeneral>& weapon, int count);
    /// Fills EmittedObjects from emittedObjectsTemplates, whatever the weapon's level is.
    void AddDefaultEmittedObjectTemplate();

    void Divide();  ///< Splits the projectile.

private:
    /// The directions of the pieces.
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
