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

/// Shows the story map for GlobalMapController: pieces of land side by side.
class GlobalMapView : public Component {
    FIELDS(GlobalMapView, Component, chunkPool, levelButtonPool, pathPool, scrollRect, mapTank)

public:
    Ref<ChunkPool> chunkPool;
    Ref<LevelButtonPool> levelButtonPool;
    Ref<PathViewPool> pathPool;
    Ref<ScrollView> scrollRect;
    Ref<MapTank> mapTank;

    /// Adds a piece of land, with its levels, at the right end. With an animation its clouds roll off.
    void AddChunk(int chunkIndex, int currentLevel, bool withAnimation);

    /// Adds land without levels. Called before AddChunk, so that the land lies to the left of the levels.
    void AddLandBefore(int chunkIndex) { AddLand(chunkIndex, false); }

    /// Adds the next two pieces of land, which are under clouds. The second one is seen only while the player
    /// pulls the map beyond its end.
    void ChangeFogOfWar(int nextChunkIndex);

    /// Scrolls a level to the middle. If moveTank is true, also puts the tank there.
    void ShowCurrentLevel(int levelNumber, bool moveTank);

    /// Puts the tank at the level before this one, and shows the road between them as not travelled yet.
    void ForceMoveTankToPreviousLevel(int levelNumber);

    Task<> OpenNextLevel(int levelNumber);  ///< Lets the tank drive there from the previous level.

    /// The offset is the distance from the left end of the map to the left edge of the screen.
    void ForceChangeMapPosition(float offset);
    int GetChunksCount() const { return int(_chunks.size()); }
    void SetActiveScroll(bool active);

    /// Whether the player can pull the map beyond its ends, from where it springs back.
    void SetActiveElasticMovement(bool active);
    void Cleanup();

private:
    /// A level and the piece of the map in which it stands.
    struct Place {
        ChunkView& chunk;
        int localIndex;
    };
    Place Find(int levelNumber) const;
    void AddLand(int chunkIndex, bool hasClouds);
    void PutTankTo(int levelNumber);
    void MakeRoomForTank(int levelNumber);

    std::vector<Ref<ChunkView>> _lands;   // All pieces of land, from left to right.
    std::vector<Ref<ChunkView>> _chunks;  // The pieces of land that have levels.
    int _firstChunkIndex = 0;
};

}
