/*
 * Keeps what lies on the battlefield and acts on tanks: patches such as acid, fire and ice, shield
 * barriers, and mines. AddWeapon writes a patch into a list for its type, indexed by surface
 * point, and each update compares the points around a tank with these lists to deal damage, heal,
 * slow the tank or switch signs on the screen. Shields then hide some of those signs, and mines
 * explode under tanks or when an explosion reaches them. Patches expire by round, and all patches
 * and shields go when a level restarts or a battle ends.
 */
#include "battle/EffectsOnTerrainManager.h"

#include "battle/BattleWindow.h"
#include "battle/Level.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankShieldBarrier.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/WeaponOnTerrainType.h"
#include "battle/weapons/base/Mine.h"
#include "foundation/CustomDebug.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <ranges>

namespace GameFlow {

COMPONENT(EffectsOnTerrainManager)

namespace {

// Patches never cover the first surface point, which has the index 1.
constexpr int FirstIndex = 2;

using Patch = EffectsOnTerrainManager::Patch;
using Patches = EffectsOnTerrainManager::Patches;

// Fire and ice share the IceAndFlame list, so weaponType tells them apart. A surface point without
// a patch holds null, which is neither.
bool IsFire(const Patch& patch) {
    return patch && patch->weaponType == WeaponType::FlameOnTerrain;
}

bool IsIce(const Patch& patch) {
    return patch && patch->weaponType == WeaponType::IceOnTerrain;
}

/// Returns the patches between two surface points, both included. Points beyond the ends of the list are left
/// out.
std::span<const Patch> GetPart(const Patches& patches, int from, int to) {
    // In a list of 100, from -3 to 4 gives the points 2, 3 and 4, and from 120 to 125 gives an
    // empty span. The list must have at least FirstIndex entries, because std::clamp needs a lower
    // bound that isn't above the upper one.
    const int begin = std::clamp(from, FirstIndex, int(patches.size()));
    const int end = std::clamp(to + 1, begin, int(patches.size()));
    return std::span(patches).subspan(std::size_t(begin), std::size_t(end - begin));
}

float GetDistance(const Vec3& first, const Vec3& second) {
    return (first - second).GetFlat().GetLength();
}

Level* GetLevel() {
    return LevelManager::Instance().GetLevel();
}

// The signs belong to the player's screen, so other tanks change nothing here. Without a battle
// window the call does nothing.
void SetSign(const Tank& tank, WeaponOnTerrainType type, bool isActive) {
    BattleWindow* window = BattleWindow::Find();
    if (window && tank.IsPlayerTank())
        window->SetActiveHudEffectWithType(type, isActive);
}

void SetRepairSign(const Tank& tank, bool isActive) {
    BattleWindow* window = BattleWindow::Find();
    if (window && tank.IsPlayerTank())
        window->SetActiveHudHillEffectWithType(WeaponOnTerrainType::RepairZone, isActive);
}

void Thaw(Tank& tank) {
    tank.UnFreeze(FreezeType::DecreaseSpeed);
    tank.UnFreeze(FreezeType::CantMove);
}

}

void EffectsOnTerrainManager::OnEnable() {
    Listen(Level::OnRoundChanged, &EffectsOnTerrainManager::Level_OnRoundChanged);
    Listen(Level::OnLevelStateChanged, &EffectsOnTerrainManager::Level_OnLevelStateChanged);
    Listen(Level::OnExplode, &EffectsOnTerrainManager::Level_OnExplode);
    Listen(GameManager::OnGameStateChanged, &EffectsOnTerrainManager::GameManager_OnGameStateChanged);
    Listen(LevelManager::OnRestartLevel, &EffectsOnTerrainManager::Clear);
}

// Returns the patches by type. Each list has one entry for each surface point.
EffectsOnTerrainManager::Elements& EffectsOnTerrainManager::GetElements() {
    const std::size_t size = TerrainManager::Instance().currentTerrain->startTerrainPoints.size() / 2;
    using enum WeaponOnTerrainType;
    // A list of the wrong length is replaced by one without patches. This creates the lists on
    // first use and also drops patches that were laid on a ground with another number of points.
    for (const WeaponOnTerrainType type : {Acid, Radiation, Smoke, RepairZone, IceAndFlame})
        if (Patches& patches = _elementsOnTerrain[type]; patches.size() != size)
            patches.assign(size, nullptr);
    return _elementsOnTerrain;
}

void EffectsOnTerrainManager::Clear() {
    _elementsOnTerrain.clear();
    tankShieldBarriers.clear();
}

void EffectsOnTerrainManager::AddWeapon(const Vec3& position, const WeaponOnTerrainInfo& info) {
    Elements& elements = GetElements();
    // Only the five types from GetElements have lists. Fire and ice therefore have to come as
    // IceAndFlame, with the weaponType saying which of them it is.
    if (!elements.contains(info.weaponOnTerrainType))
        return CustomDebug::LogError("Nothing of this kind can lie on the ground: " +
                                     std::string(NameOf(info.weaponOnTerrainType)));
    // All points that the patch covers share this one copy.
    const auto patch = std::make_shared<const WeaponOnTerrainInfo>(info);
    // If GetRoutIndex gives 10 and indexLength is 2, the center is 11 and the patch covers the
    // five points 9 to 13, cut off at both ends of the list.
    const int center = TerrainManager::Instance().currentTerrain->GetRoutIndex(position.x) + 1;
    for (auto& [type, patches] : elements) {
        const bool isOwn = type == info.weaponOnTerrainType;
        // The new patch wipes out patches of the types in weaponOnTerrainTypes where it lies.
        // Patches of other types stay, so several types can cover the same point.
        if (!isOwn && std::ranges::find(weaponOnTerrainTypes, type) == weaponOnTerrainTypes.end())
            continue;
        const int end = std::min(center + info.indexLength + 1, int(patches.size()));
        for (int i = std::max(center - info.indexLength, FirstIndex); i < end; ++i)
            patches[std::size_t(i)] = isOwn ? patch : nullptr;
    }
}

void EffectsOnTerrainManager::FreezeTank(Tank& tank, FreezeType type) {
    tank.Freeze(type);
}

void EffectsOnTerrainManager::UnFreezeTank(Tank& tank, FreezeType type) {
    tank.UnFreeze(type);
}

Vec3 EffectsOnTerrainManager::GetPositionForTerrainIndex(int index) {
    constexpr float Depth = 200;
    return Vec3::From(TerrainManager::Instance().currentTerrain->GetSurfacePoint(index), Depth);
}

// The shields come after the patches, because updating the patches can switch on a sign that
// ShowShield has to hide again for a covered player.
void EffectsOnTerrainManager::CustomUpdate(RoundActivationType activation) {
    UpdateWeaponsOnTerrain(activation);
    UpdateTankShieldBarriers();
    UpdateMines();
}

void EffectsOnTerrainManager::UpdateWeaponsOnTerrain(RoundActivationType activation) {
    const Elements& elements = GetElements();
    for (const Ref<Tank>& tank : GetLevel()->tanks) {
        // Reset for each update. ActivateHudEffects sets it again if the tank is still near a
        // harmful patch.
        tank->IsOnDamagedTerrainEffect = false;
        // Asks for each type whether the tank is alive, because the damage from one type may
        // destroy it before the next.
        for (const auto& [type, patches] : elements)
            if (tank->IsAlive())
                UpdateTank(*tank, type, patches, activation);
    }
    DestroyAnimals();
}

void EffectsOnTerrainManager::UpdateTank(Tank& tank, WeaponOnTerrainType type, const Patches& patches,
                                         RoundActivationType activation) const {
    const int place = tank.GetEngine().GetCurrentRoutIndex();
    const int first = place - routDistanceForCheck;
    const int last = place + routDistanceForCheck;
    const auto around = GetPart(patches, first, last);
    // Nothing of this type is near, so whatever it did to the tank or the screen is undone. This
    // runs again in every update that the tank spends away from such patches.
    if (std::ranges::none_of(around, [](const Patch& patch) { return bool(patch); }))
        return DeactivateHudEffect(tank, type);

    // With the tank at 20 and routDistanceForCheck 2, the points 18 to 22 decide whether the tank
    // has left the patches, but only 18 to 21 act on it.
    for (const Patch& patch : GetPart(patches, first, last - 1)) {
        // A patch does its work only in the update that matches its roundActivationType. In other
        // updates it just shows that the tank stands on it.
        if (patch && patch->roundActivationType != activation)
            ActivateHudEffects(tank, patch);
        else if (patch)
            ActivateActions(tank, patch);
        if (patch && type == WeaponOnTerrainType::RepairZone)
            break;  // Stops here, because a tank in several repair zones is healed only once.
    }
    // The early return above needs both ice and fire to be gone. A tank that moves from ice to
    // fire gets here, so each of the two is ended separately.
    if (type == WeaponOnTerrainType::IceAndFlame && std::ranges::none_of(around, IsIce))
        Thaw(tank);
    if (type == WeaponOnTerrainType::IceAndFlame && std::ranges::none_of(around, IsFire))
        SetSign(tank, WeaponOnTerrainType::Flame, false);
}

// Called once for each surface point that the patch covers under the tank, so a large patch does more damage.
void EffectsOnTerrainManager::ActivateActions(Tank& tank, const Patch& patch) const {
    Level& level = *GetLevel();
    switch (patch->weaponOnTerrainType) {
        case WeaponOnTerrainType::Smoke:
            return tank.SetInSmoke(true);
        case WeaponOnTerrainType::RepairZone:
            return level.RepairHealth(tank, patch->damageInfo);
        default:
            break;
    }
    // Ice slows the tank instead of damaging it. The check of IsFrozenDecreaseSpeed keeps it from
    // being frozen again for each further point of the patch.
    if (!IsIce(patch))
        level.ApplyHitBeforeTargeting(tank, patch->damageInfo, {.terrainWeaponInfo = patch});
    else if (!tank.IsFrozenDecreaseSpeed && !IsTankUnderShieldBarier(tank))
        tank.Freeze(FreezeType::DecreaseSpeed);
}

// Shows on the screen that the tank stands on a patch. Acid also begins to stick to the tank.
void EffectsOnTerrainManager::ActivateHudEffects(Tank& tank, const Patch& patch) const {
    const WeaponOnTerrainType type = IsFire(patch) ? WeaponOnTerrainType::Flame : patch->weaponOnTerrainType;
    if (type == WeaponOnTerrainType::RepairZone)
        return SetRepairSign(tank, true);
    if (type == WeaponOnTerrainType::Smoke || IsIce(patch))
        return;
    // The flag and the acid apply under a shield too. The shield only keeps the sign off the
    // screen.
    tank.IsOnDamagedTerrainEffect = true;
    if (type == WeaponOnTerrainType::Acid)
        tank.EnableEffectOnTank(patch);
    if (!IsTankUnderShieldBarier(tank))
        SetSign(tank, type, true);
}

void EffectsOnTerrainManager::DeactivateHudEffect(Tank& tank, WeaponOnTerrainType type) {
    switch (type) {
        case WeaponOnTerrainType::Smoke:
            return tank.SetInSmoke(false);
        case WeaponOnTerrainType::RepairZone:
            return SetRepairSign(tank, false);
        case WeaponOnTerrainType::Acid:
            if (tank.isUnderEffect)
                return;  // Some acid still sticks to the tank, so the effect on the screen stays.
            return SetSign(tank, type, false);
        case WeaponOnTerrainType::Radiation:
            SetSign(tank, type, false);
            break;
        // Of the types in GetElements, only IceAndFlame is left for this case.
        default:
            Thaw(tank);
            SetSign(tank, WeaponOnTerrainType::Flame, false);
            break;
    }
    // Reached after radiation, ice and fire. Acid that sticks to the tank needs no patch below it,
    // so its sign is switched on from here.
    if (tank.isUnderEffect)
        SetSign(tank, WeaponOnTerrainType::Acid, true);
}

// Removes the animals that stand on patches.
void EffectsOnTerrainManager::DestroyAnimals() const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // Goes through a copy, so that the loop stays valid if destroying an animal changes the list.
    for (const Ref<ObjectOnTerrain>& object :
         std::vector(ObjectsOnTerrainManager::Instance().objectsOnTerrainList)) {
        auto* animal = object ? object->As<AnimalObject>() : nullptr;
        const int index = animal ? ground.GetRoutIndex(animal->GetTransform().GetWorldPosition().x) : 0;
        // Looks at two neighbouring points: an animal with index 10 is removed if a patch of any
        // type covers point 9 or 10.
        const bool isInPatch = animal && std::ranges::any_of(_elementsOnTerrain, [&](const auto& element) {
                                   return std::ranges::any_of(GetPart(element.second, index - 1, index),
                                                              [](const Patch& patch) { return bool(patch); });
                               });
        if (isInPatch)
            animal->DestroyObject();
    }
}

