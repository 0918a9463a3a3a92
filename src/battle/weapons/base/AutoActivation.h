#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class WeaponGeneral;

/// Sets off a weapon in flight, as a player does with a tap. It is what bots have for fingers, so it works
/// only sometimes: with the chance twice in a row.
class AutoActivation : public Component {
    FIELDS(AutoActivation, Component, activatePossibility)

public:
    float activatePossibility = 50;  ///< Percent.

    /// Draws whether it works.
    virtual bool AutoActivationEnabled();

    /// The weapon is fired at an enemy.
    virtual void CalculateActivationTime(const WeaponGeneral&, const Vec3& /*enemy*/) {}

    /// Whether the moment has come.
    virtual bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) = 0;

    /// Seconds to the top of its arc.
    virtual float GetTimeForTrajectoryPeak(const WeaponGeneral& weapon) const;

protected:
    bool _isActivationEnabled = false;
};

/// When it flies over a place near the enemy.
class HorizontalAutoActivation : public AutoActivation {
    FIELDS(HorizontalAutoActivation, AutoActivation, activationWidth)

public:
    float activationWidth = 400;

    void CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) override;
    bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) override;

private:
    float _startPositionX = 0;
    float _activationPositionX = 0;
};

/// A moment after the top of its arc.
class PeakAutoActivation : public AutoActivation {
    FIELDS(PeakAutoActivation, AutoActivation, minTimeAfterPeak, maxTimeAfterPeak)

public:
    float minTimeAfterPeak = 0.3f;
    float maxTimeAfterPeak = 0.5f;

    void CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) override;
    bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) override;

private:
    float _activationTime = 0;
};

/// When it is close to the enemy.
class RadialAutoActivation : public AutoActivation {
    FIELDS(RadialAutoActivation, AutoActivation, minRadius, maxRadius)

public:
    float minRadius = 300;
    float maxRadius = 500;

    void CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) override;
    bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) override;

private:
    float _activationRadius = 0;
};

}
