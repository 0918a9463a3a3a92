#include "engine/core/Loop.h"

#include "engine/core/Time.h"

#include <algorithm>

namespace engine {

Loop::Loop() {
    Time::_game = {};
    Time::_real = {};
    Time::_scale = 1;
    Time::_stepCount = 0;
}

// Ends the game. Destroys the scene before the other members, because callbacks may still start tasks.
Loop::~Loop() {
    _scene.DestroyAll();
}

void Loop::Advance(double seconds) {
    seconds = std::min(seconds, Time::LongestFrame);
    WaitList dueThisFrame;
    dueThisFrame.TakeFrom(_nextFrame);

    AdvanceTime(seconds);
    MakeSteps();
    _scene.Frame();
    dueThisFrame.ResumeAll();
    _scene.Animate();
    _scene.AfterFrame();
    _endOfFrame.ResumeAll();
    _scene.RemoveDestroyed();
}

void Loop::AdvanceTime(double seconds) {
    Time::_real = {Time::_real.now + seconds, seconds};
    const double gameSeconds = seconds * Time::_scale;
    Time::_game = {Time::_game.now + gameSeconds, gameSeconds};
}

// On the real clock, the physics steps of a frame are spread evenly over the frame.
void Loop::MakeSteps() {
    const Time::Clock game = Time::_game;
    const Time::Clock real = Time::_real;
    Time::_isInStep = true;
    while ((Time::_stepCount + 1) * Time::Step <= game.now + Time::Tolerance) {
        ++Time::_stepCount;
        Time::_game = {Time::_stepCount * Time::Step, Time::Step};
        const double realPerGame = real.delta / game.delta;
        Time::_real = {real.now - (game.now - Time::_game.now) * realPerGame, Time::Step * realPerGame};
        _scene.Step();
        OnStepEnd();
        // Otherwise the next physics step of this frame would still find the destroyed objects.
        _scene.RemoveDestroyed();
    }
    Time::_isInStep = false;
    Time::_game = game;
    Time::_real = real;
}

}
