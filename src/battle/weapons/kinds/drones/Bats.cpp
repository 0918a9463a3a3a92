#include "battle/weapons/kinds/drones/Bats.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(Bats)

void Bats::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    Vanish();
    CreateBats();
    PlayAudio(WeaponSoundType::AdditionalSound);
    Later(batsFlyToObjectDuration, [this] { StartDamage(); });
}

// From both sides in turn, the farthest ones first. If there is one left it comes from above.
void Bats::CreateBats() {
    const int count = AtLevel(levelSettings).numberOfBats;
    for (int i = count / 2; i > 0; --i) {
        CreateBatsPack(-float(i));
        CreateBatsPack(float(i));
    }
    if (count % 2 != 0)
        CreateBatsPack(0);
}

void Bats::CreateBatsPack(float place) {
    const Vec3 way = {place * batsSpawnOffset.x, batsSpawnOffset.y, 0};
    SceneObject* bats = PlayEffect(flyingBatsEffectType, GetPosition() + way);
    if (!bats)
        return;
    Tween(*bats).Position(bats->transform.GetPosition() - way, Duration(batsFlyToObjectDuration));
    _bats.push_back(*bats);
}

void Bats::StartDamage() {
    bool isAnybodyNear = false;
    for (const Ref<Tank>& tank : GetLevel().tanks)
        if (tank && tank->IsAlive() &&
            (tank->GetCenterPoint() - GetPosition()).GetFlat().GetLength() < batsHitRadius) {
            isAnybodyNear = true;
            Run(HitTanks(tank, batsFlyAwayDelay, AtLevel(levelSettings).hitDelta));
        }
    Later(isAnybodyNear ? batsFlyAwayDelay + AtLevel(levelSettings).hitDelta : 0, [this] { BatsFlyAway(); });
}

void Bats::BatsFlyAway() {
    for (const Ref<SceneObject>& bats : _bats)
        if (bats)
            WeaponEffect::MoveEffectAndDestroy(*bats);
    PlayEffect(finalBatsEffectType);
    SetNeedDestroy();
}

}