// A tank's own barrier counts without a look at the distance. Otherwise the list is searched from
// its end, so where barriers overlap, the one added last is returned. Returns null if the tank
// isn't covered.
TankShieldBarrier* EffectsOnTerrainManager::IsTankUnderShieldBarier(const Tank& tank) const {
    if (tankShieldBarriers.empty())
        return nullptr;
    if (tank.tankShieldBarrier)
        return tank.tankShieldBarrier.Get();
    for (const Ref<TankShieldBarrier>& barrier : tankShieldBarriers | std::views::reverse)
        if (barrier && GetDistance(barrier->GetTransform().GetWorldPosition(), tank.GetCenterPoint()) <
                           barrier->ShieldBarrierRadius)
            return barrier.Get();
    return nullptr;
}

void EffectsOnTerrainManager::RemoveShieldBarrier(TankShieldBarrier& barrier) {
    // A barrier that is no longer in the list is left alone, so a second call for it does nothing.
    if (std::erase(tankShieldBarriers, Ref<TankShieldBarrier>(barrier)) == 0)
        return;
    barrier.GetOwner().Destroy();
    // Called directly, because UpdateTankShieldBarriers skips an empty list and the sign of the
    // last barrier would stay on the screen.
    ShowShield();
}

void EffectsOnTerrainManager::UpdateTankShieldBarriers() const {
    if (!tankShieldBarriers.empty())
        ShowShield();
}

