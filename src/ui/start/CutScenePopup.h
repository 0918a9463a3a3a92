#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

class VideoPlayerWrapper;

/// The popup with the opening film, which new players see once.
class CutScenePopup : public Popup {
    FIELDS(CutScenePopup, Popup, videoPlayer)

public:
    Ref<VideoPlayerWrapper> videoPlayer;

    using Popup::Show;
    void Show() override;

private:
    void VideoFinished();
};

}
