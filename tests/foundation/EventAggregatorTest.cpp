/*
 * Sends events over a bus to functions and to an object with several handlers, and checks who
 * receives them, in which order and how subscriptions end. An object can subscribe to a single
 * event type or, as an IAnyEventSubscriber, as a whole. Publishing starts the handlers at once and
 * returns a task that finishes when they have. The handlers leave their traces in a global counter
 * and in the fields of the butler.
 */
#include "foundation/events/EventAggregator.h"

#include "tests/EngineTest.h"

#include "foundation/events/EventDispatcher.h"

namespace Modules::Trellis::Ioc {

struct KettleBoiled : IEvent {
    int cups = 0;
};
struct MilkIsOut : IEvent {};
struct MilkIsSour : MilkIsOut {
    using BaseEvent = MilkIsOut;
};

// Global because Count is a plain function and has no object to count in. The fixture sets it back
// to 0 for each test.
static int calls = 0;

static engine::Task<> Count(const KettleBoiled&) {
    ++calls;
    co_return;
}

struct Butler : IEventSubscriber<KettleBoiled>, IEventSubscriber<MilkIsOut> {
    engine::Task<> OnHandleEventAsync(const KettleBoiled& event) override {
        co_await engine::Seconds(1);
        // The event is read a second after it was published, when the publisher's temporary is
        // long gone, so it has to be kept until the handlers finish.
        cups += event.cups;
    }
    engine::Task<> OnHandleEventAsync(const MilkIsOut&) override {
        ++walks;
        co_return;
    }
    int cups = 0;
    int walks = 0;
};

class EventAggregatorTest : public engine::EngineTest {
protected:
    EventAggregatorTest() { calls = 0; }

