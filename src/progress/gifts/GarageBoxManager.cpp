/*
 * Fills the places of the garage from the player's account and runs the one timer that its boxes
 * share. The kinds of boxes and the player's boxes arrive separately; when both are there,
 * ReadDescriptions joins the kinds to the local templates by id, and AddNewBoxByType puts each
 * known temporary box into a free place. An added box is Waiting without a finish time, Timer if
 * that time is still ahead, and Open if it has passed. StartTimerWithBoxNumber asks the server
 * first and changes the box when the answer comes.
 */
#include "progress/gifts/GarageBoxManager.h"

#include "engine/core/Time.h"
#include "foundation/CustomDebug.h"
#include "foundation/DateTime.h"
#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"
#include "online/ServerMapManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GarageBoxManager)

namespace {

/// Reads a time that the server has sent. Returns nothing if the text is missing or not a time.
std::optional<DateTime> ReadTime(const std::optional<std::string>& text) {
    try {
        return text ? std::optional(DateTime::FromIso(*text)) : std::nullopt;
    } catch (const std::exception& error) {
        CustomDebug::LogWarning(std::string("The server has sent a box with a wrong time: ") + error.what());
        return {};
    }
}

}

void GarageBoxManager::OnEnable() {
    // Creates ServerMapManager, which asks the server for the kinds of boxes when the player logs in.
    ServerMapManager::Instance();
    Listen(ServerMapManager::OnServerMapsInitialized, &GarageBoxManager::OnMultiplayerUserInitialized);
    Listen(AccountManager::OnMultiplayerUserInitialized, &GarageBoxManager::OnMultiplayerUserInitialized);
}

void GarageBoxManager::OnStart() {
    // The places must exist before boxes are added, because AddNewBoxByType drops a box that finds
    // no place. The call below covers answers that came before this moment.
    for (int place = 0; place < boxesCount; ++place)
        _boxes.try_emplace(place);
    OnMultiplayerUserInitialized();
}

void GarageBoxManager::OnFrame() {
    _timer.UpdateTimer(Time::RealDelta());
}

// Needs two answers of the server, and is called after each: the player's boxes, and the kinds of boxes.
void GarageBoxManager::OnMultiplayerUserInitialized() {
    const auto& boxes = AccountManager::Instance().GetUser().chests;
    // The flag is set by the last condition, so a call that comes before the data leaves it false
    // and a later one can still succeed. Once set, it keeps the boxes from being added twice.
    if (HTTPRequestManager::playWithoutNetwork || !boxes || ServerMapManager::Instance().Chests.empty() ||
        std::exchange(_isBoxesInitialized, true))
        return;
    ReadDescriptions();
    for (const ChestUserInfo& box : *boxes) {
        const auto known = _temporaryBoxes.find(box.type.value_or(""));
        if (box.kind != TEMPORARY_CHEST_KIND_KEY || known == _temporaryBoxes.end())
            continue;
        // AddNewBoxByType copies this whole entry, so the player's box is written into it first.
        // Two boxes of one type use the entry in turn, each copied before the next overwrites it.
        known->second.chestUserInfo = box;
        AddNewBoxByType(known->first);
    }
}

void GarageBoxManager::ReadDescriptions() {
    for (const ChestInfoMessage& description : ServerMapManager::Instance().Chests)
        for (GarageBoxInfo& info : availableBoxInfos) {
            if (info.id != description.id)
                continue;
            info.infoMessage = description;
            if (info.kind == TEMPORARY_CHEST_KIND_KEY)
                _temporaryBoxes[description.name.value_or("")] = info;
            else if (info.kind == IMMEDIATE_CHEST_KIND_KEY)
                _immediateBoxes[description.name.value_or("")] = info;
        }
}

GarageBoxInfo GarageBoxManager::GetBoxInfoByType(const std::string& type) const {
    const auto known = _temporaryBoxes.find(type);
    return known == _temporaryBoxes.end() ? GarageBoxInfo() : known->second;
}

void GarageBoxManager::AddNewBoxByType(const std::string& type) {
    // The map is ordered by place number, so the lowest empty place is taken.
    const auto place = std::ranges::find_if(
        _boxes, [](const auto& entry) { return entry.second.state == GarageBoxState::None; });
    if (place == _boxes.end())
        return;
    Box& box = place->second;
    box.info = GetBoxInfoByType(type);
    box.state = GarageBoxState::Waiting;
    if (const auto finishTime = ReadTime(box.info.chestUserInfo.finishTime)) {
        const auto now = ReadTime(AccountManager::Instance().GetUser().serverTime);
        // A finish time of 12:00 and a server time of 11:00 give 3600 seconds and the state Timer;
        // zero or less gives Open.
        const int seconds = int(*finishTime - now.value_or(DateTime::Now()));
        box.state = seconds > 0 ? GarageBoxState::Timer : GarageBoxState::Open;
        if (seconds > 0)
            _timer.InitializeTimer(float(seconds), true);
    }
    OnBoxAdded();
}

bool GarageBoxManager::IsAbleToOpen() const {
    return std::ranges::none_of(
        _boxes, [](const auto& entry) { return entry.second.state == GarageBoxState::Timer; });
}

void GarageBoxManager::StartTimerWithBoxNumber(int boxNumber) {
    const auto box = _boxes.find(boxNumber);
    if (box == _boxes.end() || !IsAbleToOpen())
        return;
    const GarageBoxInfo& info = box->second.info;
    // The answer may come after the manager is gone, so the handler keeps a Ref and checks it. It
    // copies the number and the seconds, because info is only a reference into the map.
    const auto start = [manager = Ref<GarageBoxManager>(this), boxNumber,
                        seconds = info.infoMessage.OpenTimeInSeconds()](HTTPRequest&, const HttpAnswer*) {
        if (!manager)
            return;
        manager->ChangeStateByBoxNumber(boxNumber, GarageBoxState::Timer);
        manager->_timer.InitializeTimer(float(seconds), true);
    };
    AccountManager::Instance().StartChestTimer(info.chestUserInfo._id.value_or(""), start);
}

void GarageBoxManager::ChangeStateByBoxNumber(int boxNumber, GarageBoxState state) {
    if (const auto box = _boxes.find(boxNumber); box != _boxes.end())
        box->second.state = state;
}

Box GarageBoxManager::InitializeBoxWithNumber(int boxNumber) const {
    const auto box = _boxes.find(boxNumber);
    // This is a copy, so changing it doesn't change the garage; ChangeStateByBoxNumber does that.
    return box == _boxes.end() ? Box() : box->second;
}

}
