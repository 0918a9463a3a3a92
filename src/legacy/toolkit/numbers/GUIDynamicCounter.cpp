#include "legacy/toolkit/numbers/GUIDynamicCounter.h"

#include <cmath>

namespace GameFlow {

COMPONENT(GUIDynamicCounter)

void GUIDynamicCounter::SetValue(float value, bool immediately, const std::string& prefix,
                                 const std::string& postfix) {
    const float rest = isRoundCounter ? std::fmod(value, float(roundValue)) : 0;
    if (rest >= 1)
        value += float(roundValue) - rest;
    SetCurrentPostfixString(postfix);
    SetCurrentPrefixString(prefix);
    _finalValue = value;
    if (!immediately)
        return;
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
    if (std::abs(_finalValue - _currentValue) <= 1)
        return;
    const float before = std::floor(_currentValue);
    _currentValue = std::min(_currentValue + filterValue * std::abs(_finalValue - before), _finalValue);
    if (std::floor(_currentValue) == before)
        return OnCounterValueChangeEnded();
    counterLabel->SetText(GetCurrentValueString());
    OnCounterValueChanged();
}

}
