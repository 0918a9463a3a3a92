#pragma once

#include "ui/menu/map/animations/CompositeAnimation.h"
#include "ui/menu/map/CloudsView.h"
#include "ui/menu/map/LevelMarker.h"
#include "ui/menu/map/MapObject.h"
#include "ui/menu/map/PathView.h"

namespace GameFlow {

class LevelButtonPool;
class PathViewPool;

/// A piece of the story map: a land with its levels, the roads between them and the clouds above.
class ChunkView : public MapObject {
    FIELDS(ChunkView, MapObject, connector, buttonsParent, pathsParent, tankParent, cloudsView, animation)

public:
    Ref<Sprite> connector;  ///< Over the seam to the next piece.
    Ref<SceneObject> buttonsParent;
    Ref<SceneObject> pathsParent;
    Ref<SceneObject> tankParent;
    Ref<CloudsView> cloudsView;
    Ref<StateAnimations::Base::CompositeAnimation> animation;

    /// The land alone.
    void ShowLand(int chunkIndex);

    /// The land with its levels, as they look when the current one is to be played next.
    void Initialization(int chunkIndex, int currentLevel, LevelButtonPool& buttonPool,
                        PathViewPool& pathPool);
    void ShowMarker(int localIndex, int currentLevel);
    void HideOpponent(int localIndex);

    /// Gives back everything that was taken from the pools.
    void Cleanup();

    /// Lets the clouds roll off to both sides, or shows the land without them.
    void HideClouds(bool withAnimation);

    /// Where a level stands, from the lower left corner.
    Vec2 GetCheckPoint(int localIndex) const;

    /// The road to a level from the one before, which may stand in the piece before.
    PathView* GetPathTo(int localIndex) const;

private:
    void CreateLevelMarker(int localIndex, LevelButtonPool& pool);
    void CreatePath(int localIndex, int currentLevel, PathViewPool& pool);
    int GetLevelNumber(int localIndex) const;

    int _chunkIndex = 0;
    std::vector<Ref<LevelMarker>> _markers;
    std::vector<Ref<PathView>> _paths;
};

}
