#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GlobalMapView;

/// The story map: the levels of one or two pieces of land, and the next land under clouds.
class GlobalMapController : public SingletonComponent<GlobalMapController> {
    FIELDS(GlobalMapController, SingletonComponent<GlobalMapController>, view, mapObject,
           disableCloudsDistance, cloudsAnimationDelay)

public:
    Ref<GlobalMapView> view;
    Ref<SceneObject> mapObject;
    /// From this position on, the player can pull the map beyond its ends: 0 is far left, 1 is far right.
    float disableCloudsDistance = 0.3f;
    /// Seconds for which the clouds roll off new land before the tank drives there.
    float cloudsAnimationDelay = 0.8f;

    void OnCreate() override;
    void OnEnable() override;

    /// Shows the map. The tank drives to the next level if the map showed another level last time, or if a
    /// match has ended since.
    virtual void Show();
    virtual void Hide();

    /// Adds the next piece of land, with its levels, at the right end. With an animation its clouds roll off.
    void AddChunk(int index, bool withAnimation);

    /// Lets the player pull the map beyond its ends if the position is greater than disableCloudsDistance.
    void CheckElasticMovement(float position);

private:
    void ShowLevels();
    void OnMapScrolled();
    Task<> OpenNextLevelAsync(int level, bool isNewLand);

    std::optional<Task<>> _move;
};

}
