/*
 * Stands in for a bidding company that never has an offer. Each request is written to the journal
 * and answered after the call has returned, unless Discard or the destructor cancels it first.
 */
#include "ads/mediation/IPreBid.h"
#include "engine/core/Wait.h"
#include "engine/device/Journal.h"

#include <map>

namespace GameFlow {

namespace {

/// Answers every request with "no bidders".
class LocalPreBid : public IPreBid {
public:
    ~LocalPreBid() override {
        for (auto& [module, answer] : _answers)
            answer.Cancel();
    }

    void Start(const std::string& appId, const std::string&, bool) override {
        engine::Journal::Write("pre-bid", "Start", {{"app", appId}});
    }

    void Request(const Slot& slot, std::function<void(const Answer&)> onAnswer) override {
        engine::Journal::Write("pre-bid", "Request", {{"slot", slot.id}});
        // Pending answers are grouped by the kind of advertisement, not by the slot's id.
        _answers[slot.module].Add(engine::After(0, [onAnswer = std::move(onAnswer)] {
            onAnswer({false, "no bidders"});
        }));
    }

    // Cancels all pending answers for this kind, even those for slots with another id. A new token
    // takes the old one's place, so later requests aren't affected by the cancelling. Without a
    // pending request, this does nothing noticeable.
    void Discard(const Slot& slot) override { std::exchange(_answers[slot.module], {}).Cancel(); }

private:
    std::map<AdModule, engine::CancelToken> _answers;
};

}

std::shared_ptr<IPreBid> IPreBid::Create() {
    return std::make_shared<LocalPreBid>();
}

}
