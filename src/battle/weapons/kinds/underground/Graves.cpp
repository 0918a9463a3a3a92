#include "battle/weapons/kinds/underground/Graves.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EffectHolder.h"

namespace GameFlow {

COMPONENT(Graves)

void Graves::AirStrikeActivity() {
    const bool isFirst = !IsDisablePhysic;
    GeyserStrike::AirStrikeActivity();
    if (isFirst && onTerrainEffect)
        CreateEffects();
}

// A little wider than the row of what comes up.
void Graves::CreateEffects() {
    const float spacing = GetGround().GetSpacing();
    const float half = float(indexMultiplier * fallItemCount) / 2 * spacing;
    for (float x = -half; x <= half; x += float(distanceBetweenEffects) * spacing) {
        const Vec3 place = GetSurfacePosition(GetPosition().x + x);
        EffectHolder& holder = Instantiate(*onTerrainEffect, *GetGround().effectsRoot, place);
        holder.PlayEffect();
        _effectsOnTerrain.push_back(holder);
    }
}

void Graves::BeforeDestroyActions() {
    GeyserStrike::BeforeDestroyActions();
    for (const Ref<EffectHolder>& holder : _effectsOnTerrain)
        if (holder)
            holder->GetOwner().Destroy();
}

}
