#include "battle/weapons/kinds/underground/AugerStrike.h"

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

COMPONENT(AugerStrike)

namespace {

constexpr float DelayScale = 0.4f;

}

void AugerStrike::AirStrikeActivity() {
    if (!ComeToRest())
        return;
    Run(Strike());
    Later(markDestroyDelay, [this] { SetNeedDestroy(); });
}

Task<> AugerStrike::Strike() {
    co_await Wait(markActionDelay * DelayScale);
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        const int index = GetRoutIndex(i, fallItemCount, indexMultiplier);
        if (WeaponGeneral* auger = CreateWeapon(*fallWeaponTemplate, index, i + 1))
            auger->SetPosition(
                {auger->GetPosition().x, GetGround().GetTransform().GetWorldPosition().y, GetPosition().z});
        co_await Wait(spawnChildWeaponDelay * DelayScale);
    }
}

}
