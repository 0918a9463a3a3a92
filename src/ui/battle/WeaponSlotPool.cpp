/*
 * Switches off each cached slot; the cache itself keeps them.
 */
#include "ui/battle/WeaponSlotPool.h"

namespace GameFlow {

COMPONENT(WeaponSlotPool)

void WeaponSlotPool::HideAll() const {
    for (const Ref<WeaponSlot>& slot : _cachedObjects)
        slot->GetOwner().SetActive(false);
}

}
