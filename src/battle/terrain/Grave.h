#pragma once

#include "foundation/GameFlow.h"
#include "foundation/tweens/TweenCallback.h"

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)
class Tank;
class TweenPosition;
class TweenRotation;
class TweenScale;

/// Which tombstone a tank gets: the better the tank, the finer the stone.
struct GraveInfo {
    FIELDS(GraveInfo, void, spriteTranform, levels)

    Ref<SceneObject> spriteTranform;
    std::vector<int> levels;  ///< Of the tank.
};

/// The tombstone of a tank: drops from the sky, leans to one side and stays where the tank died, until
/// another one or a blast takes its place.
class Grave : public Component {
    FIELDS(Grave, Component, stoneTweenPosition, stoneTweenRotation, stoneTweenScale, stoneTweenEndY,
           grassTweenPosition, grassTweenEndY, grassTransform, effectTemplate, slideYOnStart, graveInfos,
           targetRotationAngles)

public:
    Ref<TweenPosition> stoneTweenPosition;  ///< Drops the stone,
    float stoneTweenEndY = 50;              ///< which comes to rest here,
    Ref<TweenScale> stoneTweenScale;        ///< bounces
    Ref<TweenRotation> stoneTweenRotation;  ///< and leans.
    Ref<TweenPosition> grassTweenPosition;  ///< Pushes up a tuft at its foot, if there is one,
    float grassTweenEndY = -31;             ///< up to here.
    Ref<SceneObject> grassTransform;
    Template<SceneObject> effectTemplate;
    float slideYOnStart = -200;
    std::vector<GraveInfo> graveInfos;
    std::vector<int> targetRotationAngles;  ///< Degrees; one is drawn for each tombstone.

    void StartGrave(bool isPlayerTank, const Tank& tank);

    /// What lies below it, if it is not too far.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength) const;

private:
    void ShowModel(int tankLevel);
    void Drop(float angle, const TweenCallback& callback);
    void Land();
    void ReplaceOthers();
    void FrameCamera(bool isPlayerTank);
};

}