void EffectsOnTerrainManager::ShowShield() const {
    BattleWindow* window = BattleWindow::Find();
    const Tank* player = GetLevel() ? GetLevel()->GetPlayerTank() : nullptr;
    if (!window || !player)
        return;
    const bool isCovered = IsTankUnderShieldBarier(*player);
    window->SetActiveHudUpperCornerEffect(UpperCornerEffectType::ShieldBarrier, isCovered);
    using enum WeaponOnTerrainType;
    // Signs are only switched off here. When the cover ends, the next update of the patches brings
    // back those that still apply.
    for (const WeaponOnTerrainType type : {Acid, Flame, Ice, Radiation})
        if (isCovered)
            window->SetActiveHudEffectWithType(type, false);
}

// A tank gets at most one OnMineSetOff in each update, however many mines it has set off.
void EffectsOnTerrainManager::UpdateMines() {
    for (const Ref<Tank>& tank : GetLevel()->tanks)
        if (tank->IsAlive() && !tank->IsPlaceToldByOthers &&
            SetOffMines(tank->GetTransform().GetWorldPosition()))
            tank->OnMineSetOff();
}

bool EffectsOnTerrainManager::SetOffMines(const Vec3& place) {
    return ExplodeMines([&](const Mine& mine) {
        return GetDistance(mine.GetTransform().GetWorldPosition(), place) < mine.radius;
    });
}

