#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(TankType)
class BaseButtonTankController;

/// A row with all tanks, from which the player chooses. Each screen that has one adds what it needs.
class ScrollViewTanksController : public Component {
    FIELDS(ScrollViewTanksController, Component, buttonTankController, parentButtonsTank)

public:
    Event<TankType> OnChangeTank;  ///< The player looks at another tank, or at the same one again.

    Template<BaseButtonTankController> buttonTankController;
    Ref<SceneObject> parentButtonsTank;

    using ButtonTankControllers = std::map<TankType, Ref<BaseButtonTankController>>;
    const ButtonTankControllers& TankButtons() const { return _buttonTankControllers; }
    TankType GetCurrentSelectTankType() const { return _currentSelectTankType; }
    const Ref<BaseButtonTankController>& GetCurrentButtonTank() const { return _currentButtonTank; }

    static bool IsOpenTank(TankType type);
    static std::string GetSpriteTank(TankType type);

    /// Chooses the tank with which the row begins. Before the first frame there is none.
    void TrySelectDefaultTank();

    /// A tank was bought: shows all of them anew.
    virtual void UpdateViewTanks();

    /// It was the one that the player looks at, who has it now.
    void TakeOffPadlock();
    virtual void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType);

    void OnCreate() override;
    void OnStart() override;

protected:
    virtual void SelectDefaultTank();
    virtual void InitializeButton(BaseButtonTankController& button, TankType type) const;

    /// Chooses a tank by its type. One without a button changes nothing.
    void Select(TankType type);
    BaseButtonTankController* FindButton(TankType type) const;

    template<typename Controller>
    Controller* FindButton(TankType type) const {
        return dynamic_cast<Controller*>(FindButton(type));
    }

private:
    void MakeButtons();

    ButtonTankControllers _buttonTankControllers;
    TankType _currentSelectTankType{};
    Ref<BaseButtonTankController> _currentButtonTank;
};

}
