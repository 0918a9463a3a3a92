#pragma once

#include "ui/framework/Popup.h"

namespace GameFlow {

/// A popup that says something.
class TextPopup : public Popup {
    FIELDS(TextPopup, Popup, mainText)

public:
    Ref<Text> mainText;

    void SetMainText(const std::string& value);
};

}
