/*
 * Sets the order of decals once at the start, inactive ones included, by comparing their drawings
 * with a list. A decal without an entry keeps its order, and the last of several matching entries
 * wins.
 */
#include "unused/battle/DecalsMaterialRenderQueueChecker.h"

#include "battle/terrain/Decal.h"

namespace GameFlow {

COMPONENT(DecalsMaterialRenderQueueChecker)

void DecalsMaterialRenderQueueChecker::OnStart() {
    for (Decal* decal : GetOwner().FindAllInChildren<Decal>(Inactive::Include))
        for (const DecalMaterialInfo& info : decalsInfos)
            if (info.material == decal->drawing)
                decal->order = info.renderQueue;
}

}
