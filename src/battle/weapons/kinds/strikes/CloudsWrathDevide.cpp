/*
 * Sends out all pieces in one step, the middle one first and then left and right in turn. The
 * cloud itself stays until destroyDelay is over, and plays an effect as it goes.
 */
#include "battle/weapons/kinds/strikes/CloudsWrathDevide.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "foundation/audio/SoundManager.h"

#include <cstdlib>

namespace GameFlow {

COMPONENT(CloudsWrathDevide)

void CloudsWrathDevide::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    // Five entries make 2 pairs, at the places 0, -1, 1, -2 and 2 with the numbers 1 to 5.
    const int pairs = int(GetEmittedObjects().size()) / 2;
    int number = 0;
    if (!GetEmittedObjects().empty())
        EmitAt(0, ++number);
    for (int i = 1; i <= pairs; ++i) {
        EmitAt(-i, ++number);
        EmitAt(i, ++number);
    }
    Later(destroyDelay, [this] {
        SetNeedDestroy();
        SoundManager::Instance().PlayAudioWithKey("WeaponAdditionalSound_CLOUD_APPEAR", GetPosition());
    });
}

// The place is 0 in the middle of the row, and negative to the left.
void CloudsWrathDevide::EmitAt(int place, int number) {
    const Vec3 offset = {float(place) * distanceBetweenEmittedWeapons, 0, 0};
    // Both pieces of a pair come from the same entry, as -2 and 2 both use entry 2. Half the size
    // of a list that isn't empty is less than its size, so the index stays in range.
    WeaponGeneral& child =
        Emit(*GetEmittedObjects()[std::size_t(std::abs(place))], GetPosition() + offset, number);
    child.IsDisablePhysic = true;
    // The angle points away from the middle; the middle piece itself counts as right.
    child.SetStartMoveParametrs(place < 0 ? 180 : 0, 0, 0, 0);
}

void CloudsWrathDevide::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::AdditionalEffect);
}

}
