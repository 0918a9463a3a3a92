#include "ui/tutorial/firstmatch/TutorialHand.h"

#include "engine/Game.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Rectangle.h"
#include "foundation/audio/SoundManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TutorialHand)

namespace {

// Times of the hand's movements, in seconds
constexpr double Press = 0.1;
constexpr double Drag = 0.8;
constexpr double Fade = 0.25;
constexpr double Pause = 0.6;
constexpr double Round = Press + Drag + Fade + Pause;
constexpr double Patience = 4;      // Time from the player's touch until the hand comes back.
constexpr double Knocking = 8;      // Time without a touch until the hand knocks, to remind the player.
constexpr double KnockTime = 0.16;  // Duration of one knock. There are two.
constexpr double KnockPause = 1;    // Rest after knocking.

constexpr float Pressed = 0.9f;  // Scale of the hand while it presses.

}

void TutorialHand::OnCreate() {
    _rectangle = GetOwner().Find<Rectangle>();
    _place = _rectangle->GetOffset();
    CanvasGroup* group = GetOwner().Find<CanvasGroup>();
    _group = group ? group : &GetOwner().Add<CanvasGroup>();
    _group->takesTouches = false;
}

void TutorialHand::Lead(Vec2 from, Vec2 to) {
    constexpr Vec2 ToFingertip = {-28, 138};  // From the middle of the drawing.
    _place = from - ToFingertip;
    way = to - from;
}

void TutorialHand::OnEnable() {
    _start = Time::Now();
    _knocks = 0;
}

void TutorialHand::OnFrame() {
    if (!engine::Game::Get().fingers.GetPixels().empty()) {
        _start = Time::Now() + Patience;
        _knocks = 0;
    }
    const double time = Time::Now() - _start;
    if (time < 0)
        return Show({}, 0, 1);
    if (time > Knocking && time < Knocking + 2 * KnockTime + KnockPause)
        return Knock(time - Knocking);
    const double now = std::fmod(time, Round);
    const double share = std::clamp((now - Press) / Drag, 0.0, 1.0);
    const float alpha = float(1 - std::clamp((now - Press - Drag) / Fade, 0.0, 1.0));
    const float scale = now < Press ? std::lerp(1.0f, Pressed, float(now / Press)) : Pressed;
    Show(way * float(share * share * (3 - 2 * share)), alpha, scale);
}

void TutorialHand::Knock(double time) {
    const bool isKnocking = time < 2 * KnockTime;
    const double share = std::fmod(time, KnockTime) / KnockTime;
    if (isKnocking && _knocks <= int(time / KnockTime)) {
        ++_knocks;
        SoundManager::Instance().PlayAudioWithKey("boxTap");
    }
    Show({}, 1, isKnocking ? std::lerp(1.12f, Pressed, float(share)) : 1);
}

void TutorialHand::Show(Vec2 offset, float alpha, float scale) const {
    _rectangle->SetOffset(_place + offset);
    _group->alpha = alpha;
    GetTransform().SetScale({scale, scale, 1});
}

}
