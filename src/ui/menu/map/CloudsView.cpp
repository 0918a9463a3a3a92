/*
 * Paints the cloud sprites of each size that the preset names; other sizes keep the colour they
 * had, even from an earlier land.
 */
#include "ui/menu/map/CloudsView.h"

namespace GameFlow {

COMPONENT(CloudsView)

void CloudsView::SetColorPreset(const CloudsColorPreset& preset) {
    for (const auto& [size, color] : preset)
        for (const CloudsRefs& refs : cloudsRefs)
            if (refs.size == size)
                for (const auto& group : refs.clouds)
                    for (Sprite* cloud : group->FindAllInChildren<Sprite>())
                        cloud->color = color;
}

}
