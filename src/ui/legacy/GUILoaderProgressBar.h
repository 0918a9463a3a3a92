#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUILayoutCell;
class SpriteProgressBar;

/// The loading bar of the older interface. It begins empty, and is higher up on tablets.
class GUILoaderProgressBar : public Component {
    FIELDS(GUILoaderProgressBar, Component, progressBar, loaderBottomOffsetCell)

public:
    static constexpr float TABLET_MULTIPLIER = 1.3;

    Ref<SpriteProgressBar> progressBar;
    Ref<GUILayoutCell> loaderBottomOffsetCell;

    void OnCreate() override;
};

}
