#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// On a window that ends a reward, a card, a chest or a question. For one second after it has closed, buttons
/// that are NotByAccident take no press: a finger that lands there still meant this window.
class PriceGuard : public Component {
    FIELDS(PriceGuard, Component)

public:
    static constexpr double GuardedSeconds = 1;

    /// Whether a press on this button does not count now. Asking changes nothing.
    static bool HoldsBack(const SceneObject& button);

    void OnAfterFrame() override;
    void OnDisable() override { SetOpen(false); }

private:
    void SetOpen(bool isOpen);

    inline static double _guardedUntil = 0;   // In real time.
    inline static Ref<SceneObject> _windows;  // Are gone with their game, whose clock that was.
    bool _isOpen = false;
};

}
