#pragma once

#include "legacy/toolkit/GUILayoutCell.h"

#include <functional>

namespace GameFlow {

class SpriteProgressBar;

/// A bar that stays above its tank, and goes to a new value little by little:
///
///     bar.SetFillAmount(0.5f, false, [this] { Explode(); });
class ProgressBar : public GUILayoutCell {
    FIELDS(ProgressBar, GUILayoutCell, progressBar, fillTime, minFill, maxFill)

public:
    using Callback = std::function<void()>;

    Ref<SpriteProgressBar> progressBar;
    float fillTime = 1;  ///< Seconds from one end to the other.

    // How much of the drawing is seen when it is empty, and when it is full.
    float minFill = 0.1f;
    float maxFill = 0.9f;

    /// What the player sees now, from 0 to 1.
    float ActualFill() const;
    void SetFillAmount(float fill, bool immediately = false, const Callback& onFinished = {});

    void OnAfterFrame() override;

private:
    float SpeedFill() const;
    void UpdateFill(float fill);
    Task<> FillTo(float fill, Callback onFinished);
};

}
