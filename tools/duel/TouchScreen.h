#pragma once

#include "engine/core/Component.h"
#include "engine/core/Vec2.h"
#include "engine/Game.h"

#include <SDL_events.h>

/// The touch screen of a running game. Finds the position of an object on the screen and touches it there.
class TouchScreen {
public:
    /// The function "advance" has to advance the game by one frame.
    TouchScreen(engine::Game& game, std::function<void()> advance)
        : _game(game), _advance(std::move(advance)) {}

    void Tap(const engine::Component& button) { Drag(GetPixel(button), {}); }
    void Drag(engine::Vec2 from, engine::Vec2 way, int framesToHold = 0);
    engine::Vec2 GetPixel(const engine::Component& component) const;

private:
    void Send(SDL_EventType type, engine::Vec2 pixel);

    engine::Game& _game;
    std::function<void()> _advance;
};
