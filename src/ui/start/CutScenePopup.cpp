/*
 * Shows the opening film and, when it has ended, restores the sound, reports a tutorial step and
 * closes.
 */
#include "ui/start/CutScenePopup.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/start/VideoPlayerWrapper.h"

namespace GameFlow {

COMPONENT(CutScenePopup)

void CutScenePopup::Show() {
    Popup::Show();
    videoPlayer->Play();
    Listen(EventsDispatcher::Instance().VideoFinished, &CutScenePopup::VideoFinished);
}

void CutScenePopup::VideoFinished() {
    // The dispatcher is shared, so the subscription ends here, or the end of a later video would
    // run these steps again.
    EventsDispatcher::Instance().VideoFinished.RemoveAll(this);
    SoundManager& sounds = SoundManager::Instance();
    sounds.SetStateMusic(true);
    sounds.SetStateSounds(true);
    AnalyticsManager::Instance().SendTutorialEvent(1);
    Hide("accept");
}

}
