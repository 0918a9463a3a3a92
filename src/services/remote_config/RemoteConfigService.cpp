#include "services/remote_config/RemoteConfigService.h"

#include "engine/device/Journal.h"
#include "services/remote_config/InGameAbTestData.h"
#include "services/remote_config/RemoteConfigSettings.h"

namespace GameFlow {

void RemoteConfigService::InitializeFireBase() {
    firebaseStartInitialCallback();
    engine::Journal::Write("remote-config", "Fetch");
    firebaseFinishInitialCallback();

    _remoteValuesTable = RemoteConfigSettings::Instance().stringTable;
    for (InGameAbTestData* data : _boundData)
        data->SetRemoteValues(_remoteValuesTable);
    firebaseRemoteConfigsDataFetched();
}

void RemoteConfigService::Bind(InGameAbTestData& data) {
    _boundData.push_back(&data);
    data.SetRemoteValues(_remoteValuesTable);
}

}
