#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace GameFlow {

/// The service of the phone in which players have a name, friends and achievements. Create says who it is.
class IGameServices {
public:
    virtual ~IGameServices() = default;

    /// Asks who the player is. The answer comes later: whether anybody is logged in.
    virtual void Authenticate(std::function<void(bool)> onAnswer) = 0;

    // Empty while nobody is logged in.
    virtual std::string GetLocalUserId() const = 0;
    virtual std::string GetLocalUserName() const = 0;
    virtual std::vector<std::string> GetFriendIds() const = 0;

    /// Tells how far the player is with an achievement. The answer comes later: whether that is known now.
    virtual void ReportProgress(const std::string& achievement, double percent,
                                std::function<void(bool)> onAnswer) = 0;

    static std::shared_ptr<IGameServices> Create();
};

}
