/*
 * Plays a video with music and sounds off, and passes its end on through EventsDispatcher.
 */
#include "ui/start/VideoPlayerWrapper.h"

#include "engine/video/Video.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(VideoPlayerWrapper)

void VideoPlayerWrapper::Play() {
    Silence();
    // Listening starts before Play, so an end raised during that call isn't missed.
    Listen(videoPlayer->OnEnded, &VideoPlayerWrapper::EndVideo);
    videoPlayer->Play();
}

void VideoPlayerWrapper::EndVideo() {
    videoPlayer->OnEnded.RemoveAll(this);
    // Has to come before the event, whose listeners may switch the sound on again.
    Silence();
    EventsDispatcher::Instance().CallVideoFinishedEvent();
}

void VideoPlayerWrapper::Silence() {
    SoundManager& sounds = SoundManager::Instance();
    sounds.SetStateMusic(false);
    sounds.SetStateSounds(false);
}

}
