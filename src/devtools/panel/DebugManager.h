#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class DamageCircle;
class DamageInfo;

/// Switches for developers who try something again and again: content/developer/DebugManager.yaml.
class DebugManager : public SingletonComponent<DebugManager> {
    FIELDS(DebugManager, SingletonComponent<DebugManager>, startResetPrefs, playWithoutNetwork, useStartCoins,
           startCoinsCount, isNeedUnlockAllWeaponsOnLaunch, isEnableDebugWeaponTypes, debugWeaponTypes,
           isEnableVisualDamage, damageCircleTemplate, destroyDelay)

public:
    bool startResetPrefs = false;     ///< Each start is that of a new player.
    bool playWithoutNetwork = false;  ///< Nobody else is asked for anything.
    bool useStartCoins = false;
    int startCoinsCount = 0;
    bool isNeedUnlockAllWeaponsOnLaunch = false;  ///< With all tanks, since each brings its own.

    // What the player's tank has in each match.
    bool isEnableDebugWeaponTypes = false;
    std::vector<WeaponType> debugWeaponTypes;

    // Shows how far each blast reaches.
    bool isEnableVisualDamage = false;
    Template<DamageCircle> damageCircleTemplate;
    float destroyDelay = 5;  ///< Seconds.

    /// Those the player begins with, or has.
    int GetStartCoinsCount() const;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void OnGameLoaded() const;
    void GiveWeapons() const;
    void DrawDamageCircle(const DamageInfo& explosion);
};

}
