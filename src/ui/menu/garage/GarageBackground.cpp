#include "ui/menu/garage/GarageBackground.h"

#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(GarageBackground)

void GarageBackground::OnCreate() {
    EventsDispatcher::Instance().OnChangeGarageTankPosition.Add(this,
                                                                &GarageBackground::ChangePositionGarage);
    ChangeSelectedTank(VXWrapper::GetSelectedTank().type);
}

void GarageBackground::ChangeSelectedTank(TankType type) {
    GetGarageTank(type);
    OnSelectedTankChanged(type);
    LevelManager::Instance().GarageSelectedTankType = type;
    HideTanks();
}

void GarageBackground::HideTanks() {
    for (const auto& tank : _tanks)
        if (tank->CachedTankType() == LevelManager::Instance().GarageSelectedTankType)
            tank->ShowTank();
        else
            tank->HideTank();
}

GarageTank& GarageBackground::GetGarageTank(TankType type) {
    const TankType wanted = type == TankType::None ? LevelManager::Instance().GarageSelectedTankType : type;
    for (const auto& tank : _tanks)
        if (tank->CachedTankType() == wanted)
            return *tank;
    const GUITank& info = *ContentManager::Instance().GetTankByType(wanted);
    GarageTank& tank = Instantiate(info.GetGarageTankTemplate(), *tanksPreviewAnchor);
    tank.InitTank(wanted);
    return *_tanks.emplace_back(tank);
}

void GarageBackground::ChangeVisibilityBackground(bool isVisible) {
    backgroundObject->SetActive(isVisible);
}

void GarageBackground::ChangeVisibilityShowroom(bool isVisible) {
    showroom->SetActive(isVisible);
}

void GarageBackground::ChangePositionGarage(Vec2 position) {
    tanksPreviewAnchor->Find<Rectangle>()->SetOffset(position);
}

}
