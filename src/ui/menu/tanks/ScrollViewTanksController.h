#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(TankType)
class BaseButtonTankController;

/// A list of all tanks, in which the player selects one. Several windows have subclasses of their own.
class ScrollViewTanksController : public Component {
    FIELDS(ScrollViewTanksController, Component, buttonTankController, parentButtonsTank)

public:
    Event<TankType> OnChangeTank;  ///< Raised when the player selects a tank, also if it was selected before.

    Template<BaseButtonTankController> buttonTankController;
    Ref<SceneObject> parentButtonsTank;

    using ButtonTankControllers = std::map<TankType, Ref<BaseButtonTankController>>;
    const ButtonTankControllers& TankButtons() const { return _buttonTankControllers; }
    TankType GetCurrentSelectTankType() const { return _currentSelectTankType; }
    const Ref<BaseButtonTankController>& GetCurrentButtonTank() const { return _currentButtonTank; }

    static bool IsOpenTank(TankType type);
    static std::string GetSpriteTank(TankType type);

    /// Called when the list appears. Does nothing before the first frame, when there are no buttons yet.
    void TrySelectDefaultTank();

    virtual void UpdateViewTanks();  ///< Updates all buttons, for example after a purchase.

    void TakeOffPadlock();  ///< Removes the padlock of the selected tank after its purchase.
    virtual void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType);

    void OnCreate() override;
    void OnStart() override;

protected:
    virtual void SelectDefaultTank();
    virtual void InitializeButton(BaseButtonTankController& button, TankType type) const;

    void Select(TankType type);  ///< Does nothing if the tank has no button.
    void ScrollToCurrentTank() const;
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
