#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class Level;
class WeaponGeneral;

/// The shots of a match: fires the loaded weapons of a team, and moves the projectiles until none is left.
class MatchShot {
public:
    explicit MatchShot(Level& level) : _level(level) {}

    void SetActiveWeapons();
    void AIShoot(Tank& tank, float speed, float angle) const;

    /// Takes one shot off the rare weapon that the tank has fired. After its last shot the weapon leaves the
    /// weapon bar.
    void RemoveUsedWeapon(Tank& tank) const;

    void UpdateWeapon(float deltaTime);

    /// Returns whether no projectile is left. If so, also marks all tanks as not ready to fire.
    bool IsWeaponCanceled() const;

    /// Removes all projectiles.
    void Clear();

    void OnDownTap() const;

private:
    void FireFrom(Tank& tank);
    static void Remove(WeaponGeneral& weapon);
    void RebuildWeapons();
    void RemoveDone();
    void AddQueued();

    Level& _level;
};

}
