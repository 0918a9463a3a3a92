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
    std::vector<int> levels;  ///< Levels of the tanks that get this tombstone.
};

/// The tombstone of a tank. It drops from the sky, leans to one side and stays where the tank died, until an
/// explosion destroys it or another tombstone takes its place.
class Grave : public Component {
    FIELDS(Grave, Component, stoneTweenPosition, stoneTweenRotation, stoneTweenScale, stoneTweenEndY,
           grassTweenPosition, grassTweenEndY, grassTransform, effectTemplate, slideYOnStart, graveInfos,
           targetRotationAngles)

public:
    Ref<TweenPosition> stoneTweenPosition;  ///< The animation that drops the tombstone.
    float stoneTweenEndY = 50;              ///< Height at which the tombstone comes to rest.
    Ref<TweenScale> stoneTweenScale;        ///< The animation with which the tombstone bounces.
    Ref<TweenRotation> stoneTweenRotation;  ///< The animation with which the tombstone leans to one side.
    /// The animation that pushes up a tuft of grass at the foot of the tombstone. May be null.
    Ref<TweenPosition> grassTweenPosition;
    float grassTweenEndY = -31;  ///< Height at which the tuft of grass comes to rest.
    Ref<SceneObject> grassTransform;
    Template<SceneObject> effectTemplate;
    float slideYOnStart = -200;
    std::vector<GraveInfo> graveInfos;
    /// Degrees by which a stone may lean. Each tombstone takes one at random.
    std::vector<int> targetRotationAngles;

    void StartGrave(bool isPlayerTank, const Tank& tank);

    /// Returns the nearest point of the ground or of a tank below the tombstone. Returns nothing if that
    /// point is farther away than rayLength.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength) const;

private:
    void ShowModel(int tankLevel);
    void Drop(float angle, const TweenCallback& callback);
    void Land();
    void ReplaceOthers();
    void FrameCamera(bool isPlayerTank);
};

}
