/*
 * Shows the number of claimed missions as a path of points joined by tiles. OnEnable draws the
 * stored count without animation, while a later SetMissionsClaimCount can animate the newest point
 * and the tile before it.
 */
#include "ui/legacy/widgets/missions/DailyMap.h"

#include "battle/achievements/AchivementsManager.h"
#include "progress/RouletteManager.h"
#include "ui/legacy/widgets/ChestAnimation.h"
#include "ui/legacy/widgets/missions/MapPoint.h"
#include "ui/legacy/widgets/missions/MapTile.h"

namespace GameFlow {

COMPONENT(DailyMap)

void DailyMap::OnEnable() {
    AchivementsManager& missions = AchivementsManager::Instance();
    // A full path starts again: with 7 points, a count of 7 becomes 0. Without points there is
    // nothing to divide by.
    if (!points.empty())
        missions.DailyMissionsClaimCount = missions.DailyMissionsClaimCount % int(points.size());
    SetMissionsClaimCount(missions.DailyMissionsClaimCount, true);
}

void DailyMap::SetMissionsClaimCount(int count, bool init) {
    if (std::exchange(_showedClaimCount, count) == count)
        return;
    for (int i = 0; i < std::ssize(points); ++i)
        if (i == count - 1 && !init)
            ReachPoint(*points[i], count);
        else
            ShowPoint(*points[i], i < count);
    // Tile i leads from point i to point i + 1. With a new count of 3, tile 0 is full, tile 1
    // fills up and point 2 is reached.
    for (int i = 0; i < std::ssize(tiles); ++i)
        if (i == count - 2 && !init)
            tiles[i]->FillProgress(0.5f, 0.5f);
        else
            tiles[i]->SetProgress(i <= count - 2 ? 1 : 0);
}

void DailyMap::ShowPoint(MapPoint& point, bool isReached) {
    if (ChestAnimation* chest = point.GetChest())
        chest->GetOwner().SetActive(false);
    for (Tweener* tween : point.GetOwner().FindAllInChildren<Tweener>())
        isReached ? tween->SetEndStateImmediately() : tween->SetBeginStateImmediately();
}

void DailyMap::ReachPoint(MapPoint& point, int count) {
    for (Tweener* tween : point.GetOwner().FindAllInChildren<Tweener>())
        tween->Restart(count == 1 ? 0 : 0.75f);
    if (!point.GetChest())
        return;
    // The chest is added to the stock now, so the player has it even if the map is gone before the
    // animation starts.
    RouletteManager::AddToStock(point.GetChest()->rouletteType);
    After(1, [chest = Ref(*point.GetChest())] {
        if (!chest)
            return;
        chest->GetOwner().SetActive(true);
        chest->PlayChestAnimation();
    });
}

}
