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
    std::vector<int> levels;
};

/// A tombstone. It drops from the sky, and stays until an explosion or another tombstone removes it.
class Grave : public Component {
    FIELDS(Grave, Component, stoneTweenPosition, stoneTweenRotation, stoneTweenScale, stoneTweenEndY,
           grassTweenPosition, grassTweenEndY, grassTransform, effectTemplate, slideYOnStart, graveInfos,
           targetRotationAngles)

public:
    Ref<TweenPosition> stoneTweenPosition;  ///< The animation that drops the tombstone.
    float stoneTweenEndY = 50;              ///< Height at which the tombstone comes to rest.
    Ref<TweenScale> stoneTweenScale;        ///< The animation with which the tombstone bounces.
    Ref<TweenRotation> stoneTweenRotation;  ///< The animation with which the tombstone leans to one side.
    Ref<TweenPosition> grassTweenPosition;  ///< Pushes up a tuft of grass at the foot. May be null.
    float grassTweenEndY = -31;             ///< Height at which the tuft of grass comes to rest.
    Ref<SceneObject> grassTransform;
    Template<SceneObject> effectTemplate;
    /// Height above the dead tank from which the ground for the tombstone is searched downwards. Negative:
    /// below the tank.
    float slideYOnStart = -200;
    std::vector<GraveInfo> graveInfos;
    /// Degrees by which a stone may lean. Each tombstone takes one at random.
    std::vector<int> targetRotationAngles;

    void StartGrave(bool isPlayerTank, const Tank& tank);

    /// The nearest point of the ground or a tank below the tombstone, if one is within rayLength.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength) const;

private:
    void ShowModel(int tankLevel);
    void Drop(float angle, const TweenCallback& callback);
    void Land();
    void ReplaceOthers();
    void FrameCamera(bool isPlayerTank);
};

}
