#include "battle/weapons/kinds/underground/Equalizer.h"

#include "battle/Level.h"
#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(Equalizer)

void Equalizer::OnEnable() {
    Level::OnReanimateTank.Add(this, &Equalizer::HideEqualizer);
}

void Equalizer::OnDisable() {
    Level::OnReanimateTank.Remove(this, &Equalizer::HideEqualizer);
}

void Equalizer::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    GenerateEqualizer(CalculateSpawnPositions());
    _isEqualizerComponentsWorking = true;
    ClearEffects();
}

std::vector<Vec3> Equalizer::CalculateSpawnPositions() const {
    const Vec2 size = equalizerEmptyTemplate->equalizerSprite->GetNaturalSize();
    const float middle = (float(equalizerComponents.size()) - 1) / 2;
    std::vector<Vec3> positions;
    for (std::size_t i = 0; i < equalizerComponents.size(); ++i) {
        const float x = GetPosition().x + (size.x + offsetBetweenElements) * (float(i) - middle);
        positions.push_back(GetSurfacePosition(x) - Vec3{0, size.y / 2, 0});
    }
    return positions;
}

void Equalizer::GenerateEqualizer(const std::vector<Vec3>& positions) {
    for (std::size_t i = 0; i < positions.size(); ++i) {
        EqualizerEmpty& pipe = Emit(*equalizerEmptyTemplate, positions[i], int(i) + 1);
        pipe.Initialize(equalizerComponents[i]);
        _emittedWeapons.push_back(pipe);
    }
}

void Equalizer::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!_isEqualizerComponentsWorking)
        return;
    _currentEqualizerWorkingTime += deltaTime;
    if (_currentEqualizerWorkingTime > equalizerWorkingTime)
        HideEqualizer();
}

void Equalizer::HideEqualizer() {
    for (const Ref<EqualizerEmpty>& pipe : std::exchange(_emittedWeapons, {}))
        if (pipe)
            pipe->Hide();
    _isEqualizerComponentsWorking = false;
    SetNeedDestroy();
}

}
