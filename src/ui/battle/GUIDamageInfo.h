#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A number that jumps out of a tank, or the name of what it fires: swells, rises and fades.
class GUIDamageInfo : public Component {
    FIELDS(GUIDamageInfo, Component, damageLabel, decreaseHealthColor, increaseDamageColor, textColor)

public:
    Ref<Text> damageLabel;
    Color decreaseHealthColor;
    Color increaseDamageColor;
    Color textColor;

    void ShowDamage(int lost);  ///< Less than 0 was gained.
    void ShowText(const std::string& text);

private:
    void Rise(const std::string& text, Color color, Duration stay);
};

}
