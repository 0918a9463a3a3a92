#pragma once

#include "foundation/GameFlow.h"
#include "foundation/tweens/TweenCallback.h"

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)
class Tank;
class TweenPosition;
class TweenRotation;
class TweenScale;

/// A model of a tombstone, and the levels of the tanks that get it. Better tanks have finer tombstones.
struct GraveInfo {
    FIELDS(GraveInfo, void, spriteTranform, levels)

    Ref<SceneObject> spriteTranform;
    std::vector<int> levels;  ///< Levels of tanks.
};

/// The tombstone of a tank. It drops from the sky, leans to one side and stays where the tank died, until an
/// explosion destroys it or another tombstone takes its place.
class Grave : public Component {
    FIELDS(Grave, Component, stoneTweenPosition, stoneTweenRotation, stoneTweenScale, stoneTweenEndY,
           grassTweenPosition, grassTweenEndY, grassTransform, effectTemplate, slideYOnStart, graveInfos,
           targetRotationAngles)

public:
    Ref<TweenPosition> stoneTweenPosition;  ///< Drops the stone.
    float stoneTweenEndY = 50;              ///< Height at which the stone comes to rest.
    Ref<TweenScale> stoneTweenScale;        ///< Lets the stone bounce.
    Ref<TweenRotation> stoneTweenRotation;  ///< Lets the stone lean to one side.
    /// Pushes up a tuft of grass at the foot of the stone. May be null.
    Ref<TweenPosition> grassTweenPosition;
    float grassTweenEndY = -31;  ///< Height at which the tuft comes to rest.
    Ref<SceneObject> grassTransform;
    Template<SceneObject> effectTemplate;
    float slideYOnStart = -200;
    std::vector<GraveInfo> graveInfos;
    /// Degrees by which a stone may lean. Each tombstone takes one at random.
    std::vector<int> targetRotationAngles;

    void StartGrave(bool isPlayerTank, const Tank& tank);

    /// Returns the nearest point below the grave that belongs to something of this type, if it is within
    /// rayLength.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength) const;

private:
    void ShowModel(int tankLevel);
    void Drop(float angle, const TweenCallback& callback);
    void Land();
    void ReplaceOthers();
    void FrameCamera(bool isPlayerTank);
};

}
