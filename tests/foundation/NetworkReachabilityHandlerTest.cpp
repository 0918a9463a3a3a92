/*
 * Changes the reachability of a simulated device and checks when the handler notices. It looks
 * again each second while there is no network, reports the first one it finds and then stops
 * looking.
 */
#include "foundation/NetworkReachabilityHandler.h"

#include "tests/EngineTest.h"

#include "engine/device/Device.h"

namespace GameFlow {

using engine::Reachability;

class NetworkReachabilityHandlerTest : public engine::EngineTest {
protected:
    NetworkReachabilityHandler& Create(Reachability reachability) {
        // Must be set before the handler is first asked for, because that is when it takes its
        // initial status.
        device.options.reachability = reachability;
        NetworkReachabilityHandler& handler = NetworkReachabilityHandler::Instance();
        handler.NetworkReachabilityStatusChanged.Add(this,
                                                     [this](Reachability now) { heard.push_back(now); });
        return handler;
    }

    engine::Device device;
    std::vector<Reachability> heard;
};

TEST_F(NetworkReachabilityHandlerTest, ChecksForANetworkEachSecondUntilThereIsOne) {
    const auto& handler = Create(Reachability::None);
    device.options.reachability = Reachability::Carrier;
    // The handler waits in game time, so while the scale is 0 no check is made, however many
    // frames pass.
    engine::Time::SetScale(0);
    Advance(20);
    EXPECT_EQ(handler.GetNetworkStatus(), Reachability::None);
    engine::Time::SetScale(1);
    // Just enough frames for the wait of one second to end.
    Advance(11);
    EXPECT_EQ(handler.GetNetworkStatus(), Reachability::Carrier);
    device.options.reachability = Reachability::LocalNetwork;
    Advance(20);
    // The later change to the local network isn't reported, because the checks ended with the
    // first network.
    EXPECT_EQ(heard, std::vector{Reachability::Carrier});
}

TEST_F(NetworkReachabilityHandlerTest, DoesNotCheckAgainOnceThereWasANetwork) {
    const auto& handler = Create(Reachability::LocalNetwork);
    device.options.reachability = Reachability::None;
    Advance(20);
    // A lost network goes unnoticed too: the status is the one found at the start.
    EXPECT_EQ(handler.GetNetworkStatus(), Reachability::LocalNetwork);
    EXPECT_TRUE(heard.empty());
}

}
