/*
 * Connects developer settings to the running game. While the component is enabled, it passes the
 * network setting to HTTPRequestManager, gives LevelManager a function that finds debug weapons,
 * and listens to explosions and level restarts. OnStart then changes the player's coins and
 * weapons in ProgressManager. OnDisable takes back the network setting and the function.
 */
#include "devtools/panel/DebugManager.h"

#include "battle/bots/AISettings.h"
#include "battle/Level.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "devtools/panel/DamageCircle.h"
#include "engine/device/Store.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "online/HTTPRequestManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteChestType.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/WeaponBar.h"

namespace GameFlow {

COMPONENT(DebugManager)

void DebugManager::OnCreate() {
    SingletonComponent::OnCreate();
    // The exchange clears the flag in the same step, so another OnCreate of this object wouldn't
    // delete the store again.
    if (std::exchange(startResetPrefs, false))
        Store::Get().DeleteAll();
}

void DebugManager::OnEnable() {
    HTTPRequestManager::playWithoutNetwork = playWithoutNetwork;
    Listen(Level::OnExplode, &DebugManager::DrawDamageCircle);
    Listen(
        LevelManager::OnRestartLevel,
        [this] {
            After(
                0, [this] { OfferWeapons(); });
        });
    // Returns a pointer to the member list, not a copy, and null if debug weapons are off. The
    // function captures this, so OnDisable must remove it.
    LevelManager::FindDebugWeapons = [this] {
        return isEnableDebugWeaponTypes ? &GetDebugWeaponInfos() : nullptr;
    };
}

void DebugManager::OnDisable() {
    HTTPRequestManager::playWithoutNetwork = false;
    LevelManager::FindDebugWeapons = {};
}

int DebugManager::GetStartCoinsCount() const {
    // A negative setting counts as 0: with startCoinsCount -5, the player starts with 0 coins.
    return useStartCoins ? std::max(startCoinsCount, 0) : ProgressManager::Instance().Coins.Get();
}

void DebugManager::OnStart() {
    if (useStartCoins)
        ProgressManager::Instance().Coins = GetStartCoinsCount();
    if (isNeedUnlockAllWeaponsOnLaunch)
        for (const GUIWeapon& weapon : ContentManager::Instance().allWeapons)
            ProgressManager::Instance().AddWeaponByType(weapon.type, false);
}

const std::vector<int>& DebugManager::GetDebugWeaponTypes() {
    // An empty list counts as not yet filled. A list from SetDebugWeaponTypes therefore takes the
    // place of debugWeaponTypes, but an empty one makes the next call copy debugWeaponTypes again.
    if (_debugWeaponTypesInt.empty())
        for (const WeaponType type : debugWeaponTypes)
            _debugWeaponTypesInt.push_back(int(type));
    return _debugWeaponTypesInt;
}

std::vector<AccountInfoWeapon>& DebugManager::GetDebugWeaponInfos() {
    if (_debugWeaponInfos.empty())
        for (const int type : GetDebugWeaponTypes()) {
            AccountInfoWeapon& weapon = _debugWeaponInfos.emplace_back();
            weapon.type = WeaponType(type);
            weapon.level = 1;
        }
    return _debugWeaponInfos;
}

void DebugManager::OfferWeapons() {
    const GameWindow* window = UiManager::Instance().IsWidgetCreated<GameWindow>();
    if (!isEnableDebugWeaponTypes || !window)
        return;
    window->GetWeaponBar().OfferOnly(LevelManager::Instance().GetWeaponTypes());
}

void DebugManager::DrawDamageCircle(const DamageInfo& explosion) {
    const Ref<TerrainBase>& ground = TerrainManager::Instance().currentTerrain;
    if (!isEnableVisualDamage || !damageCircleTemplate || !ground)
        return;
    const Ref<DamageCircle> circle =
        Instantiate(*damageCircleTemplate, ground->GetOwner(), explosion.position);
    circle->SetRadius(explosion.radius);
    // The circle may be gone before the delay ends, so the Ref is tested again.
    After(destroyDelay, [circle] {
        if (circle)
            circle->GetOwner().Destroy();
    });
}

}
