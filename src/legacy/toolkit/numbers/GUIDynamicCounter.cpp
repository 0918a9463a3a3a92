/*
 * Moves a shown number towards its target. SetValue stores the target, and OnFrame approaches it
 * step by step, updates the label and raises the events.
 */
#include "legacy/toolkit/numbers/GUIDynamicCounter.h"

#include <cmath>

namespace GameFlow {

COMPONENT(GUIDynamicCounter)

void GUIDynamicCounter::SetValue(float value, bool immediately, const std::string& prefix,
                                 const std::string& postfix) {
    // With a roundValue of 5, 12 leaves a rest of 2 and becomes 15. A rest below 1 doesn't count:
    // 10.4 stays and is shown as 10.
    const float rest = isRoundCounter ? std::fmod(value, float(roundValue)) : 0;
    if (rest >= 1)
        value += float(roundValue) - rest;
    SetCurrentPostfixString(postfix);
    SetCurrentPrefixString(prefix);
    _finalValue = value;
    if (!immediately)
        return;
    // Both values are now equal, so OnFrame has nothing to do and raises no events.
    _currentValue = value;
    counterLabel->SetText(GetCurrentValueString());
}

void GUIDynamicCounter::SetCurrentPrefixString(const std::string& prefix) {
    if (!prefix.empty())
        _prefixString = prefix;
}

void GUIDynamicCounter::SetCurrentPostfixString(const std::string& postfix) {
    if (!postfix.empty())
        _postfixString = postfix;
}

std::string GUIDynamicCounter::GetCurrentValueString() const {
    return _prefixString + std::to_string(std::lround(_currentValue)) + _postfixString;
}

void GUIDynamicCounter::OnFrame() {
    if (_currentValue == _finalValue)
        return;
    const float before = std::floor(_currentValue);
    const bool isLastStep = std::abs(_finalValue - _currentValue) <= 1;
    // With a filterValue of 0.1, counting from 0 to 100 gives 10, then 19. From 50 down to 20,
    // this gives 53, and the minimum below picks 20 at once.
    const float next = _currentValue + filterValue * std::abs(_finalValue - before);
    _currentValue = isLastStep ? _finalValue : std::min(next, _finalValue);
    const bool isThere = _currentValue == _finalValue;
    if (std::floor(_currentValue) != before || isThere) {
        counterLabel->SetText(GetCurrentValueString());
        OnCounterValueChanged();
    }
    if (isThere)
        OnCounterValueChangeEnded();
}

}
