#pragma once

#include "battle/BonusType.h"
#include "engine/physics/Contact.h"
#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class ITweener;
struct ActMessage;
struct BoxInfoMessage;
class Tank;

/// A crate that comes down on a parachute and gives weapons to the tank that touches it. An explosion
/// destroys it.
class BonusBox : public Component, public ContactListener {
    FIELDS(BonusBox, Component, fallingSpeed, swing, parachuteObject, foldedDrawing, picture, refillDrawing,
           getUpEffectTemplate, destructibleEffectTemplate, explosionRadius)

public:
    /// Raised when a tank gets the contents. Passes the tank's driver, the weapons, and the type of the
    /// crate.
    inline static Event<const std::string&, const std::vector<WeaponBarInfo>&, BonusType> OnBonusReceived;

    float fallingSpeed = 0;  ///< In units a second.
    Ref<SceneObject> swing;  ///< The crate with its parachute. Both swing around the top of the parachute.
    Ref<Sprite> parachuteObject;
    DrawingName foldedDrawing;  ///< The drawing of the parachute that lies on the ground.
    Ref<Sprite> picture;
    DrawingName refillDrawing;  ///< The drawing of a crate that refills used-up weapons.
    Template<SceneObject> getUpEffectTemplate;
    Template<SceneObject> destructibleEffectTemplate;
    float explosionRadius = 0;  ///< The crate is destroyed by explosions whose centre is nearer than this.

    BonusType bonusType = BonusType::Weapon;
    int ID = 0;                     ///< The same on both devices of an online match.
    std::string OwnerID;            ///< A WeaponRegular crate refills this driver's weapons when it lands.
    WeaponType RewardWeaponType{};  ///< The weapon in a crate of the story.
    int RewardWeaponLevel = 1;
    bool IsFirstFall = false;  ///< Whether the crate is still falling on its parachute.
    bool IsUsed = false;

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }
    BoxInfoMessage Describe() const;  ///< Describes the crate for the other device.
    void GiveBonus(const std::string& driverID);
    void ExplodeBonusBox();

    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;
    void OnContactBegin(const Contact& contact) override;

private:
    bool CanPickUp(const Tank& tank) const;
    void WebsocketsManager_OnEventCall(int key, const ActMessage& message, const std::string& packet);
    std::vector<WeaponBarInfo> GetContents(const Tank& tank) const;
    void TerrainManager_OnTerrainChanged(Vec2 position, float radius);
    void FallDown();
    void TweenPosition_OnFinished(ITweener&);
    void FoldParachute();
    void PlayEffect(const Template<SceneObject>& effect, float scale = 1) const;

    SignalBus* _signalBus = nullptr;
};

}
