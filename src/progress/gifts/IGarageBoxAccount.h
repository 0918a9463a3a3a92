#pragma once

#include "engine/core/Event.h"
#include "foundation/DateTime.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace GameFlow {

/// A kind of box as the server describes it.
struct GarageBoxDescription {
    int id = 0;
    std::string name;
    int openTimeInSeconds = 0;
    int adReductionTimeInSeconds = 0;  ///< So much less for a video.
    int costReduction = 0;             ///< Gems for not waiting at all.
};

/// A box that lies on the player's account.
struct GarageBoxOnAccount {
    std::string id;
    std::string type;                    ///< The name of its kind.
    std::string kind;                    ///< "TEMPORARY" ones open after a while, "IMMEDIATE" ones at once.
    std::optional<DateTime> finishTime;  ///< As the server's clock shows it; none before it was started.
};

/// The account on a server that the boxes of the garage lie on. GarageBoxManager finds it in the container.
class IGarageBoxAccount {
public:
    engine::Event<> OnMultiplayerUserInitialized;  ///< The player is known, and everything below can be read.

    virtual ~IGarageBoxAccount() = default;
    virtual bool IsInitialized() const { return false; }  ///< That has happened already.
    virtual std::vector<GarageBoxDescription> GetDescriptions() const = 0;
    virtual std::vector<GarageBoxOnAccount> GetBoxes() const = 0;
    virtual DateTime GetServerTime() const = 0;

    /// Calls back when the server has started to count.
    virtual void StartChestTimer(const std::string& id, std::function<void()> onStarted) = 0;
};

}
