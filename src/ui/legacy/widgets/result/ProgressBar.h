#pragma once

#include "legacy/toolkit/GUILayoutCell.h"

#include <functional>

namespace GameFlow {

class SpriteProgressBar;

/// A bar above a tank that shows any value from 0 to 1, and moves smoothly to a new one:
///
///     bar.SetFillAmount(0.5f, false, [this] { Explode(); });
class ProgressBar : public GUILayoutCell {
    FIELDS(ProgressBar, GUILayoutCell, progressBar, fillTime, minFill, maxFill)

public:
    using Callback = std::function<void()>;

    Ref<SpriteProgressBar> progressBar;
    float fillTime = 1;  ///< An empty bar becomes full in fillTime / (maxFill - minFill) seconds.

    // The shares of the drawing that are visible when the bar is empty, and when it is full.
    float minFill = 0.1f;
    float maxFill = 0.9f;

    /// The value that the bar shows now, from 0 to 1.
    float ActualFill() const;
    void SetFillAmount(float fill, bool immediately = false, const Callback& onFinished = {});

    void OnAfterFrame() override;

private:
    float SpeedFill() const;
    void UpdateFill(float fill);
    Task<> FillTo(float fill, Callback onFinished);
};

}
