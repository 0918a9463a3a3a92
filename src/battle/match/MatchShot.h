#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class WeaponGeneral;

/// The shots of a match: fires the loaded weapons of a team, and moves the projectiles until none is left.
class MatchShot {
public:
    explicit MatchShot(const LevelTeams& teams) : _teams(teams) {}

    std::vector<Ref<WeaponGeneral>> weapons;  ///< A list of the projectiles that are flying.
    /// A list of new projectiles, which begin to fly in the following physics step.
    std::vector<Ref<WeaponGeneral>> weaponsAddQueue;

    void SetActiveWeapons(float windVelocity);
    void AIShoot(Tank& tank, float speed, float angle, float windVelocity) const;

    /// Takes one shot off the rare weapon that the tank has fired. After its last shot the weapon leaves the
    /// weapon bar.
    static void RemoveUsedWeapon(Tank& tank);

    void UpdateWeapon(float deltaTime);

    /// Returns whether no projectile is left. If so, also marks all tanks as not ready to fire.
    bool IsWeaponCanceled() const;

    /// Removes all projectiles.
    void Clear();

    void OnDownTap() const;

private:
    void FireFrom(Tank& tank, float windVelocity);
    static void Remove(WeaponGeneral& weapon);
    void RebuildWeapons();
    void RemoveDone();
    void AddQueued();

    const LevelTeams& _teams;
};

}
