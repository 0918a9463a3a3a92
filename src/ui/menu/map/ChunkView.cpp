/*
 * Fills one piece of the map with a land, and with levels and roads borrowed from pools.
 * Initialization shows the land first, which stores the chunk index that the later steps read, and
 * then adds a marker and a road for each level. Both lists grow by appending and are read by
 * localIndex, so Cleanup must empty them before the piece is filled again.
 */
#include "ui/menu/map/ChunkView.h"

#include "engine/ui/Rectangle.h"
#include "progress/GlobalMapConfigurations.h"
#include "ui/menu/map/MapPools.h"

#include <ranges>

namespace GameFlow {

COMPONENT(ChunkView)

namespace {

const GlobalMapConfigurations& GetMap() {
    return GlobalMapConfigurations::Instance();
}

// Goes from index to type to data, so pieces of the same type share their picture and check
// points.
const ChunkRefs& GetRefs(int chunkIndex) {
    return GetMap().GetChunkRefsByType(GetMap().GetChunkTypeByIndex(chunkIndex));
}

BiomeType GetBiome(int chunkIndex) {
    return GetMap().GetBiomeByChunkType(GetMap().GetChunkTypeByIndex(chunkIndex));
}

}

void ChunkView::ShowLand(int chunkIndex) {
    _chunkIndex = chunkIndex;
    SetImage(GetRefs(chunkIndex).spriteReference);
    // The connector depends on this biome and the next one, so the configurations must also answer
    // for chunkIndex + 1.
    connector->SetDrawing(
        GetMap().GetConnectorRefs(GetBiome(chunkIndex), GetBiome(chunkIndex + 1)).spriteReference);
    cloudsView->SetColorPreset(GetMap().GetBiomeRefsByType(GetBiome(chunkIndex)).colorPreset);
}

void ChunkView::Initialization(int chunkIndex, int currentLevel, LevelButtonPool& buttonPool,
                               PathViewPool& pathPool) {
    ShowLand(chunkIndex);
    for (int i = 0; i < GetMap().MaxLevelsInChunk(); ++i) {
        CreateLevelMarker(i, buttonPool);
        ShowMarker(i, currentLevel);
        CreatePath(i, currentLevel, pathPool);
    }
}

int ChunkView::GetLevelNumber(int localIndex) const {
    // The configurations count levels from 0, the player from 1: if the piece begins at index 10,
    // localIndex 2 is level 13.
    return GetMap().GetChunkFirstLevelByIndex(_chunkIndex) + localIndex + 1;
}

Vec2 ChunkView::GetCheckPoint(int localIndex) const {
    return GetRefs(_chunkIndex).mapPartRefs.at(localIndex);
}

PathView* ChunkView::GetPathTo(int localIndex) const {
    return _paths.at(localIndex).Get();
}

void ChunkView::CreateLevelMarker(int localIndex, LevelButtonPool& pool) {
    LevelMarker& marker = pool.Get();
    // Each level becomes the first child, so that it is drawn behind the levels before it.
    marker.GetOwner().SetParent(*buttonsParent, 0);
    marker.GetOwner().Get<Rectangle>().SetOffset(GetCheckPoint(localIndex));
    marker.GetOwner().SetActive(true);
    _markers.emplace_back(marker);
}

void ChunkView::ShowMarker(int localIndex, int currentLevel) {
    LevelMarker& marker = *_markers.at(localIndex);
    const int number = GetLevelNumber(localIndex);
    const bool hasReward = GetMap().IsRewardLevel(number);
    using enum LevelMarkerState;
    using Additional = LevelMarkerAdditionalState;
    if (number < currentLevel)
        marker.Initialization(Completed, Additional::Completed, number);
    else if (number == currentLevel)
        marker.Initialization(Selected, hasReward ? Additional::SelectedReward : Additional::None, number);
    else
        marker.Initialization(Upcoming, hasReward ? Additional::Reward : Additional::None, number);
}

void ChunkView::HideOpponent(int localIndex) {
    _markers.at(localIndex)->HideOpponent();
}

void ChunkView::CreatePath(int localIndex, int currentLevel, PathViewPool& pool) {
    if (_chunkIndex == 0 && localIndex == 0) {
        // The very first level has no road. The null keeps the index in _paths equal to
        // localIndex.
        _paths.emplace_back(nullptr);
        return;
    }
    const float width = GetRectTransform().GetWantedSize().x;
    // The road to the first level of a piece begins at the last check point of the piece before,
    // moved one width to the left: with width 1000, x = 900 becomes -100.
    const Vec2 from = localIndex > 0 ? GetCheckPoint(localIndex - 1)
                                     : GetRefs(_chunkIndex - 1).mapPartRefs.back() - Vec2{width, 0};
    PathView& path = pool.Get();
    path.GetOwner().SetParent(*pathsParent);
    path.GetOwner().SetActive(true);
    // True only for roads beyond the next level: if that is 7, the roads to 6 and 7 get false and
    // the road to 8 gets true.
    path.Initialization(from, GetCheckPoint(localIndex), GetLevelNumber(localIndex) > currentLevel);
    _paths.emplace_back(path);
}

void ChunkView::Cleanup() {
    for (const auto& marker : _markers)
        marker->GetOwner().SetActive(false);
    for (const auto& path : _paths)
        if (path)
            path->GetOwner().SetActive(false);
    _markers.clear();
    _paths.clear();
    // Brings the clouds back for the next use of this piece, since ShowLand doesn't reset them.
    animation->PlayStartAnimationImmediately();
    GetOwner().SetActive(false);
}

void ChunkView::HideClouds(bool withAnimation) {
    if (withAnimation)
        animation->PlayAnimationAsync();
    else
        animation->PlayFinishAnimationImmediately();
}

}
