/*
 * Fires the start callback, writes one Journal entry, then fires the finish callback.
 */
#include "services/RemoteConfigService.h"

#include "engine/device/Journal.h"

namespace GameFlow {

void RemoteConfigService::InitializeFireBase() {
    firebaseStartInitialCallback();
    engine::Journal::Write("remote-config", "Fetch");
    firebaseFinishInitialCallback();
}

}
