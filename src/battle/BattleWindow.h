#pragma once

#include "battle/UpperCornerEffectType.h"
#include "engine/core/Enum.h"
#include "engine/core/Ref.h"

#include <string>

namespace engine {
class SceneObject;
}

namespace GameFlow {

DECLARE_ENUM(WeaponOnTerrainType)
class SharingDamageInfo;
class Tank;

/// What matches and tanks need from the window that shows them. A match can also run without a window:
///
///     if (BattleWindow* window = BattleWindow::Find())
///         window->CustomUpdate();
class BattleWindow {
public:
    virtual ~BattleWindow() = default;

    static BattleWindow* Find() { return _open.Get(); }

    virtual void CustomUpdate() = 0;  ///< Updates the window. Called in each physics step.
    virtual void InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) = 0;
    virtual void UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) = 0;
    virtual void DeactiveHudOnFire() = 0;  ///< Hides the controls when the time to aim is over.
    /// The table of the damage in the previous turn.
    virtual SharingDamageInfo* GetSharingDamageInfo() const = 0;

    // Show or hide effects on the screen, such as flames while the player's tank stands on fire. "Hill"
    // stands for a patch that heals. See HudEffect.
    virtual void SetActiveHudEffectWithType(WeaponOnTerrainType type, bool isActive) = 0;
    virtual void SetActiveHudHillEffectWithType(WeaponOnTerrainType type, bool isActive) = 0;
    virtual void SetActiveHudMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive) = 0;
    virtual void SetActiveHudUpperCornerEffect(UpperCornerEffectType type, bool isActive) = 0;

    // Parents for the banner that praises the player, for names and health bars over tanks, and for the emoji
    // of a tank outside of the screen.
    virtual engine::SceneObject& GetDamageLayout() = 0;
    virtual engine::SceneObject& GetParentForTankUI() = 0;
    virtual engine::SceneObject& GetPositionForEmoji(bool isFromLeft) = 0;

protected:
    /// From now on, Find() returns this window.
    void Open() { _open = *this; }

private:
    inline static engine::Ref<BattleWindow> _open;
};

}
