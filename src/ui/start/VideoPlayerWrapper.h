#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Video;
}

namespace GameFlow {

/// Plays a film about the game, while everything else is silent. EventsDispatcher tells when it is over, or
/// could not be shown.
class VideoPlayerWrapper : public Component {
    FIELDS(VideoPlayerWrapper, Component, videoPlayer)

public:
    Ref<engine::Video> videoPlayer;

    void Play();
    void EndVideo();  ///< As its last picture does.

    void OnDisable() override;

private:
    static void Silence();

    bool _isPlaying = false;
};

}