// Here the radius of the explosion counts, not that of the mine, so a mine can go off without a
// tank near it.
void EffectsOnTerrainManager::Level_OnExplode(const DamageInfo& explosion) {
    ExplodeMines([&](const Mine& mine) {
        return GetDistance(mine.GetTransform().GetWorldPosition(), explosion.position) < explosion.radius;
    });
}

// Explodes the mines for which isReached is true. Goes through a copy of the list, because a mine may set off
// others.
bool EffectsOnTerrainManager::ExplodeMines(const std::function<bool(const Mine&)>& isReached) {
    bool isAnyReached = false;
    for (const Ref<Mine>& mine : std::vector(minesOnTerrain))
        if (mine && !mine->IsExploded && isReached(*mine)) {
            // Marked before it explodes. If the explosion leads back here through
            // Level::OnExplode, this mine is skipped. Otherwise two mines in reach of each other
            // would set each other off without end.
            isAnyReached = mine->IsExploded = true;
            mine->ExplodeMine();
        }
    // Also drops mines that were destroyed in another way, whose Refs have become null.
    std::erase_if(minesOnTerrain, [](const Ref<Mine>& mine) { return !mine || mine->IsExploded; });
    return isAnyReached;
}

// Patches with InEndRound do their work here, when the match enters a targeting state. Patches
// with another activation only refresh their signs.
void EffectsOnTerrainManager::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (IsTargetingState(state))
        UpdateWeaponsOnTerrain(RoundActivationType::InEndRound);
}

void EffectsOnTerrainManager::Level_OnRoundChanged(int round) {
    for (auto& [type, patches] : _elementsOnTerrain)
        for (Patch& patch : patches)
            if (patch && round - patch->startRound >= patch->roundsCount)
                patch = nullptr;
}

void EffectsOnTerrainManager::GameManager_OnGameStateChanged(GameState previous, GameState state) {
    // Checks the state that was left, so the patches and shields go whichever state follows the
    // battle.
    if (previous == GameState::Game || previous == GameState::Versus)
        Clear();
    BattleWindow* window = BattleWindow::Find();
    if (window && (state == GameState::Menu || state == GameState::Result))
        window->SetActiveHudEffectWithType(WeaponOnTerrainType::None, false);
}
}
