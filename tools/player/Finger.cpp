/*
 * Plays the touches of one finger as SDL finger events and lets the game run on after each event.
 * Tap, Drag and Push are sequences of Send with waits between them, and Send draws a frame so that
 * the game sees each event in a frame of its own. All places are in heights of the screen from its
 * middle until Send turns them into pixels.
 */
#include "tools/player/Finger.h"

#include "engine/Game.h"
#include "engine/ui/FingerEvent.h"
#include "engine/ui/ScrollView.h"
#include "foundation/DateTime.h"

namespace GameFlow {

namespace {

constexpr double StepSeconds = 0.05;
constexpr float CanvasHeight = 1080;
constexpr int MovesOfADrag = 8;

}

// Rounds up to whole steps: 0.12 seconds take three steps, and zero takes none. The clock moves
// before the loop, so code that runs in a step already reads the new time.
void Finger::Wait(double seconds) {
    for (double passed = 0; passed < seconds; passed += StepSeconds) {
        DateTime::SetNow(DateTime::Now().AddSeconds(StepSeconds));
        _game.loop.Advance(StepSeconds);
        _game.device.store.Commit();
    }
}

// Draws some frames. Positions on the screen are known only after drawing.
void Finger::Draw(int frames) {
    for (int i = 0; i < frames; ++i)
        _game.Advance(1 / 60.0);
}

// An object without a Rectangle is touched at its own origin. A centre 270 units above the middle
// becomes 0.25.
Vec2 Finger::GetPlace(const SceneObject& object) {
    const Rectangle* rectangle = object.Find<Rectangle>();
    const Vec2 middle = rectangle ? rectangle->GetArea().GetCenter() : Vec2{};
    return object.transform.GetWorldMatrix() * middle * (1 / CanvasHeight);
}

void Finger::Send(bool isDown, bool isNew, Vec2 place) {
    const Vec2 size = _game.screen.size;
    const SDL_EventType type = !isDown ? SDL_FINGERUP : isNew ? SDL_FINGERDOWN : SDL_FINGERMOTION;
    // Pixels count downwards, so y changes its sign. On a screen of 1920 x 1080, the place {0.25,
    // 0.25} becomes the pixel {1230, 270}.
    const Vec2 pixel = size * 0.5f + place * Vec2{1, -1} * size.y;
    _game.fingers.Handle(engine::MakeFingerEvent(type, pixel, size), _game.screen);
    Draw(1);
}

void Finger::Tap(const Component& button) {
    Draw(2);
    PullIntoSight(button.GetOwner());
    // Read only now, because PullIntoSight may have scrolled the button to another place.
    const Vec2 place = GetPlace(button.GetOwner());
    Send(true, true, place);
    Send(false, false, place);
    Wait(0.6);  // Buttons ignore a second tap within half a second.
}

void Finger::Drag(Vec2 from, Vec2 way) {
    Draw(1);
    Send(true, true, from);
    for (int move = 1; move <= MovesOfADrag; ++move)
        Send(true, false, from + way * (float(move) / MovesOfADrag));
    for (int i = 0; i < MovesOfADrag; ++i)
        // Holds the finger still before the release, or a list would go on scrolling.
        Send(true, false, from + way);
    Send(false, false, from + way);
    Wait(0.1);
}

void Finger::Push(const Component& stick, Vec2 way, double seconds) {
    Draw(1);
    const Vec2 place = GetPlace(stick.GetOwner());
    Send(true, true, place);
    // No more events follow during the wait, so the stick stays pushed until the release.
    Send(true, false, place + way);
    Wait(seconds);
    Send(false, false, place + way);
    Wait(0.5);
}

void Finger::PullIntoSight(const SceneObject& object) {
    // How far a finger moves before a list starts to scroll, in heights of the screen.
    constexpr float LostAtFirst = 40 / CanvasHeight;
    const auto* view = object.FindInParents<engine::ScrollView>();
    // Without a ScrollView there is nothing to pull. Six tries are the limit, so a list that is at
    // its end can't hold the player here.
    for (int tries = 0; view && tries < 6; ++tries) {
        const Vec2 half = view->GetOwner().Find<Rectangle>()->GetSize() * (0.5f / CanvasHeight);
        const Vec2 middle = GetPlace(view->GetOwner());
        const Vec2 apart = GetPlace(object) - middle;
        const float along = view->isHorizontal ? apart.x : apart.y;
        const float room = (view->isHorizontal ? half.x : half.y) * 0.8f;
        if (std::abs(along) < room)
            return;
        // If half the view is 0.4, room is 0.32. An object at -0.5 then needs a pull of 0.32, plus
        // 0.037 that the list swallows at first. The drag is centred on the view, and what is
        // still lacking is left to the next try.
        const float length = std::clamp(-along, -room, room);
        const float pull = length + std::copysign(LostAtFirst, length);
        Drag(middle - (view->isHorizontal ? Vec2{pull / 2, 0} : Vec2{0, pull / 2}),
             view->isHorizontal ? Vec2{pull, 0} : Vec2{0, pull});
    }
}

}
