#include "progress/gifts/GarageBoxManager.h"

#include "engine/core/Time.h"
#include "online/HTTPRequestManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GarageBoxManager)

void GarageBoxManager::OnEnable() {
    if (_account)
        _account->OnMultiplayerUserInitialized.Add(this, &GarageBoxManager::OnMultiplayerUserInitialized);
}

void GarageBoxManager::OnDisable() {
    if (_account)
        _account->OnMultiplayerUserInitialized.Remove(this, &GarageBoxManager::OnMultiplayerUserInitialized);
}

void GarageBoxManager::OnStart() {
    for (int place = 0; place < boxesCount; ++place)
        _boxes.try_emplace(place);
    if (_account && _account->IsInitialized())
        OnMultiplayerUserInitialized();
}

void GarageBoxManager::OnFrame() {
    _timer.UpdateTimer(Time::RealDelta());
}

void GarageBoxManager::OnMultiplayerUserInitialized() {
    if (HTTPRequestManager::playWithoutNetwork || std::exchange(_isBoxesInitialized, true))
        return;
    ReadDescriptions();
    for (const GarageBoxOnAccount& box : _account->GetBoxes()) {
        const auto known = _temporaryBoxes.find(box.type);
        if (box.kind != TEMPORARY_CHEST_KIND_KEY || known == _temporaryBoxes.end())
            continue;
        known->second.chestUserInfo = box;
        AddNewBoxByType(box.type);
    }
}

void GarageBoxManager::ReadDescriptions() {
    for (const GarageBoxDescription& description : _account->GetDescriptions())
        for (GarageBoxInfo& info : availableBoxInfos) {
            if (info.id != description.id)
                continue;
            info.infoMessage = description;
            if (info.kind == TEMPORARY_CHEST_KIND_KEY)
                _temporaryBoxes[description.name] = info;
            else if (info.kind == IMMEDIATE_CHEST_KIND_KEY)
                _immediateBoxes[description.name] = info;
        }
}

GarageBoxInfo GarageBoxManager::GetBoxInfoByType(const std::string& type) const {
    const auto known = _temporaryBoxes.find(type);
    return known == _temporaryBoxes.end() ? GarageBoxInfo() : known->second;
}

void GarageBoxManager::AddNewBoxByType(const std::string& type) {
    const auto place = std::ranges::find_if(
        _boxes, [](const auto& entry) { return entry.second.state == GarageBoxState::None; });
    if (place == _boxes.end())
        return;
    Box& box = place->second;
    box.info = GetBoxInfoByType(type);
    box.state = GarageBoxState::Waiting;
    if (const auto& finishTime = box.info.chestUserInfo.finishTime) {
        const int seconds = int(*finishTime - _account->GetServerTime());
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
    if (!_account || box == _boxes.end() || !IsAbleToOpen())
        return;
    const GarageBoxInfo& info = box->second.info;
    _account->StartChestTimer(info.chestUserInfo.id, [manager = Ref<GarageBoxManager>(this), boxNumber,
                                                      seconds = info.infoMessage.openTimeInSeconds] {
        if (!manager)
            return;
        manager->ChangeStateByBoxNumber(boxNumber, GarageBoxState::Timer);
        manager->_timer.InitializeTimer(float(seconds), true);
    });
}

void GarageBoxManager::ChangeStateByBoxNumber(int boxNumber, GarageBoxState state) {
    if (const auto box = _boxes.find(boxNumber); box != _boxes.end())
        box->second.state = state;
}

Box GarageBoxManager::InitializeBoxWithNumber(int boxNumber) const {
    const auto box = _boxes.find(boxNumber);
    return box == _boxes.end() ? Box() : box->second;
}

}
