#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// A popup that shows a message.
class TextPopup : public Popup {
    FIELDS(TextPopup, Popup, mainText)

public:
    Ref<Text> mainText;

    void SetMainText(const std::string& value);
};

}
