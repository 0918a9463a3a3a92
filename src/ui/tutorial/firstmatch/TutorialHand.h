#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class CanvasGroup;
class Rectangle;
}

namespace GameFlow {

/// A hand that shows what to do: it presses, drags along a way, fades and begins again. The hand disappears
/// as soon as the player touches the screen, and comes back a few seconds later. If the player does nothing
/// for long, the hand knocks on the screen.
class TutorialHand : public Component {
    FIELDS(TutorialHand, Component, way)

public:
    Vec2 way;  ///< The way along which the hand drags. If it is zero, the hand only presses.

    void Lead(Vec2 from, Vec2 to);

    void OnCreate() override;
    void OnEnable() override;
    void OnFrame() override;

private:
    void Show(Vec2 offset, float alpha, float scale) const;
    void Knock(double time);

    Ref<Rectangle> _rectangle;
    Ref<CanvasGroup> _group;
    Vec2 _place;
    double _start = 0;  // Time at which the hand begins to move. May be in the future.
    int _knocks = 0;
};

}
