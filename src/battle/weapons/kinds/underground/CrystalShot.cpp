/*
 * On impact, computes the places for a row of crystals and starts a task that makes them grow one
 * by one, while the weapon itself stays on without physics. UpdateWeapon then measures the
 * lifetime, hides the crystals and asks for the weapon's removal.
 */
#include "battle/weapons/kinds/underground/CrystalShot.h"

#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(CrystalShot)

void CrystalShot::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    // Has to be set before the places are computed, because they depend on it, as does the
    // mirroring of each crystal.
    _isFlipElementsNeeded = IsLeftOfOwner();
    Run(GenerateCrystalShot(CalculateSpawnPositions()));
    ClearEffects();
}

// No crystals grow beyond the ends of the ground.
std::vector<Vec3> CrystalShot::CalculateSpawnPositions() const {
    std::vector<Vec3> positions;
    for (const Template<CrystalShotEmpty>& crystal : crystalShotComponents) {
        const float place = float(positions.size());
        // With the default values, the first three crystals stand 100, 300 and 500 away from the
        // impact.
        const float distance =
            startSpawningOffset + (offsetBetweenElements + crystal->crystalShotLength) * place;
        const float x = GetPosition().x + (_isFlipElementsNeeded ? -distance : distance);
        // The row ends at the first place without ground, so there can be fewer positions than
        // components. Position i still belongs to component i.
        if (!HasGround(x))
            break;
        const Vec2 ground = TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(x);
        // z grows by 1 with each crystal, so no two of them share a depth.
        positions.push_back(Vec3::From(ground + Vec2{0, SPAWNING_Y_OFFSET}, GetPosition().z + place));
    }
    return positions;
}

// Takes the positions by value, because the task goes on after CollisionActivity has returned,
// when a reference to its temporary would dangle.
Task<> CrystalShot::GenerateCrystalShot(std::vector<Vec3> positions) {
    for (std::size_t i = 0; i < positions.size(); ++i) {
        CrystalShotEmpty& crystal = Emit(*crystalShotComponents[i], positions[i]);
        crystal.Initialize();
        // Turns the crystal to the slope: a normal at 90 degrees gives an angle of 0.
        crystal.SetWeaponAngle(crystal.GetCollideNormalAngle(CollideObjectType::All, GroundRayLength,
                                                             crystal.GetPointAboveTanks()) -
                               90);
        if (_isFlipElementsNeeded)
            crystal.Flip();
        _emittedWeapons.push_back(crystal);
        co_await Wait(delayBetweenElements);
    }
}

void CrystalShot::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    // The time counts only from the impact on, which switches physics off.
    if (!IsDisablePhysic || IsNeedDestroy())
        return;
    _currentCrystalShotWorkingTime += deltaTime;
    if (_currentCrystalShotWorkingTime <= crystalShotLifeTime)
        return;
    for (const Ref<CrystalShotEmpty>& crystal : _emittedWeapons)
        if (crystal)
            crystal->Hide();
    SetNeedDestroy();
}

}
