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

/// What the match and its tanks ask of the window that shows them. A match also runs without one:
///
///     if (BattleWindow* window = BattleWindow::Find())
///         window->CustomUpdate();
class BattleWindow {
public:
    virtual ~BattleWindow() = default;

    /// The window that is open. Null if there is none.
    static BattleWindow* Find() { return _open.Get(); }

    virtual void CustomUpdate() = 0;  ///< In each step of the match.
    virtual void InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) = 0;
    virtual void UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) = 0;
    virtual void DeactiveHudOnFire() = 0;                         ///< Hides the controls.
    virtual SharingDamageInfo* GetSharingDamageInfo() const = 0;  ///< Who has hurt whom in a round.

    // What the player's tank stands in and what protects it: see HudEffect.
    virtual void SetActiveHudEffectWithType(WeaponOnTerrainType type, bool isActive) = 0;
    virtual void SetActiveHudHillEffectWithType(WeaponOnTerrainType type, bool isActive) = 0;
    virtual void SetActiveHudMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive) = 0;
    virtual void SetActiveHudUpperCornerEffect(UpperCornerEffectType type, bool isActive) = 0;

    virtual engine::SceneObject& GetDamageLayout() = 0;     ///< Praise appears below this.
    virtual engine::SceneObject& GetParentForTankUI() = 0;  ///< What lies over the tanks.

    /// Where the emoji of a tank appears that is outside of the screen.
    virtual engine::SceneObject& GetPositionForEmoji(bool isFromLeft) = 0;

protected:
    /// For the window itself, when it opens.
    void Open() { _open = *this; }

private:
    inline static engine::Ref<BattleWindow> _open;
};

}
