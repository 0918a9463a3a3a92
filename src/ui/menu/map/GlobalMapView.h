#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class ScrollView;
}

namespace GameFlow {

class ChunkPool;
class ChunkView;
class LevelButtonPool;
class MapTank;
class PathViewPool;

/// Draws the story map that GlobalMapController wants to see: pieces of land side by side.
class GlobalMapView : public Component {
    FIELDS(GlobalMapView, Component, chunkPool, levelButtonPool, pathPool, scrollRect, mapTank)

public:
    Ref<ChunkPool> chunkPool;
    Ref<LevelButtonPool> levelButtonPool;
    Ref<PathViewPool> pathPool;
    Ref<ScrollView> scrollRect;
    Ref<MapTank> mapTank;

    /// Adds a piece with its levels on the right. If it was reached just now, its clouds roll off.
    void AddChunk(int chunkIndex, int currentLevel, bool withAnimation);

    /// Adds land without levels before the first piece.
    void AddLandBefore(int chunkIndex) { AddLand(chunkIndex, false); }

    /// Adds the land that comes next, under its clouds, and the one behind it, which shows only while the map
    /// is stretched.
    void ChangeFogOfWar(int nextChunkIndex);

    /// Scrolls so that a level stands in the middle, and puts the tank there.
    void ShowCurrentLevel(int levelNumber, bool moveTank);

    /// Puts the tank where it stood before it reached a level, and shows that level as still ahead.
    void ForceMoveTankToPreviousLevel(int levelNumber);

    /// Lets the tank drive to a level from the one before.
    Task<> OpenNextLevel(int levelNumber);

    /// So far from its left end the picture begins.
    void ForceChangeMapPosition(float offset);
    int GetChunksCount() const { return int(_chunks.size()); }
    void SetActiveScroll(bool active);

    /// Whether the map follows a finger beyond its ends and springs back, or stops there.
    void SetActiveElasticMovement(bool active);
    void Cleanup();

private:
    /// A level and the piece in which it stands.
    struct Place {
        ChunkView& chunk;
        int localIndex;
    };
    Place Find(int levelNumber) const;
    void AddLand(int chunkIndex, bool hasClouds);
    void PutTankTo(int levelNumber);
    void MakeRoomForTank(int levelNumber);

    std::vector<Ref<ChunkView>> _lands;   // From left to right.
    std::vector<Ref<ChunkView>> _chunks;  // Those with levels.
    int _firstChunkIndex = 0;
};

}
