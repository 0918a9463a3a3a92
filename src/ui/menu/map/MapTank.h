#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class PathView;

/// A wind-up toy that looks like the player's tank. It stands at the next level of the story map. After each
/// match it drives there from the level before.
class MapTank : public Component {
    FIELDS(MapTank, Component, key, body, tankImage, arrow, moveAnimationLenght, place)

public:
    Ref<SceneObject> key;
    Ref<Rectangle> body;
    Ref<Sprite> tankImage;             ///< If null, the toy looks the same for every tank.
    Ref<SceneObject> arrow;            ///< Points at the tank while the tank stands.
    float moveAnimationLenght = 0.9f;  ///< Seconds from one level to the next.
    Vec2 place;                        ///< Position of the tank, relative to its level.

    Ref<PathView> road;  ///< The tank drives here and leaves tracks. If null, the tank drives straight.

    void Stand(SceneObject& parent, Vec2 level);  ///< Puts the tank next to a level at once.

    /// Drives through all waypoints in moveAnimationLenght seconds. The game passes only one. If there are
    /// more, a part of the way that is twice as long takes four times as long.
    Task<> Move(std::vector<Vec2> waypoints);
    Task<> MoveToWaypoint(Vec2 position, float seconds);

    /// Returns the squared length of each part of the way from the tank through all waypoints.
    std::vector<float> CalculatePathLenght(const std::vector<Vec2>& waypoints) const;

    void EnableArrow() { arrow->SetActive(true); }
    void DisableArrow() { arrow->SetActive(false); }

    void OnStart() override;
    void OnFrame() override;

private:
    void OnTankChanged();
    void SetPlace(Vec2 level);

    Vec2 _level;  // Position of the tank: at a level, or between two levels.
    float _keyAngle = 0;
    float _speed = 0;  // Speed of the tank, from 0 (stands) to 1.
};

}
