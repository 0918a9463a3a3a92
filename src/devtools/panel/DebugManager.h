#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "online/AccountInfoWeapon.h"

namespace GameFlow {

DECLARE_ENUM(AIType)
DECLARE_ENUM(RouletteChestType)
class DamageCircle;
class DamageInfo;

/// Settings for developers, read from content/developer/DebugManager.yaml.
class DebugManager : public SingletonComponent<DebugManager> {
    FIELDS(DebugManager, SingletonComponent<DebugManager>, startResetPrefs, playWithoutNetwork, useStartCoins,
           startCoinsCount, isNeedUnlockAllWeaponsOnLaunch, isEnableDebugWeaponTypes, debugWeaponTypes,
           isEnableVisualDamage, damageCircleTemplate, destroyDelay, rouletteChestType, currentAIType,
           debugNickName, debugGamecenterId, debugEventsKey)

public:
    bool startResetPrefs = false;  ///< If true, each start is like that of a new player.
    /// If true, the game doesn't log in at the account service. The garage then has no boxes with rewards,
    /// because they belong to the player's online account.
    bool playWithoutNetwork = false;
    bool useStartCoins = false;
    int startCoinsCount = 0;
    /// If true, opens all weapons at the start. Weapons that are open already gain a level.
    bool isNeedUnlockAllWeaponsOnLaunch = false;

    // If isEnableDebugWeaponTypes is true, the weapon bar offers only debugWeaponTypes in each match.
    bool isEnableDebugWeaponTypes = false;
    std::vector<WeaponType> debugWeaponTypes;

    // If isEnableVisualDamage is true, a circle shows the range of each explosion.
    bool isEnableVisualDamage = true;
    Template<DamageCircle> damageCircleTemplate;
    float destroyDelay = 5;  ///< Seconds until the circle of an explosion disappears.

    // Never read. Developers can use these values in code that they try out.
    RouletteChestType rouletteChestType{};
    AIType currentAIType{};
    std::string debugNickName;
    std::string debugGamecenterId;
    std::string debugEventsKey;

    /// Returns startCoinsCount if useStartCoins is true, and otherwise the coins that the player has.
    int GetStartCoinsCount() const;

    // The weapons from debugWeaponTypes, all at level 1. The first call copies them; later changes of
    // debugWeaponTypes have no effect.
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
