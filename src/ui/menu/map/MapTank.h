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

    /// If set, the tank follows the curve of this road instead of driving straight, and leaves its treads on
    /// it.
    Ref<PathView> road;

    /// Puts the tank next to a level at once.
    void Stand(SceneObject& parent, Vec2 level);

    /// Drives from level to level in moveAnimationLenght seconds. Each part of the way takes a share of them
    /// by its squared length.
    Task<> Move(std::vector<Vec2> waypoints);
    Task<> MoveToWaypoint(Vec2 position, float seconds);

    /// Returns the squared length of each part of a way that begins at the tank.
    std::vector<float> CalculatePathLenght(const std::vector<Vec2>& waypoints) const;

    void EnableArrow() { arrow->SetActive(true); }
    void DisableArrow() { arrow->SetActive(false); }

    void OnStart() override;
    void OnFrame() override;

private:
    void OnTankChanged();
    void SetPlace(Vec2 level);

    Vec2 _level;  // Where the tank is: next to a level or between two.
    float _keyAngle = 0;
    float _speed = 0;  // From 0 to 1.
};

}
