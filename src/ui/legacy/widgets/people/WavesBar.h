#pragma once

#include "ui/battle/WavesIndicator.h"

namespace GameFlow {

class GUILayoutCell;

/// The marks of the waves in a cell that grows with them.
class WavesBar : public WavesIndicator {
    FIELDS(WavesBar, WavesIndicator, rootCell)

public:
    Ref<GUILayoutCell> rootCell;

    void InitializeWaveBar(int wavesCount) override;
};

}
