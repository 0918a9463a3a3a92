#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "online/AccountInfoWeapon.h"

namespace GameFlow {

DECLARE_ENUM(AIType)
DECLARE_ENUM(RouletteChestType)
class DamageCircle;
class DamageInfo;

/// Switches for developers who try something again and again: content/developer/DebugManager.yaml.
class DebugManager : public SingletonComponent<DebugManager> {
    FIELDS(DebugManager, SingletonComponent<DebugManager>, startResetPrefs, playWithoutNetwork, useStartCoins,
           startCoinsCount, isNeedUnlockAllWeaponsOnLaunch, isEnableDebugWeaponTypes, debugWeaponTypes,
           isEnableVisualDamage, damageCircleTemplate, destroyDelay, rouletteChestType, currentAIType,
           debugNickName, debugGamecenterId, debugEventsKey)

public:
    bool startResetPrefs = false;     ///< Each start is that of a new player.
    bool playWithoutNetwork = false;  ///< No login at the account service, and none of its boxes.
    bool useStartCoins = false;
    int startCoinsCount = 0;
    bool isNeedUnlockAllWeaponsOnLaunch = false;  ///< Those that are open already gain a level.

    // What the weapon bar offers in each match.
    bool isEnableDebugWeaponTypes = false;
    std::vector<WeaponType> debugWeaponTypes;

    // Shows how far each blast reaches.
    bool isEnableVisualDamage = true;
    Template<DamageCircle> damageCircleTemplate;
    float destroyDelay = 5;  ///< Seconds.

    // For whoever tries something out: the game itself asks for none of them.
    RouletteChestType rouletteChestType{};
    AIType currentAIType{};
    std::string debugNickName;
    std::string debugGamecenterId;
    std::string debugEventsKey;

    /// Those the player begins with, or has.
    int GetStartCoinsCount() const;

    // The debug weapons, as numbers and at level 1, as they were when somebody asked first.
    const std::vector<int>& GetDebugWeaponTypes();
    void SetDebugWeaponTypes(std::vector<int> types) { _debugWeaponTypesInt = std::move(types); }
    std::vector<AccountInfoWeapon>& GetDebugWeaponInfos();
    void SetDebugWeaponInfos(std::vector<AccountInfoWeapon> weapons) {
        _debugWeaponInfos = std::move(weapons);
    }

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

private:
    void OfferWeapons();
    void DrawDamageCircle(const DamageInfo& explosion);

    std::vector<int> _debugWeaponTypesInt;
    std::vector<AccountInfoWeapon> _debugWeaponInfos;
};

}
