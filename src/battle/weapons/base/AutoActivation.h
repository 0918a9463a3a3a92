#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class WeaponGeneral;

/// A trigger that starts the action of a bot's projectile in flight, since bots can't tap.
class AutoActivation : public Component {
    FIELDS(AutoActivation, Component, activatePossibility)

public:
    /// The chance that AutoActivationEnabled returns true, in percent. Bots set this field to the
    /// defaultCleverness of their AISettings. Templates contain 0, because otherwise the trigger would work
    /// for the player's projectiles, too.
    float activatePossibility = 50;

    /// Called before the shot, and again when the action is due. The action starts only if both calls return
    /// true.
    virtual bool AutoActivationEnabled();

    /// Called before the shot. Chooses the moment or the place of the action. "enemy" is the position of the
    /// first tank in the enemy team, here and below.
    virtual void CalculateActivationTime(const WeaponGeneral&, const Vec3& /*enemy*/) {}

    /// Called in each physics step. Returns whether the action starts now.
    virtual bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) = 0;

    /// Seconds from the shot to the highest point of the flight.
    virtual float GetTimeForTrajectoryPeak(const WeaponGeneral& weapon) const;

protected:
    bool _isActivationEnabled = false;
};

/// A trigger for the moment when the projectile passes a random place near the enemy.
class HorizontalAutoActivation : public AutoActivation {
    FIELDS(HorizontalAutoActivation, AutoActivation, activationWidth)

public:
    float activationWidth = 400;  ///< The place is at most half of this from the enemy.

    void CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) override;
    bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) override;

private:
    float _startPositionX = 0;
    float _activationPositionX = 0;
};

/// A trigger for a moment after the highest point of the flight.
class PeakAutoActivation : public AutoActivation {
    FIELDS(PeakAutoActivation, AutoActivation, minTimeAfterPeak, maxTimeAfterPeak)

public:
    // Seconds after the highest point. The moment is chosen at random between these two.
    float minTimeAfterPeak = 0.3f;
    float maxTimeAfterPeak = 0.5f;

    void CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) override;
    bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) override;

private:
    float _activationTime = 0;
};

/// A trigger for the moment when the projectile is close to the enemy.
class RadialAutoActivation : public AutoActivation {
    FIELDS(RadialAutoActivation, AutoActivation, minRadius, maxRadius)

public:
    // How close the projectile has to be: a random distance between these two.
    float minRadius = 300;
    float maxRadius = 500;

    void CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) override;
    bool IsNeedActivate(const Vec3& position, const Vec3& enemy, float deltaTime) override;

private:
    float _activationRadius = 0;
};

}
