/*
 * Multiplies an effect's transform, particle ranges and ribbon widths by the Retina multiplier
 * divided by the GUI scale. ResetScale applies the inverse, which undoes one Scale if neither
 * value has changed since: 2 / 0.5 = 4 is followed by 0.5 / 2 = 0.25.
 */
#include "ui/legacy/widgets/GUIEffectsScale.h"

#include "engine/render/ParticleEffect.h"
#include "engine/render/Ribbon.h"
#include "foundation/CustomDebug.h"
#include "foundation/Retina.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

COMPONENT(GUIEffectsScale)
COMPONENT(GUIEffectsScaleWithoutRootMultiply)

void GUIEffectsScale::OnCreate() {
    Scale(Retina::GetMultiplier() / GUIManager::GetGuiScale());
    if (GetOwner().name.find("FX_Arsenal_icon_select") != std::string::npos)
        CustomDebug::Log("scale");
}

void GUIEffectsScaleWithoutRootMultiply::OnCreate() {
    // The flags must be cleared first, because the base scales at once. Particles and ribbons
    // don't depend on them.
    isXScale = isYScale = isZScale = false;
    GUIEffectsScale::OnCreate();
}

void GUIEffectsScale::ResetScale() {
    Scale(GUIManager::GetGuiScale() / Retina::GetMultiplier());
}

void GUIEffectsScale::Scale(float multiplier) {
    const Vec3& scale = GetTransform().GetScale();
    GetTransform().SetScale({scale.x * (isXScale ? multiplier : 1), scale.y * (isYScale ? multiplier : 1),
                             scale.z * (isZScale ? multiplier : 1)});
    for (auto* effect : GetOwner().FindAllInChildren<ParticleEffect>(Inactive::Include)) {
        for (Range* range : {&effect->scales, &effect->speed})
            *range = {range->from * multiplier, range->to * multiplier};
        // Cancels the scale that the object passes on to its children: with a multiplier of 2, a
        // child at 10 moves to 5, and the doubled object puts it back at 10.
        if (!isChildrenPositionScale)
            effect->GetTransform().SetPosition(effect->GetTransform().GetPosition() * (1 / multiplier));
        // Only a running effect is restarted with its new ranges. Scaling must not start a stopped
        // one.
        if (effect->IsStopped())
            continue;
        effect->Stop();
        effect->Play();
    }
    for (auto* ribbon : GetOwner().FindAllInChildren<Ribbon>(Inactive::Include)) {
        ribbon->width *= multiplier;
        ribbon->endWidth *= multiplier;
    }
}

}
