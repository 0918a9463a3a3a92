#pragma once

#include "ui/battle/WavesIndicator.h"

namespace GameFlow {

class GUILayoutCell;

/// A mark in the WavesBar, which stands for one wave of opponents in a tournament.
class WavesBarIndicator : public Component {
    FIELDS(WavesBarIndicator, Component, indicator, sprite)

public:
    Ref<GUILayoutCell> indicator;
    Ref<Sprite> sprite;

    /// Returns the width of the layout cell "indicator", or 0 if the field "sprite" is null.
    float GetSpriteWidth() const;
};

/// Shows a mark for each wave of a tournament, in a cell that is as wide as all marks.
class WavesBar : public WavesIndicator {
    FIELDS(WavesBar, WavesIndicator, rootCell)

public:
    Ref<GUILayoutCell> rootCell;

    void InitializeWaveBar(int wavesCount) override;
};

}
