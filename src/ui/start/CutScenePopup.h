#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

class SimpleButton;
class VideoPlayerWrapper;

/// The popup with the opening film, which new players see once.
class CutScenePopup : public Popup {
    FIELDS(CutScenePopup, Popup, videoPlayer, skipButton)

public:
    Ref<VideoPlayerWrapper> videoPlayer;
    Ref<SimpleButton> skipButton;

    using Popup::Show;
    void Show() override;

    void OnCreate() override;

private:
    void VideoFinished();
};

}
