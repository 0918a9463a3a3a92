/*
 * Translates the player's account and the server's shop into the boxes that the garage works with.
 * Two server events, in either order, set their flags through Know, which raises
 * OnMultiplayerUserInitialized once both are set. The getters build their results from the
 * managers at each call, so only the flags are kept here.
 */
#include "progress/gifts/GarageBoxAccount.h"

#include "foundation/CustomDebug.h"
#include "online/AccountManager.h"
#include "online/ServerMapManager.h"

namespace GameFlow {

namespace {

/// None if there is no such moment, whatever the service says.
std::optional<DateTime> ReadTime(const std::optional<std::string>& text) {
    try {
        // Missing text gives nothing silently; only text that FromIso refuses with an exception is
        // logged.
        return text ? std::optional(DateTime::FromIso(*text)) : std::nullopt;
    } catch (const std::exception& error) {
        CustomDebug::LogWarning(std::string("A box has no time: ") + error.what());
        return {};
    }
}

}

GarageBoxAccount::GarageBoxAccount() {
    ServerMapManager::Instance();  // Asks for the shop when the player logs in.
    AccountManager::OnMultiplayerUserInitialized.Add(
        this, [this] { Know(_hasUser); });
    ServerMapManager::OnServerMapsInitialized.Add(this, [this] { Know(_hasShop); });
}

GarageBoxAccount::~GarageBoxAccount() {
    // Both handlers hold this object's address, and the events belong to their classes, so they
    // would call a destroyed object if they stayed.
    AccountManager::OnMultiplayerUserInitialized.RemoveAll(this);
    ServerMapManager::OnServerMapsInitialized.RemoveAll(this);
}

// Nobody knows which of them comes first.
void GarageBoxAccount::Know(bool& part) {
    part = true;
    // Once both flags are set, each later event raises this again, so a listener must bear
    // repeated calls.
    if (IsInitialized())
        OnMultiplayerUserInitialized();
}

std::vector<GarageBoxDescription> GarageBoxAccount::GetDescriptions() const {
    std::vector<GarageBoxDescription> descriptions;
    for (const ChestInfoMessage& chest : ServerMapManager::Instance().GetChests())
        descriptions.push_back({chest.id, chest.name.value_or(""), chest.OpenTimeInSeconds(),
                                chest.AdReductionTimeInSeconds(), chest.costReduction});
    return descriptions;
}

std::vector<GarageBoxOnAccount> GarageBoxAccount::GetBoxes() const {
    std::vector<GarageBoxOnAccount> boxes;
    const MultiplayerUser& user = AccountManager::Instance().GetUser();
    for (const ChestUserInfo& chest : user.chests.value_or(std::vector<ChestUserInfo>())) {
        GarageBoxOnAccount& box = boxes.emplace_back();
        box.id = chest._id.value_or("");
        box.type = chest.type.value_or("");
        box.kind = chest.kind.value_or("");
        box.finishTime = ReadTime(chest.finishTime);
    }
    return boxes;
}

DateTime GarageBoxAccount::GetServerTime() const {
    // The device's clock counts only if the server time is missing or unreadable.
    return ReadTime(AccountManager::Instance().GetUser().serverTime).value_or(DateTime::Now());
}

void GarageBoxAccount::StartChestTimer(const std::string& id, std::function<void()> onStarted) {
    AccountManager::Instance().StartChestTimer(
        id, [onStarted = std::move(onStarted)](HTTPRequest&, const HttpAnswer*) { onStarted(); });
}

}
