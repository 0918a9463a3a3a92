#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class Video;
}

namespace GameFlow {

/// Shows a film about the game in the cell of a layout, as high as that. Everything else is silent meanwhile.
class VideoMesh : public Component, public ILayoutCellHandler {
    FIELDS(VideoMesh, Component, videoName, isMustDisableMusicOnDisable)

public:
    static constexpr auto SIMPLE_VIDEO_NAME = "tanks-for-tea.webm";

    std::string videoName = SIMPLE_VIDEO_NAME;
    bool isMustDisableMusicOnDisable = false;  ///< The music of the battle ends with it if it never played.

    Event<> OnVideoFinish;  ///< It is over, or could not be shown.

    void StartVideo();
    void RepositionForCell(const LayoutCellInfo& cell) override;

    void OnDisable() override;

private:
    engine::Video& GetVideo();
    void Video_OnEnded();
};

}
