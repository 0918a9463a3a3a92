#include "ui/menu/garage/GarageBackground.h"

#include "engine/Game.h"
#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "progress/GUITank.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(GarageBackground)

namespace {

// Each tank has its own sounds; one without any takes the general template.
const GarageTank& FindTemplate(TankType type) {
    Templates& templates = Game::Get().templates;
    const AnyTemplate own = templates.Find("GarageTank." + std::string(NameOf(type)));
    return *(own ? own : templates.Find("GarageTank")).GetObject()->Find<GarageTank>();
}

}

void GarageBackground::OnCreate() {
    EventsDispatcher::Instance().OnChangeGarageTankPosition.Add(this,
                                                                &GarageBackground::ChangePositionGarage);
    ChangeSelectedTank(VXWrapper::Instance().GetSelectedTank().type);
}

void GarageBackground::ChangeSelectedTank(TankType type) {
    _selectedTank = type;
    GetGarageTank(type);
    for (const auto& tank : _tanks)
        if (tank->CachedTankType() == type)
            tank->ShowTank();
        else
            tank->HideTank();
    OnSelectedTankChanged(type);
}

GarageTank& GarageBackground::GetGarageTank(TankType type) {
    const TankType wanted = type == TankType::None ? _selectedTank : type;
    for (const auto& tank : _tanks)
        if (tank->CachedTankType() == wanted)
            return *tank;
    GarageTank& tank = Instantiate(FindTemplate(wanted), *tanksPreviewAnchor);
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
