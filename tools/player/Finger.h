#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Game;
}

namespace GameFlow {

/// A finger on the screen of a running game. While it waits, nothing is drawn, and the clock of the device
/// runs as fast as the game.
class Finger {
public:
    explicit Finger(engine::Game& game) : _game(game) {}

    void Wait(double seconds);

    /// Taps a button. If the button is in a list, first scrolls until it is visible.
    void Tap(const Component& button);

    /// Drags by an offset. Positions are in heights of the screen, from its middle, and y points up.
    void Drag(Vec2 from, Vec2 way);

    /// Pushes a joystick on the screen away from its middle for some seconds.
    void Push(const Component& stick, Vec2 way, double seconds);

private:
    void PullIntoSight(const SceneObject& object);
    void Send(bool isDown, bool isNew, Vec2 place);
    void Draw(int frames);
    static Vec2 GetPlace(const SceneObject& object);

    engine::Game& _game;
};

}
