#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class CanvasGroup;
class Rectangle;
}

namespace GameFlow {

/// Shows with a hand what to do: it presses, drags along a way, fades and begins again. It leaves as soon as
/// the player touches the screen, and comes back when that does not help. Who waits long is knocked at.
class LessonHand : public Component {
    FIELDS(LessonHand, Component, way)

public:
    Vec2 way;  ///< Where it drags; without one it only presses.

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
    double _start = 0;  // Of its first round, also of one to come.
    int _knocks = 0;
};

}
