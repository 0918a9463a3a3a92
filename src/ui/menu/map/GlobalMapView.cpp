/*
 * Lays pieces of land side by side, finds levels on them and moves the tank and the scroll
 * position. _lands holds all pieces in the order in which they were added, which must be their
 * order on the screen, and _chunks holds those of them that have levels. The pieces must be added
 * before a level is looked up.
 */
#include "ui/menu/map/GlobalMapView.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/ScrollView.h"
#include "progress/GlobalMapConfigurations.h"
#include "ui/menu/map/MapPools.h"
#include "ui/menu/map/MapTank.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GlobalMapView)

namespace {

// When the map is pulled beyond its ends, it moves by this share of the finger's way.
constexpr float Stretch = 0.3f;

}

void GlobalMapView::AddLand(int chunkIndex, bool hasClouds) {
    ChunkView& land = chunkPool->Get();
    land.GetOwner().SetParent(*chunkPool->parent);
    land.GetOwner().SetActive(true);
    land.ShowLand(chunkIndex);
    // A piece that keeps its clouds needs no call, because Cleanup has put them back.
    if (!hasClouds)
        land.HideClouds(false);
    _lands.emplace_back(land);
}

void GlobalMapView::ChangeFogOfWar(int nextChunkIndex) {
    AddLand(nextChunkIndex, true);
    AddLand(nextChunkIndex + 1, true);
}

void GlobalMapView::AddChunk(int chunkIndex, int currentLevel, bool withAnimation) {
    AddLand(chunkIndex, true);
    ChunkView& chunk = *_lands.back();
    // Find subtracts this index, so later chunks must follow one by one without gaps.
    if (_chunks.empty())
        _firstChunkIndex = chunkIndex;
    _chunks.emplace_back(chunk);
    chunk.Initialization(chunkIndex, currentLevel, *levelButtonPool, *pathPool);
    chunk.HideClouds(withAnimation);
}

// If the first chunk is 2 and the level lies in chunk 3, this takes _chunks[1]. A level outside
// the shown chunks makes at() throw.
GlobalMapView::Place GlobalMapView::Find(int levelNumber) const {
    const GlobalMapConfigurations& map = GlobalMapConfigurations::Instance();
    return {*_chunks.at(map.GetChunkByLevelIndex(levelNumber - 1) - _firstChunkIndex),
            map.GetLevelLocalIndex(levelNumber - 1)};
}

// Arranges the canvas first, since the pieces of the map were added just now and have no positions yet.
void GlobalMapView::ShowCurrentLevel(int levelNumber, bool moveTank) {
    GetOwner().GetInParents<Canvas>().GetOutermost().Arrange(Game::Get().screen);
    const auto [chunk, localIndex] = Find(levelNumber);
    const float width = chunk.GetRectTransform().GetSize().x;
    const auto land = std::ranges::find(_lands, Ref<ChunkView>(chunk));
    // Counts whole pieces to the left, all taken to be equally wide: with width 1000, a level at x
    // = 400 on the third land is at 2400.
    const float place = width * float(land - _lands.begin()) + chunk.GetCheckPoint(localIndex).x;
    // Half the visible width to the left puts the level in the middle: 2400 becomes 2000 if 800 is
    // visible.
    ForceChangeMapPosition(place - scrollRect->GetOwner().Get<Rectangle>().GetSize().x / 2);
    if (moveTank) {
        PutTankTo(levelNumber);
        MakeRoomForTank(levelNumber);
    }
}

void GlobalMapView::PutTankTo(int levelNumber) {
    const auto [chunk, localIndex] = Find(levelNumber);
    mapTank->Stand(*chunk.tankParent, chunk.GetCheckPoint(localIndex));
}

void GlobalMapView::ForceMoveTankToPreviousLevel(int levelNumber) {
    PutTankTo(levelNumber - 1);
    const auto [chunk, localIndex] = Find(levelNumber);
    // AddChunk has already coloured this road as travelled, since it leads to the current level.
    chunk.GetPathTo(localIndex)->ChangeColor(true);
}

Task<> GlobalMapView::OpenNextLevel(int levelNumber) {
    const auto [chunk, localIndex] = Find(levelNumber);
    PathView& path = *chunk.GetPathTo(localIndex);
    // The road's points are relative to the new piece, so the tank changes its parent before it
    // drives, even if the road begins on the piece before.
    mapTank->Stand(*chunk.tankParent, path.GetPoint(0));
    mapTank->road = path;
    const std::vector<Vec2> way(1, path.GetPoint(1));
    co_await mapTank->Move(way);
    MakeRoomForTank(levelNumber);
}

// Hides the opponent of the previous level if the tank would cover most of it.
void GlobalMapView::MakeRoomForTank(int levelNumber) {
    const auto [chunk, localIndex] = Find(levelNumber);
    const PathView* road = chunk.GetPathTo(localIndex);
    if (!road)
        return;
    const Vec2 climb = road->GetPoint(1) - road->GetPoint(0);
    // The previous level is less than 300 to the left, and the new one is at most slightly lower.
    // A climb of (200, 40) hides the opponent; (350, 0) and (200, -80) don't.
    if (climb.x < 300 && climb.y > -60) {
        const auto [before, beforeIndex] = Find(levelNumber - 1);
        before.HideOpponent(beforeIndex);
    }
}

void GlobalMapView::ForceChangeMapPosition(float offset) {
    scrollRect->SetScroll(offset);
}

void GlobalMapView::SetActiveScroll(bool active) {
    scrollRect->SetEnabled(active);
}

void GlobalMapView::SetActiveElasticMovement(bool active) {
    scrollRect->stretch = active ? Stretch : 0;
}

void GlobalMapView::Cleanup() {
    mapTank->GetOwner().SetActive(false);
    // The pieces in _chunks are also in _lands, so this reaches them all.
    for (const auto& land : _lands)
        land->Cleanup();
    _lands.clear();
    _chunks.clear();
}

}
