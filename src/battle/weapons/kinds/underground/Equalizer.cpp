#include "battle/weapons/kinds/underground/Equalizer.h"

#include "battle/Level.h"

namespace GameFlow {

COMPONENT(Equalizer)

void Equalizer::OnEnable() {
    Level::OnReanimateTank.Add(this, &Equalizer::HideEqualizer);
}

void Equalizer::OnDisable() {
    Level::OnReanimateTank.Remove(this, &Equalizer::HideEqualizer);
}

void Equalizer::PhysicActivity() {
    if (std::exchange(IsDisablePhysic, true))
        return;
    GenerateEqualizer();
    Vanish();
    Later(equalizerWorkingTime, [this] { HideEqualizer(); });
}

void Equalizer::GenerateEqualizer() {
    const auto& pipes = GetEmittedObjects();
    const float middle = float(pipes.size() - 1) / 2;
    for (std::size_t i = 0; i < pipes.size(); ++i) {
        const float x = GetPosition().x + offsetBetweenElements * (float(i) - middle);
        WeaponGeneral& pipe = Emit(*pipes[i], GetSurfacePosition(x), int(i) + 1);
        if (auto* element = pipe.As<EqualizerEmpty>()) {
            element->Initialize(equalizerComponents[i % equalizerComponents.size()]);
            _emittedWeapons.push_back(*element);
        }
    }
}

void Equalizer::HideEqualizer() {
    for (const Ref<EqualizerEmpty>& pipe : std::exchange(_emittedWeapons, {}))
        if (pipe)
            pipe->Hide();
    SetNeedDestroy();
}

}
