#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class Level;
class WeaponGeneral;

/// Fires what a team has loaded, and moves all that flies until nothing is left.
class MatchShot {
public:
    explicit MatchShot(Level& level) : _level(level) {}

    void SetActiveWeapons();
    void AIShoot(Tank& tank, float speed, float angle) const;

    /// Takes one shot off the weapon that a tank has fired. The last one takes it out of the bar.
    void RemoveUsedWeapon(Tank& tank) const;

    void UpdateWeapon(float deltaTime);

    /// Whether nothing flies any more. If so, it also ends the readiness of all tanks to fire.
    bool IsWeaponCanceled() const;

    /// Takes away all that flies.
    void Clear();

    void OnDownTap() const;

private:
    void FireFrom(Tank& tank);
    void RebuildWeapons();
    void RemoveDone();
    void AddQueued();

    Level& _level;
};

}
