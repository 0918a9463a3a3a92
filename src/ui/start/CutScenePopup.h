#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

class VideoPlayerWrapper;

/// The opening film: who the tanks are, and that there is tea afterwards. New players see it once; a tap ends
/// it.
class CutScenePopup : public Popup, public Touchable {
    FIELDS(CutScenePopup, Popup, videoPlayer)

public:
    Ref<VideoPlayerWrapper> videoPlayer;

    using Popup::Show;
    void Show() override;

    void OnRelease(const Touch&) override;
    void OnDisable() override;

private:
    void VideoFinished();
};

}
