#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace GameFlow {

/// The device's service for players' names, friends and achievements.
class IGameServices {
public:
    virtual ~IGameServices() = default;

    /// Asks who the player is. Calls back with whether somebody is logged in.
    virtual void Authenticate(std::function<void(bool)> onAnswer) = 0;

    // Empty while nobody is logged in.
    virtual std::string GetLocalUserId() const = 0;
    virtual std::string GetLocalUserName() const = 0;
    virtual std::vector<std::string> GetFriendIds() const = 0;

    /// Calls back with whether the service has accepted the report.
    virtual void ReportProgress(const std::string& achievement, double percent,
                                std::function<void(bool)> onAnswer) = 0;

    static std::shared_ptr<IGameServices> Create();
};

}
