/*
 * Refuses game service requests: logins and progress reports are written to the Journal and
 * answered with false, while the ids, names and friends stay empty.
 */
#include "engine/device/Journal.h"
#include "services/platform/IGameServices.h"

namespace GameFlow {

namespace {

/// Nobody is ever logged in.
class LocalGameServices : public IGameServices {
public:
    void Authenticate(std::function<void(bool)> onAnswer) override {
        engine::Journal::Write("gameServices", "Authenticate");
        // The answer comes before Authenticate returns, so the caller's state must be ready
        // beforehand. An empty function would throw std::bad_function_call here.
        onAnswer(false);
    }
    void ReportProgress(const std::string& achievement, double percent,
                        std::function<void(bool)> onAnswer) override {
        engine::Journal::Write("gameServices", "ReportProgress",
                               {{"achievement", achievement}, {"percent", percent}});
        onAnswer(false);
    }
    std::string GetLocalUserId() const override { return {}; }
    std::string GetLocalUserName() const override { return {}; }
    std::vector<std::string> GetFriendIds() const override { return {}; }
};

}

std::shared_ptr<IGameServices> IGameServices::Create() {
    return std::make_shared<LocalGameServices>();
}

}
