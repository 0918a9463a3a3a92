#pragma once

#include "ui/menu/map/animations/CompositeAnimation.h"
#include "ui/menu/map/CloudsView.h"
#include "ui/menu/map/LevelMarker.h"
#include "ui/menu/map/MapObject.h"
#include "ui/menu/map/PathView.h"

namespace GameFlow {

class LevelButtonPool;
class PathViewPool;

/// A piece of the story map: a land with its levels, the roads between them and the clouds above. The
/// localIndex of a level counts from 0 in each piece.
class ChunkView : public MapObject {
    FIELDS(ChunkView, MapObject, connector, buttonsParent, pathsParent, tankParent, cloudsView, animation)

public:
    Ref<Sprite> connector;  ///< A picture that covers the seam to the next piece.
    Ref<SceneObject> buttonsParent;
    Ref<SceneObject> pathsParent;
    Ref<SceneObject> tankParent;
    Ref<CloudsView> cloudsView;
    Ref<StateAnimations::Base::CompositeAnimation> animation;

    void ShowLand(int chunkIndex);  ///< Shows the land without its levels.

    /// Shows the land with its levels. currentLevel is the number of the level that the player plays next.
    void Initialization(int chunkIndex, int currentLevel, LevelButtonPool& buttonPool,
                        PathViewPool& pathPool);
    void HideOpponent(int localIndex);

    void Cleanup();  ///< Returns the levels and roads to their pools.

    /// Removes the clouds. With an animation they roll off to both sides.
    void HideClouds(bool withAnimation);

    /// Returns the position of a level, measured from the lower left corner of this piece.
    Vec2 GetCheckPoint(int localIndex) const;

    /// Returns the road to a level, which may begin on the previous piece. Null for the very first level.
    PathView* GetPathTo(int localIndex) const;

private:
    void CreateLevelMarker(int localIndex, LevelButtonPool& pool);
    void ShowMarker(int localIndex, int currentLevel);
    void CreatePath(int localIndex, int currentLevel, PathViewPool& pool);
    int GetLevelNumber(int localIndex) const;

    int _chunkIndex = 0;
    std::vector<Ref<LevelMarker>> _markers;
    std::vector<Ref<PathView>> _paths;
};

}
