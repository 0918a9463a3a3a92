/*
 * Turns a drag across the screen into SDL finger events. Drag sends a press, eight motions and a
 * release through Send, which queues the event and then calls _advance, so that no two events are
 * queued without a step between them.
 */
#include "tools/duel/Hand.h"

#include "engine/core/SceneObject.h"

using engine::Vec2;

// The interface is 1080 units high, and 0 is in the middle of the screen.
Vec2 Hand::GetPixel(const engine::Component& component) const {
    const Vec2 size = _game.screen.size;
    const Vec2 place = component.GetOwner().transform.GetWorldPosition().GetFlat();
    return size * 0.5f + place * Vec2{1, -1} * (size.y / 1080);
}

void Hand::Send(SDL_EventType type, Vec2 pixel) {
    SDL_Event event = {};
    event.type = type;
    event.tfinger.fingerId = 7;
    // SDL expects touch positions as fractions of the window: pixel 160 of 640 becomes 0.25.
    event.tfinger.x = pixel.x / _game.screen.size.x;
    event.tfinger.y = pixel.y / _game.screen.size.y;
    SDL_PushEvent(&event);
    _advance();
}

void Hand::Drag(Vec2 from, Vec2 way, int framesToHold) {
    constexpr int Moves = 8;
    Send(SDL_FINGERDOWN, from);
    for (int move = 1; move <= Moves && way != Vec2{}; ++move)
        Send(SDL_FINGERMOTION, from + way * (float(move) / Moves));
    for (int frame = 0; frame < framesToHold; ++frame)
        _advance();
    Send(SDL_FINGERUP, from + way);
}
