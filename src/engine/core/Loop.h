#pragma once

#include "engine/core/Current.h"
#include "engine/core/Scene.h"
#include "engine/core/Wait.h"

namespace engine {

/// Runs the game frame by frame. There is one loop at a time; it starts with an empty scene at time 0.
///
///     Loop loop;
///     Instantiate(templates.Get("Player"), loop.GetScene().GetRoot());
///     while (isPlaying)
///         loop.Advance(secondsSinceLastFrame);
class Loop : public Current<Loop> {
public:
    Loop();
    ~Loop();

    Scene& GetScene() { return _scene; }

    /// Runs one frame: the physics steps that are due, OnFrame, waiting tasks and tweens, OnAnimate,
    /// OnAfterFrame, tasks that wait for the end of the frame, and last the removal of destroyed objects.
    void Advance(double seconds);

    /// Raised in each physics step after OnStep of all components, for Physics::Step.
    Event<> OnStepEnd;

private:
    friend FrameAwaiter NextFrame();
    friend FrameAwaiter EndOfFrame();

    void AdvanceTime(double seconds);
    void MakeSteps();

    Scene _scene;
    WaitList _nextFrame;
    WaitList _endOfFrame;
};

}
