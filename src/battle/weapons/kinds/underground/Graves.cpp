/*
 * Lays the flower bed, then lets gnomes rise one after another and waits until each has reported
 * back. CreateWeapon records every gnome and subscribes to its event, which raises
 * _gravesCollisionEventsCount. Once the emission is over and the count matches the recorded
 * gnomes, they all get Death and the projectile ends.
 */
#include "battle/weapons/kinds/underground/Graves.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EffectHolder.h"
#include "battle/weapons/kinds/underground/GravesEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Graves)

void Graves::AirStrikeActivity() {
    IsDisablePhysic = true;
    CreateEffects();
    Run(EmissionRoutine());
}

int Graves::GetIndexOnWay(int distance) const {
    // A start to the right of the owner means that the owner's side is the left. Without an owner,
    // the row also begins on the left.
    const bool isSpreadingFromLeft =
        !tankOwner || GetStartPosition().x > tankOwner->GetTransform().GetWorldPosition().x;
    return GetRoutIndex() + (isSpreadingFromLeft ? distance : -distance);
}

Task<> Graves::EmissionRoutine() {
    Vanish();
    const int count = fallWeaponTemplate ? GetSpawnObjectsCount() : 0;
    for (int i = 0; i < count; ++i) {
        CreateWeapon(*fallWeaponTemplate, GetIndexOnWay(distanceBetweenGraves * (i - count / 2)), i + 1);
        co_await Wait(GetDelayDivide());
    }
    _areAllOnTerrain = true;
    // The gnomes may all have risen during the last wait, or none may exist. No further event
    // would come then, so the check is made here as well.
    GravesEmpty_OnGraveCollision();
}

// Creates the flower bed, which is as wide as the row of gnomes.
void Graves::CreateEffects() {
    const int width = GetSpawnObjectsCount() * distanceBetweenGraves;
    for (int i = 0; onTerrainEffect && i < width; i += distanceBetweenEffects) {
        // Five gnomes 7 points apart give a width of 35, so the parts lie at offsets -17 to 17 in
        // steps of 2. Near the ends of the ground, several parts can share one point.
        const int index = std::clamp(GetIndexOnWay(i - width / 2), 2, GetGround().GetSurfaceCount() - 2);
        EffectHolder& holder =
            Instantiate(*onTerrainEffect, *GetGround().effectsRoot, GetPositionForTerrainIndex(index));
        holder.PlayEffect();
        _effectsOnTerrain.push_back(holder);
    }
}

WeaponGeneral* Graves::CreateWeapon(const WeaponGeneral& weapon, int index, int number) {
    WeaponGeneral* child = GeyserStrike::CreateWeapon(weapon, index, number);
    if (auto* grave = dynamic_cast<GravesEmpty*>(child)) {
        grave->OnGraveCollision.Add(this, [this] {
            ++_gravesCollisionEventsCount;
            GravesEmpty_OnGraveCollision();
        });
        _gravesOnTerrain.push_back(*grave);
    }
    return child;
}

void Graves::GravesEmpty_OnGraveCollision() {
    // Early gnomes can finish before later ones exist, so matching counts alone are not enough.
    if (!_areAllOnTerrain || _gravesCollisionEventsCount < int(_gravesOnTerrain.size()))
        return;
    float delay = 0;
    for (const Ref<GravesEmpty>& grave : _gravesOnTerrain)
        if (grave) {
            grave->Death();
            // Death waits just as long, so the projectile does not end ahead of the last gnome's
            // explosion.
            delay = grave->beforeDestroyDelay;
        }
    Later(delay, [this] { SetNeedDestroy(); });
}

void Graves::BeforeDestroyActions() {
    GeyserStrike::BeforeDestroyActions();
    for (const Ref<EffectHolder>& holder : _effectsOnTerrain)
        if (holder)
            holder->GetOwner().Destroy();
}

}
