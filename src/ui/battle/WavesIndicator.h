#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows a mark for each wave of a tournament. The marks of waves that have begun are lit.
class WavesIndicator : public Component {
    FIELDS(WavesIndicator, Component, root, enabledColor, disabledColor, indicatorsContainer,
           indicatorTemplate)

public:
    Ref<SceneObject> root;
    Color enabledColor;
    Color disabledColor;
    Ref<SceneObject> indicatorsContainer;
    Template<Sprite> indicatorTemplate;

    /// Creates the marks and lights the first one.
    virtual void InitializeWaveBar(int wavesCount);
    void OpenIndicator();  ///< Lights the mark of the next wave.

    int GetIndicatorsCount() const { return int(_indicators.size()); }

    void OnEnable() override;

private:
    void LevelTournamentWave_OnWaveCreate(int) { OpenIndicator(); }

    std::vector<Ref<Sprite>> _indicators;
    std::size_t _currentIndicator = 0;
};

}
