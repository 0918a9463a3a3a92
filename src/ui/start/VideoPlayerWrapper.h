#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Video;
}

namespace GameFlow {

/// Plays a video, and switches all other sounds off. They stay off until somebody switches them on after
/// EventsDispatcher::VideoFinished, which is raised when the video has ended or could not be shown.
class VideoPlayerWrapper : public Component {
    FIELDS(VideoPlayerWrapper, Component, videoPlayer)

public:
    Ref<engine::Video> videoPlayer;

    void Play();

private:
    void EndVideo();
    static void Silence();
};

}
