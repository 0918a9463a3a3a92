#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class SignalBus;
class Stick;
}

namespace GameFlow {

DECLARE_ENUM(LevelState)
class AdvancedButton;
class Tank;

/// Handles the player's touches in a match: one stick drives, the other one aims, and touches outside of both
/// move and zoom the camera. An aim is a vector whose length goes from 0 to aimJoystickSensitivityReduction,
/// which is full power.
class BattleTouches : public Component {
    FIELDS(BattleTouches, Component, backgroundButton, aimJoystick, moveJoystick, aimJoystickButton,
           moveJoystickButton, aimJoystickSprite, moveJoystickSprite, aimJoystickSensitivityReduction,
           startTankControlVector)

public:
    NAMED_MEMBER_ENUM(TouchType, int, None = 0, Target = 1, Swipe = 2, Zoom = 3, Tap = 4, TankControl = 5)

    /// As large as the screen, behind all other buttons. Receives the touches that no other button takes.
    Ref<AdvancedButton> backgroundButton;
    Ref<engine::Stick> aimJoystick;
    Ref<engine::Stick> moveJoystick;
    Ref<AdvancedButton> aimJoystickButton;
    Ref<AdvancedButton> moveJoystickButton;
    Ref<Sprite> aimJoystickSprite;
    Ref<Sprite> moveJoystickSprite;
    /// Length of a drag that aims at full power. The screen is 640 units high.
    float aimJoystickSensitivityReduction = 360;
    /// First aim of both tanks if two players share a device. Only the direction counts: the power is 0.5.
    Vec3 startTankControlVector = {3500, 3500, 0};

    void CustomUpdate();  ///< Called in each physics step.

    void EndTurn();  ///< Ends the player's control until the next turn.

    /// Whether the player may control this tank: online only the own tank until it fires, otherwise always.
    static bool CheckOnPossobilityTankController(const Tank& tank);

    void Construct(engine::SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;

private:
    // React to the beginning and the end of touches, on the sticks or elsewhere.
    void BackgroundButton_OnDown();
    void BackgroundButton_OnUp();
    void SaveLastAimPosition() const;  // When the finger leaves the aiming stick.
    void Joystick_OnHold(bool isHeld);
    void AimJoystick_OnDrag();

    // Drive, aim, and move the camera. Called by CustomUpdate.
    void GetJoystickInput();
    void MoveControl();
    void OnDrag();
    void SetDrag(Vec2 stretch) const;
    void OnTouch();

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void PrepareAims() const;

    engine::SignalBus* _signalBus = nullptr;
    TouchType _touchType = TouchType::None;
    bool _isControlsDisable = false;
    Vec2 _lastStretchVector;  // The aim at which the player's drag began.
    Vec2 _stretchVector;      // The current aim of the player.
    Vec2 _beginPosition;      // Position where the touch began, in pixels.
    Vec2 _previousSwipePosition;
    float _previousPinch = 0;  // Distance between the two fingers that zoom.
};

}
