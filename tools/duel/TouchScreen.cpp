/*
 * Plays a finger on the screen of the game. Drag sends a press, motions and a release through
 * Send, which queues the event and then runs a frame to handle it.
 */
#include "tools/duel/TouchScreen.h"

#include "engine/core/SceneObject.h"
#include "engine/ui/FingerEvent.h"

using engine::Vec2;

// The user interface is 1080 units high, and 0 is in the middle of the screen.
Vec2 TouchScreen::GetPixel(const engine::Component& component) const {
    const Vec2 size = _game.screen.size;
    const Vec2 place = component.GetOwner().transform.GetWorldPosition().GetFlat();
    // In a window of 640 x 360 the scale is 1/3, so (300, 150) becomes pixel (420, 130).
    return size * 0.5f + place * Vec2{1, -1} * (size.y / 1080);
}

void TouchScreen::Send(SDL_EventType type, Vec2 pixel) {
    SDL_Event event = engine::MakeFingerEvent(type, pixel, _game.screen.size);
    SDL_PushEvent(&event);
    _advance();
}

void TouchScreen::Drag(Vec2 from, Vec2 way, int framesToHold) {
    constexpr int Moves = 8;
    Send(SDL_FINGERDOWN, from);
    for (int move = 1; move <= Moves && way != Vec2{}; ++move)
        Send(SDL_FINGERMOTION, from + way * (float(move) / Moves));
    for (int frame = 0; frame < framesToHold; ++frame)
        _advance();
    Send(SDL_FINGERUP, from + way);
}
