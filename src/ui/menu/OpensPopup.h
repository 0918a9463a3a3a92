#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Popup;

/// Opens a popup when the NormalButton of the same object is clicked:
///
///     +Tea: {base: IconButton, NormalButton: , OpensPopup: TeaPopup}
class OpensPopup : public Component {
    FIELDS(OpensPopup, Component, popup)

public:
    Template<Popup> popup;

    void OnEnable() override;

private:
    void Open();
};

}
