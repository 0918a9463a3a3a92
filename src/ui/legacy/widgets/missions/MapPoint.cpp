/*
 * Gives the point's chest, if there is one, its type and hides it until DailyMap opens it.
 */
#include "ui/legacy/widgets/missions/MapPoint.h"

#include "ui/legacy/widgets/ChestAnimation.h"

namespace GameFlow {

COMPONENT(MapPoint)

void MapPoint::OnEnable() {
    if (!chestAnimation)
        return;
    chestAnimation->SetChestType(chestType);
    chestAnimation->GetOwner().SetActive(false);
}

}
