/*
 * Checks that the service goes on giving the id it got first, and takes up the player's refusal
 * only when a call asks for a reset.
 */
#include "tests/EngineTest.h"

#include "engine/device/Device.h"
#include "unused/services/AdvertisingIdentifierService.h"

namespace GameFlow {

using AdvertisingIdentifierServiceTest = engine::EngineTest;

TEST_F(AdvertisingIdentifierServiceTest, KeepsTheIdUntilItIsReset) {
    engine::Device device({.advertisingId = "tea"});
    AdvertisingIdentifierService service;
    engine::Lines ids;
    const auto note = [&](const std::string& id) { ids.push_back(id); };
    // Must follow the construction of device and service: "tea" can then come only from a value
    // kept earlier.
    device.options.advertisingId.clear();  // From now on, the player refuses to share the advertising id.
    service.GetAdvertisingIdentifier(note);
    service.GetAdvertisingIdentifier(note, true);
    EXPECT_EQ(ids, (engine::Lines{"tea", AdvertisingIdentifierService::DefaultAdvertisingId}));
}

}
