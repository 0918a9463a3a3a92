#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class PathView;

/// A wind-up copy of the player's tank, which stands at the next level and drives on after a win.
class MapTank : public Component {
    FIELDS(MapTank, Component, key, body, tankImage, arrow, moveAnimationLenght, place)

public:
    Ref<SceneObject> key;
    Ref<Rectangle> body;
    Ref<Sprite> tankImage;             ///< Becomes the tank of the story, if there is one.
    Ref<SceneObject> arrow;            ///< Points at it while it stands.
    float moveAnimationLenght = 0.9f;  ///< Seconds from one level to the next.
    Vec2 place;                        ///< Where it stands, seen from the level.

    /// Puts it next to a level at once.
    void Stand(SceneObject& parent, Vec2 level);

    /// Drives along a road, whose treads follow it.
    Task<> Move(PathView& path);

    void OnStart() override;
    void OnFrame() override;

private:
    void OnTankChanged();
    void SetPlace(Vec2 level);

    float _keyAngle = 0;
    float _speed = 0;  // From 0 to 1.
};

}
