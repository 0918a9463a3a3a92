#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A number that counts up to its new value, and slows down towards the end. A lower value appears at once.
class GUIDynamicCounter : public Component {
    FIELDS(GUIDynamicCounter, Component, counterLabel, filterValue, isRoundCounter, roundValue)

public:
    Event<> OnCounterValueChanged;
    Event<> OnCounterValueChangeEnded;

    Ref<Text> counterLabel;
    float filterValue = 0.1f;     ///< The share of the remaining difference that is counted in one frame.
    bool isRoundCounter = false;  ///< If true, values are rounded up to multiples of roundValue.
    int roundValue = 5;

    /// Sets the number, and the texts before and behind it. An empty text leaves the current one.
    void SetValue(float value, bool immediately = false, const std::string& prefix = {},
                  const std::string& postfix = {});

    const std::string& GetCurrentPrefixString() const { return _prefixString; }
    void SetCurrentPrefixString(const std::string& prefix);
    const std::string& GetCurrentPostfixString() const { return _postfixString; }
    void SetCurrentPostfixString(const std::string& postfix);
    std::string GetCurrentValueString() const;

    void OnFrame() override;

private:
    std::string _prefixString;
    std::string _postfixString;
    float _currentValue = 0;
    float _finalValue = 0;
};

}
