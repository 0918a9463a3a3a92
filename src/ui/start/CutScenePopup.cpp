#include "ui/start/CutScenePopup.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/start/VideoPlayerWrapper.h"

namespace GameFlow {

COMPONENT(CutScenePopup)

void CutScenePopup::OnCreate() {
    Popup::OnCreate();
    skipButton->onClick.Add(this, [this] { videoPlayer->EndVideo(); });
}

void CutScenePopup::Show() {
    Popup::Show();
    videoPlayer->Play();
    EventsDispatcher::Instance().VideoFinished.Add(this, &CutScenePopup::VideoFinished);
}

void CutScenePopup::OnDisable() {
    Popup::OnDisable();
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->VideoFinished.RemoveAll(this);
}

void CutScenePopup::VideoFinished() {
    EventsDispatcher::Instance().VideoFinished.RemoveAll(this);
    SoundManager& sounds = SoundManager::Instance();
    sounds.SetStateMusic(true);
    sounds.SetStateSounds(true);
    AnalyticsManager::Instance().SendTutorialEvent(1);
    Hide("accept");
}

}
