#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GlobalMapView;

/// Shows where the player is in the story: the levels of one or two pieces of land, and the next land under
/// clouds.
class GlobalMapController : public SingletonComponent<GlobalMapController> {
    FIELDS(GlobalMapController, SingletonComponent<GlobalMapController>, view, mapObject,
           disableCloudsDistance, cloudsAnimationDelay)

public:
    Ref<GlobalMapView> view;
    Ref<SceneObject> mapObject;
    /// How far the map has to be scrolled before the player can pull it beyond its ends: from 0 (its left
    /// end) to 1 (its right end).
    float disableCloudsDistance = 0.3f;
    /// Seconds for which the clouds roll off new land before the tank drives there.
    float cloudsAnimationDelay = 0.8f;

    void OnCreate() override;
    void OnEnable() override;

    /// Shows the map. The tank drives to the next level if the map showed another level last time, or if a
    /// match has ended since.
    virtual void Show();
    virtual void Hide();

    /// Adds the next piece of the map, with its levels, at the right end. With an animation its clouds roll
    /// off.
    void AddChunk(int index, bool withAnimation);

    /// Lets the player pull the map beyond its ends, unless its beginning is in view. The position goes from
    /// 0 (the map is scrolled to its left end) to 1 (to its right end).
    void CheckElasticMovement(float position);

private:
    void ShowLevels();
    void OnMapScrolled();
    Task<> OpenNextLevelAsync(int level, bool isNewLand);

    std::optional<Task<>> _move;
};

}
