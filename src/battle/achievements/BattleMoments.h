#pragma once

#include "battle/AchivementInfo.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(WeaponType)
class CollisionInfo;

/// Notes what was special about the player's shots in this turn. Nobody is praised for it yet.
class BattleMoments {
    FIELDS(BattleMoments, void, minDistanceForBullseye, weaponsForBullseye, minDistanceForImpressive,
           weaponsForImpressive, minDamageForTopGun, weaponsForTopGun)

public:
    float minDistanceForBullseye = 100;  ///< Not farther from the middle of a tank.
    std::vector<WeaponType> weaponsForBullseye;
    float minDistanceForImpressive = 100;  ///< A ray that goes at least so far.
    std::vector<WeaponType> weaponsForImpressive;

    // So much damage from the second tank on.
    int minDamageForTopGun = 20;
    std::vector<WeaponType> weaponsForTopGun;

    // From now on it looks, or no longer.
    void Subscribe();
    void Unsubscribe();

    bool WasFirstBlood() const { return _wasFirstBlood; }  ///< In this match.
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
