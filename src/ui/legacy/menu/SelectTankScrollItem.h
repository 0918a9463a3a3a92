#pragma once

#include "foundation/windows/animations/AnimationBase.h"
#include "ui/legacy/menu/IScrollItem.h"
#include "ui/legacy/menu/TankSelectionType.h"

namespace GameFlow {

class GUITank;

/// A tank in TankSelectionPanel. Grows towards the middle, and has marks for the players who have chosen it.
class SelectTankScrollItem : public Component, public IScrollItem {
    FIELDS(SelectTankScrollItem, Component, animation, _tankIcon, _graphicsObject, effectUpgradeTank,
           _maxSize, _minSize, _minSelectionSize, _basicSelectionCircle, _firstPlayerSelectionObject,
           _secondPlayerSelectionObject, _bothPlayersSelectionObject, _tournamentSelectionObject,
           _tournamentText, usedObject)

public:
    static constexpr int InitializationDelay = 10;  ///< Milliseconds until the animation of the tank starts.

    Ref<AnimationBase> animation;
    Ref<SceneObject> effectUpgradeTank;
    Ref<SceneObject> usedObject;  ///< A mark for a tank that rests after winning a tournament.

    const GUITank& GetTank() const { return *_tank; }
    void SetTank(const GUITank& tank);
    Rectangle& Rect() const override;
    void SetVisibilityState(float stateParam) override;
    void SetStateEffect(bool isActivate);
    void SetSelectionType(TankSelectionType selectionType);

    /// Chooses this tank for the player or the tournament position that selectionType names. If isLocked is
    /// false, only lets the tank be chosen again.
    void LockSelection(bool isLocked, TankSelectionType selectionType);

    void OnEnable() override;

private:
    Task<> PlayAnimation();
    void ShowIcon();

    Ref<Sprite> _tankIcon;
    Ref<SceneObject> _graphicsObject;
    float _maxSize = 0.8f;
    float _minSize = 0.8f;
    float _minSelectionSize = 0.3f;
    Ref<SceneObject> _basicSelectionCircle;
    Ref<SceneObject> _firstPlayerSelectionObject;
    Ref<SceneObject> _secondPlayerSelectionObject;
    Ref<SceneObject> _bothPlayersSelectionObject;
    Ref<SceneObject> _tournamentSelectionObject;
    Ref<Text> _tournamentText;
    const GUITank* _tank = nullptr;
    bool _isLocked = false;  // If true, the tank is already chosen for the current match.
};

}
