/*
 * Builds a marker for each wave, lights the first at once and one more with each OpenIndicator
 * call.
 */
#include "ui/battle/WavesIndicator.h"

#include "battle/LevelTournamentWave.h"

namespace GameFlow {

COMPONENT(WavesIndicator)

void WavesIndicator::OnEnable() {
    Listen(LevelTournamentWave::OnWaveCreate, &WavesIndicator::LevelTournamentWave_OnWaveCreate);
}

void WavesIndicator::InitializeWaveBar(int wavesCount) {
    _currentIndicator = 0;
    for (int i = 0; i < wavesCount; ++i) {
        _indicators.emplace_back(Instantiate(*indicatorTemplate, *indicatorsContainer));
        _indicators.back()->color = disabledColor;
    }
    OpenIndicator();
}

void WavesIndicator::OpenIndicator() {
    // The index is also the number of lit markers. With three, a fourth call does nothing.
    if (_currentIndicator < _indicators.size())
        _indicators[_currentIndicator++]->color = enabledColor;
}

}
