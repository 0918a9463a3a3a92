#pragma once

#include "ui/battle/WavesIndicator.h"

namespace GameFlow {

class GUILayoutCell;

/// A mark of the WavesBar.
class WavesBarIndicator : public Component {
    FIELDS(WavesBarIndicator, Component, indicator, sprite)

public:
    Ref<GUILayoutCell> indicator;
    Ref<Sprite> sprite;

    void Initialize(Color color, const Vec3& localPosition);
    void SetIndicatorColor(Color color);

    /// The size of its cell, or 0 without a sprite.
    float GetSpriteWidth() const;
};

/// The marks of the waves in a cell that grows with them.
class WavesBar : public WavesIndicator {
    FIELDS(WavesBar, WavesIndicator, rootCell)

public:
    Ref<GUILayoutCell> rootCell;

    void InitializeWaveBar(int wavesCount) override;
};

}
