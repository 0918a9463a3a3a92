#pragma once

#include "battle/AchivementInfo.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(WeaponType)
class CollisionInfo;

/// Detects special shots of the player in the current turn. The game doesn't use the results yet. Works while
/// the AchivementsManager exists.
class BattleMoments {
    FIELDS(BattleMoments, void, minDistanceForBullseye, weaponsForBullseye, minDistanceForImpressive,
           weaponsForImpressive, minDamageForTopGun, weaponsForTopGun)

public:
    /// The largest distance between a hit and the middle of the tank that counts as a bullseye.
    float minDistanceForBullseye = 100;
    std::vector<WeaponType> weaponsForBullseye;
    /// An "impressive" shot is one of the railgun that hits something at least this far from the player's
    /// tank.
    float minDistanceForImpressive = 100;
    std::vector<WeaponType> weaponsForImpressive;

    // A "top gun" is a shot that hurts several tanks and does at least this damage, counted from the second
    // tank on.
    int minDamageForTopGun = 20;
    std::vector<WeaponType> weaponsForTopGun;

    void Subscribe();
    void Unsubscribe();

    /// Whether the player has hurt an enemy in this match.
    bool WasFirstBlood() const { return _wasFirstBlood; }
    bool WasNapalmFire() const { return _turn.wasNapalmFire; }
    bool WasAreastrikeFire() const { return _turn.wasAreastrikeFire; }
    bool IsBullseye() const { return _turn.isBullseye; }
    bool IsImpressive() const { return _turn.isImpressive; }
    bool IsTopGun() const { return _turn.damage >= minDamageForTopGun; }
    const std::vector<Ref<Tank>>& GetPlayerDamagedTanks() const { return _turn.damagedTanks; }
    const std::vector<Ref<Tank>>& GetPlayerKillTanks() const { return _turn.killedTanks; }

private:
    struct Turn {
        std::vector<Ref<Tank>> damagedTanks;
        std::vector<Ref<Tank>> killedTanks;
        int damage = 0;
        bool wasNapalmFire = false;
        bool wasAreastrikeFire = false;
        bool isBullseye = false;
        bool isImpressive = false;
    };

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnApplyHit(const AchivementInfo& hit);
    void OnAnyCollision(const CollisionInfo& collision, SceneObject& projectile);
    void OnRailgunCollision(const std::vector<Vec3>& places, const std::vector<Ref<Tank>>& tanks);

    bool _wasFirstBlood = false;
    Turn _turn;
};

}
