#pragma once

#include "engine/ui/Leavable.h"
#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The dark room around a popup. Whoever taps it, or goes back with a key or a phone's button, presses the
/// cross of the popup. A tap counts as one on a button does: once in half a second.
class PopupShade : public Component, public Touchable, public engine::Leavable {
    FIELDS(PopupShade, Component, cross, isDeaf)

public:
    Event<const Touch&> OnTap;  ///< One that counted.

    Ref<SceneObject> cross;  ///< Or nothing, if the popup wants an answer.
    bool isDeaf = false;     ///< To taps, where a slip would answer a question that never comes again.

    void OnBack() override { PressCross(); }
    void OnPress(const Touch&) override;
    void OnRelease(const Touch& touch) override;

private:
    bool HasCross() const;
    void PressCross() const;

    bool _isPressed = false;
};

}
