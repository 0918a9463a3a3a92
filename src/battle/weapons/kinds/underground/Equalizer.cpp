/*
 * Places a centred row of pipes on landing and keeps references to them in _emittedWeapons.
 * UpdateWeapon then counts the working time. Both the end of that time and a revived tank lead to
 * HideEqualizer, which hides the pipes and ends the projectile.
 */
#include "battle/weapons/kinds/underground/Equalizer.h"

#include "battle/Level.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(Equalizer)

void Equalizer::OnEnable() {
    Listen(Level::OnReanimateTank, &Equalizer::HideEqualizer);
}

void Equalizer::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    GenerateEqualizer(CalculateSpawnPositions());
    ClearEffects();
}

std::vector<Vec3> Equalizer::CalculateSpawnPositions() const {
    const Vec2 size = equalizerEmptyTemplate->equalizerSprite->GetNaturalSize();
    const float middle = (float(equalizerComponents.size()) - 1) / 2;
    std::vector<Vec3> positions;
    for (std::size_t i = 0; i < equalizerComponents.size(); ++i) {
        // Four pipes have their middle at 1.5. With a width of 50 and a gap of 10, they stand at
        // -90, -30, 30 and 90 from the projectile.
        const float x = GetPosition().x + (size.x + offsetBetweenElements) * (float(i) - middle);
        const Vec2 ground = TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(x);
        positions.push_back(Vec3::From(ground - Vec2{0, size.y / 2}, GetPosition().z));
    }
    return positions;
}

void Equalizer::GenerateEqualizer(const std::vector<Vec3>& positions) {
    for (std::size_t i = 0; i < positions.size(); ++i) {
        EqualizerEmpty& pipe = Emit(*equalizerEmptyTemplate, positions[i]);
        // The pipe's StartMovingAction reads this info, so Initialize has to come before it.
        pipe.Initialize(equalizerComponents[i]);
        _emittedWeapons.push_back(pipe);
    }
}

void Equalizer::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsDisablePhysic || IsNeedDestroy())
        return;
    _currentEqualizerWorkingTime += deltaTime;
    if (_currentEqualizerWorkingTime > equalizerWorkingTime)
        HideEqualizer();
}

void Equalizer::HideEqualizer() {
    // The exchange empties the list, so a second call finds no pipes to hide again.
    for (const Ref<EqualizerEmpty>& pipe : std::exchange(_emittedWeapons, {}))
        if (pipe)
            pipe->Hide();
    SetNeedDestroy();
}

}
