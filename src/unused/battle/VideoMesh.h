#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class Video;
}

namespace GameFlow {

/// Shows a video in the cell of a layout, with the height of the cell. All sounds are muted while it plays.
class VideoMesh : public Component, public ILayoutCellHandler {
    FIELDS(VideoMesh, Component, videoName, isMustDisableMusicOnDisable)

public:
    static constexpr auto SIMPLE_VIDEO_NAME = "tanks-for-tea.webm";

    std::string videoName = SIMPLE_VIDEO_NAME;
    /// If true, the music of the battle stops when the component is disabled. StartVideo sets this to false.
    bool isMustDisableMusicOnDisable = false;

    Event<> OnVideoFinish;  ///< Raised when the video has ended, or if it can't be shown.

    void StartVideo();
    void RepositionForCell(const LayoutCellInfo& cell) override;

    void OnDisable() override;

private:
    engine::Video& GetVideo();
    void Video_OnEnded();
};

}
