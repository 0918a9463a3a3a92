#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A mark for each wave of a tournament. Those that have come are lit.
class WavesIndicator : public Component {
    FIELDS(WavesIndicator, Component, root, enabledColor, disabledColor, indicatorsContainer,
           indicatorTemplate)

public:
    Ref<SceneObject> root;
    Color enabledColor;
    Color disabledColor;
    Ref<SceneObject> indicatorsContainer;
    Template<Sprite> indicatorTemplate;

    /// The first wave is there already.
    virtual void InitializeWaveBar(int wavesCount);
    void OpenIndicator();  ///< Another one has come.

    int GetIndicatorsCount() const { return int(_indicators.size()); }

    void OnEnable() override;

private:
    void LevelTournamentWave_OnWaveCreate(int) { OpenIndicator(); }

    std::vector<Ref<Sprite>> _indicators;
    std::size_t _currentIndicator = 0;
};

}
