#include "battle/weapons/kinds/underground/AcidVolcano.h"

#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(AcidVolcano)

Task<> AcidVolcano::Strike() {
    TerrainManager::Instance().IncreaseTerrain(GetPosition(), hillRadius);
    ShakeCamera(CameraShakeType::MediumShake);
    co_await Wait(0.4f);
    SetPosition(GetSurfacePosition(GetPosition().x) + Vec3{0, 60, 0});
    DivideExplosionActivity();
}

}
