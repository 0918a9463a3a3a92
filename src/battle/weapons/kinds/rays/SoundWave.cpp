#include "battle/weapons/kinds/rays/SoundWave.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(SoundWave)

// Nobody is left to rattle after it is gone.
void SoundWave::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    Later(
        flySeconds,
        [this] {
            IsDisablePhysic = true;
            Vanish();
        });
    Later(flySeconds + AtLevel(lifeTime), [this] { SetNeedDestroy(); });
}

void SoundWave::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsDisablePhysic)
        return;
    const Vec2 way = (GetPosition() - GetPreviousPosition()).GetFlat();
    for (const Ref<Tank>& tank : GetLevel().tanks) {
        const Vec2 offset = tank ? (tank->GetCenterPoint() - GetPosition()).GetFlat() : Vec2{};
        const bool isSwept = tank && tank != tankOwner && tank->IsAlive() && std::abs(offset.y) < height &&
                             std::abs(offset.x) < std::abs(way.x) + height / 2;
        if (isSwept && !std::ranges::count(_affectedTanks, tank)) {
            _affectedTanks.push_back(tank);
            Run(Rattle(tank));
        }
    }
}

Task<> SoundWave::Rattle(Ref<Tank> tank) {
    for (float time = 0; time < AtLevel(lifeTime) && tank; time += hitDelta) {
        PlayEffect(WeaponEffectType::OnExplosion, tank->GetCenterPoint());
        Hit(tank);
        co_await Wait(hitDelta);
    }
}

}
