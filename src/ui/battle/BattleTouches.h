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

/// What the player's fingers do in a match: one stick drives, the other one aims, and fingers that hold
/// neither look around. An aim is a vector: its length is the power of the shot.
class BattleTouches : public Component {
    FIELDS(BattleTouches, Component, backgroundButton, aimJoystick, moveJoystick, aimJoystickButton,
           moveJoystickButton, aimJoystickSprite, moveJoystickSprite, aimJoystickSensitivityReduction,
           startTankControlVector)

public:
    NAMED_MEMBER_ENUM(TouchType, int, None = 0, Target = 1, Swipe = 2, Zoom = 3, Tap = 4, TankControl = 5)

    Ref<AdvancedButton> backgroundButton;  ///< Behind everything.
    Ref<engine::Stick> aimJoystick;
    Ref<engine::Stick> moveJoystick;
    Ref<AdvancedButton> aimJoystickButton;
    Ref<AdvancedButton> moveJoystickButton;
    Ref<Sprite> aimJoystickSprite;
    Ref<Sprite> moveJoystickSprite;
    float aimJoystickSensitivityReduction = 360;  ///< Length of a drag at full power; the screen is 640 high.
    Vec3 startTankControlVector = {3500, 3500, 0};  ///< Where two friends aim at first, at half power.

    /// In each step of the match.
    void CustomUpdate();

    /// The player cannot do anything more in this turn.
    void EndTurn();

    /// Whether the player may touch the controls of a tank. Online it must be the player's own.
    static bool CheckOnPossobilityTankController(const Tank& tank);

    void Construct(engine::SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;

private:
    // The fingers come and go.
    void BackgroundButton_OnDown();
    void BackgroundButton_OnUp();
    void SaveLastAimPosition() const;
    void Joystick_OnHold(bool isHeld);

    // What they do meanwhile.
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
    Vec2 _lastStretchVector;  // The present drag began with this aim,
    Vec2 _stretchVector;      // and has come so far.
    Vec2 _beginPosition;      // On the screen, in pixels.
    Vec2 _previousSwipePosition;
    float _previousPinch = 0;  // The way between two fingers.
};

}
