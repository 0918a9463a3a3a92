/*
 * Plays a video on its owner object while a mute is held under one reason. The Video component is
 * made on first use by GetVideo, so StartVideo and RepositionForCell may come in either order. The
 * mute is lifted when the video ends or when this component is disabled.
 */
#include "unused/battle/VideoMesh.h"

#include "engine/video/Video.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(VideoMesh)

namespace {

constexpr float AspectRatio = 2.165f;
constexpr auto MuteReason = "video";

}

engine::Video& VideoMesh::GetVideo() {
    if (auto* video = GetOwner().Find<engine::Video>())
        return *video;
    auto& video = GetOwner().Add<engine::Video>();
    // videoName is read only when the Video is created; a later change doesn't reach it.
    video.file = videoName;
    video.OnEnded.Add(this, &VideoMesh::Video_OnEnded);
    return video;
}

void VideoMesh::StartVideo() {
    isMustDisableMusicOnDisable = false;
    SoundManager::Instance().MuteAll(MuteReason);
    GetVideo().Play();
}

void VideoMesh::Video_OnEnded() {
    SoundManager::Instance().UnmuteAll(MuteReason);
    OnVideoFinish();
}

void VideoMesh::RepositionForCell(const LayoutCellInfo& cell) {
    // Only the cell's height counts: 100 gives a rectangle 216.5 wide and 100 high, centred on the
    // origin.
    const float height = cell.cellRect.height;
    const float width = height * AspectRatio;
    GetVideo().Fill({-width / 2, -height / 2, width, height});
}

void VideoMesh::OnDisable() {
    // The manager may be gone by now, and then there is nothing to unmute.
    AudioManager* audio = AudioManager::InstanceIfExist();
    if (!audio)
        return;
    audio->GetSoundManager().UnmuteAll(MuteReason);
    if (isMustDisableMusicOnDisable)
        audio->GetSoundManager().StopAudioWithKey("musicInGame_0");
}

}
