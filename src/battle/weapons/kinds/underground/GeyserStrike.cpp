#include "battle/weapons/kinds/underground/GeyserStrike.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(GeyserStrike)

void GeyserStrike::WeaponLevelActivity() {
    Mark::WeaponLevelActivity();
    indexMultiplier = ForLevel(indexMultiplier, indexMultiplierSecondLevel, indexMultiplierFourthLevel);
}

// In steps from the mark.
float GeyserStrike::GetPlace(int i) const {
    const int half = fallItemCount / 2;
    const int pair = i / 2;
    const float side = i % 2 == 0 ? 1 : -1;
    switch (order) {
        case GroundOrder::FromLeft:
            return float(i - half);
        case GroundOrder::FromMiddle:
            return side * (float(pair) + 0.5f);
        case GroundOrder::FromOutside:
            return side * (float(half - pair) - 0.5f);
        case GroundOrder::AwayFromOwner:
            return IsLeftOfOwner() ? -float(i) : float(i);
    }
    return 0;
}

void GeyserStrike::AirStrikeActivity() {
    if (ComeToRest())
        Run(Strike());
}

Task<> GeyserStrike::Strike() {
    co_await Wait(markActionDelay);
    Vanish();  // The ground below it may go.
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        PlaceItem(*fallWeaponTemplate, GetPlace(i), i + 1);
        if (spawnChildWeaponDelay > 0)
            co_await Wait(spawnChildWeaponDelay);
    }
    if (bigStoneTemplate) {
        co_await Wait(lastStoneFallDelay);
        PlaceItem(*bigStoneTemplate, 0, fallItemCount + 1);
    }
    co_await Wait(markDestroyDelay - markActionDelay);
    SetNeedDestroy();
}

// Beyond the ends of the ground there is nothing.
void GeyserStrike::PlaceItem(const WeaponGeneral& item, float place, int number) {
    const TerrainBase& ground = GetGround();
    const float x = GetPosition().x + place * float(indexMultiplier) * ground.GetSpacing();
    if (x <= ground.leftBorder || x >= ground.rightBorder)
        return;
    WeaponGeneral& child = Emit(item, GetSurfacePosition(x) + Vec3{0, spawnOffsetY, 0}, number);
    child.SetStartMoveParametrs(velocityAngleForEmitedObject, 0, 0, velocityRatioForEmitedObject);
}

}
