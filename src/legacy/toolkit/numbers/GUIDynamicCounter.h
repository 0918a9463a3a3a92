#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A number that rolls up to its new value, the slower the nearer it is. Downwards it jumps.
class GUIDynamicCounter : public Component {
    FIELDS(GUIDynamicCounter, Component, counterLabel, filterValue, isRoundCounter, roundValue)

public:
    Event<> OnCounterValueChanged;
    Event<> OnCounterValueChangeEnded;

    Ref<Text> counterLabel;
    float filterValue = 0.1f;     ///< The share of the rest that it covers in a frame.
    bool isRoundCounter = false;  ///< Only goes to multiples of the number below.
    int roundValue = 5;

    /// Empty words before and after the number leave those there were.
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