    EventAggregator bus;
    Butler butler;
};

TEST_F(EventAggregatorTest, PassesEventsToTheirSubscribers) {
    bus.AddSubscriber(static_cast<IAnyEventSubscriber&>(butler));
    bus.AddSubscriber<KettleBoiled>(&Count);
    // The empty braces stand for the base IEvent, and the 3 is the number of cups.
    const engine::Task<> serving = bus.PublishEventAsync(KettleBoiled{{}, 3});
    bus.PublishEventAsync(MilkIsOut());
    EXPECT_EQ(calls, 1);
    EXPECT_EQ(butler.walks, 1);
    EXPECT_FALSE(serving.IsFinished()) << "the butler's handler takes a second";
    Advance(12);
    EXPECT_TRUE(serving.IsFinished());
    EXPECT_EQ(butler.cups, 3);
}

TEST_F(EventAggregatorTest, WarnsOnlyIfAnEventIsPassedDirectlyToAWrongSubscriber) {
    struct DoorbellRang : IEvent {};
    engine::Lines said;
    // The log function is shared by the whole program, so the old one is kept and put back below.
    const auto before =
        std::exchange(engine::Log::onInfo, [&](const std::string& text) { said.push_back(text); });
    bus.AddSubscriber(static_cast<IAnyEventSubscriber&>(butler));
    // On the bus it is normal that nobody handles an event, so this stays silent.
    bus.PublishEventAsync(DoorbellRang());
    EXPECT_TRUE(said.empty());
    EXPECT_FALSE(ComplexSubscriberDescriptor(butler).PublishEventAsync(DoorbellRang()));
    engine::Log::onInfo = before;
    ASSERT_EQ(said.size(), 1u);
    EXPECT_NE(said[0].find("DoorbellRang' to subscriber of type 'Modules"), std::string::npos) << said[0];
}

TEST_F(EventAggregatorTest, ObjectsAlsoGetEventsWhoseBaseEventTheyHandle) {
    bus.AddSubscriber<MilkIsOut>(butler);
    bus.PublishEventAsync(MilkIsSour());
    EXPECT_EQ(butler.walks, 0) << "a subscription to one type doesn't include derived events";
    bus.AddSubscriber(static_cast<IAnyEventSubscriber&>(butler));
    bus.PublishEventAsync(MilkIsSour());
    // Exactly one walk: the subscription as a whole brings the derived event, and the older one to
    // MilkIsOut still doesn't.
    EXPECT_EQ(butler.walks, 1);
}

TEST_F(EventAggregatorTest, TheSameSubscriberIsAddedAndRemovedOnce) {
    const auto token = bus.AddSubscriber<MilkIsOut>(butler);
    EXPECT_EQ(bus.AddSubscriber<MilkIsOut>(butler), token);
    EXPECT_EQ(bus.GetSubscribersCount(), 1);
    EXPECT_TRUE(bus.RemoveSubscriber(token));
    EXPECT_FALSE(bus.RemoveSubscriber(token));
    EXPECT_FALSE(bus.RemoveSubscriber(nullptr));
    // With no subscribers there is nothing to wait for, and the task is finished from the start.
    EXPECT_TRUE(bus.PublishEventAsync(MilkIsOut()).IsFinished());
    EXPECT_EQ(butler.walks, 0);
}

TEST_F(EventAggregatorTest, SubscriptionsCanBeRemovedByTheirSubscriber) {
    bus.AddSubscriber<KettleBoiled>(&Count);
    bus.AddSubscriber<KettleBoiled>(&Count);
    bus.AddSubscriber(static_cast<IAnyEventSubscriber&>(butler));
    const auto scope = bus.CreateScope();
    scope->AddSubscriber<MilkIsOut>(butler);
    // Count is there once despite two calls, the butler as a whole is the second, and the
    // subscription made through the scope also counts on the bus.
    EXPECT_EQ(bus.GetSubscribersCount(), 3);
    EXPECT_FALSE(bus.RemoveSubscriber<KettleBoiled>(butler)) << "the butler has subscribed as a whole";
    EXPECT_TRUE(bus.RemoveSubscriber<KettleBoiled>(&Count));
    EXPECT_FALSE(bus.RemoveSubscriber<KettleBoiled>(&Count));
    const EventHandler<KettleBoiled> handler = [](const KettleBoiled& event) { return Count(event); };
    // Lambdas can't be compared with each other, yet the same handler is recognised, gets the same
    // token and can be removed again.
    EXPECT_EQ(bus.AddSubscriber(handler), bus.AddSubscriber(handler));
    EXPECT_TRUE(bus.RemoveSubscriber(handler));
    EXPECT_TRUE(scope->RemoveSubscriber<MilkIsOut>(butler));
    EXPECT_EQ(scope->GetSubscribersCount(), 0);
    EXPECT_TRUE(bus.RemoveSubscriber(static_cast<IAnyEventSubscriber&>(butler)));
    EXPECT_EQ(bus.GetSubscribersCount(), 0);
}

TEST_F(EventAggregatorTest, SubscribersAddedDuringAnEventGetTheNextOne) {
    bus.AddSubscriber(EventHandler<KettleBoiled>([this](const KettleBoiled&) {
        // Runs again with the second event, but Count is already subscribed by then and isn't
        // added twice.
        bus.AddSubscriber(EventHandler<KettleBoiled>(&Count));
        return engine::All({});
    }));
    bus.PublishEventAsync(KettleBoiled());
    EXPECT_EQ(calls, 0);
    bus.PublishEventAsync(KettleBoiled());
    EXPECT_EQ(calls, 1);
}

TEST_F(EventAggregatorTest, AScopeEndsOnlyItsOwnSubscriptions) {
    bus.AddSubscriber(EventHandler<KettleBoiled>(&Count));
    {
        EventAggregator::Scope scope(bus);
        scope.AddSubscriber(static_cast<IAnyEventSubscriber&>(butler));
        EXPECT_EQ(bus.GetSubscribersCount(), 2);
    }
    // The end of the scope has removed the butler, while Count, added directly to the bus,
    // remains.
    bus.PublishEventAsync(MilkIsOut());
    bus.PublishEventAsync(KettleBoiled());
    EXPECT_EQ(butler.walks, 0);
    EXPECT_EQ(calls, 1);
}

TEST_F(EventAggregatorTest, EmptyFunctionsAreNotAdded) {
    EXPECT_FALSE(bus.AddSubscriber(EventHandler<KettleBoiled>()));
    EXPECT_EQ(bus.GetSubscribersCount(), 0);
}

TEST_F(EventAggregatorTest, ExceptionsOfSubscribersReachThePublisher) {
    bus.AddSubscriber<KettleBoiled>(butler);
    // Not a coroutine, so it throws right when it is called and not through a task.
    bus.AddSubscriber(EventHandler<KettleBoiled>(
        [](const KettleBoiled&) -> engine::Task<> { throw std::runtime_error("No tea"); }));
    bus.AddSubscriber<KettleBoiled>(&Count);
    EXPECT_THROW(bus.PublishEventAsync(KettleBoiled{{}, 3}), std::runtime_error);
    // Subscribers are called in the order they were added, and the exception keeps the later ones
    // from being called.
    EXPECT_EQ(calls, 0);
    Advance(12);
    EXPECT_EQ(butler.cups, 3) << "the butler was called before the exception";

    const auto token =
        EventDispatcher::Subscribe<MilkIsOut>([](const MilkIsOut&) { throw std::runtime_error("No milk"); });
    EXPECT_THROW(EventDispatcher::Dispatch(MilkIsOut()), std::runtime_error);
    // EventDispatcher is static and doesn't end with the fixture, so the subscription is removed
    // by hand.
    EventDispatcher::Unsubscribe(token);
}

}
