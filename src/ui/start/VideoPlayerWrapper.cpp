#include "ui/start/VideoPlayerWrapper.h"

#include "engine/video/Video.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(VideoPlayerWrapper)

void VideoPlayerWrapper::Play() {
    Silence();
    videoPlayer->OnEnded.RemoveAll(this);
    videoPlayer->OnEnded.Add(this, &VideoPlayerWrapper::EndVideo);
    videoPlayer->Play();
    _isPlaying = true;
}

void VideoPlayerWrapper::EndVideo() {
    if (!std::exchange(_isPlaying, false))
        return;
    Silence();
    videoPlayer->Stop();
    EventsDispatcher::Instance().CallVideoFinishedEvent();
}

void VideoPlayerWrapper::OnDisable() {
    _isPlaying = false;
}

void VideoPlayerWrapper::Silence() {
    SoundManager& sounds = SoundManager::Instance();
    sounds.SetStateMusic(false);
    sounds.SetStateSounds(false);
}

}
