#include "battle/weapons/kinds/underground/CrystalShot.h"

#include "battle/weapons/kinds/underground/CrystalShotEmpty.h"

namespace GameFlow {

COMPONENT(CrystalShot)

void CrystalShot::CollisionActivity(const CollisionInfo& collision) {
    if (std::exchange(IsDisablePhysic, true))
        return;
    WeaponGeneral::CollisionActivity(collision);
    Vanish();
    Run(GenerateCrystalShot());
    Later(crystalShotLifeTime, [this] { Hide(); });
}

Task<> CrystalShot::GenerateCrystalShot() {
    const bool isFlipElementsNeeded = IsLeftOfOwner();
    float distance = startSpawningOffset;
    for (const Template<WeaponGeneral>& crystal : GetEmittedObjects()) {
        const auto& element = dynamic_cast<const CrystalShotEmpty&>(*crystal);
        const float x = GetPosition().x + (isFlipElementsNeeded ? -distance : distance);
        if (!HasGround(x))
            break;
        CrystalShotEmpty& child = Emit(element, GetSurfacePosition(x), int(_emittedWeapons.size()) + 1);
        if (isFlipElementsNeeded)
            child.Flip();
        _emittedWeapons.push_back(child);
        distance += element.crystalShotLength + offsetBetweenElements;
        co_await Wait(delayBetweenElements);
    }
}

void CrystalShot::Hide() {
    for (const Ref<CrystalShotEmpty>& crystal : _emittedWeapons)
        if (crystal)
            crystal->Hide();
    SetNeedDestroy();
}

}
