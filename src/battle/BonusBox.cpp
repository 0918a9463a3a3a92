/*
 * Carries a crate from its drop until it is collected or blown up. OnStart and each change of the
 * terrain call FallDown, whose tween ends in TweenPosition_OnFinished; there a regular crate goes
 * straight to its owner, while others wait for a tank to touch them. Online, the master decides
 * about those and sends a message, which the followers turn into the same gift. Landing, contact
 * and message all meet in GiveBonus, where IsUsed lets just one of them through.
 */
#include "battle/BonusBox.h"

#include "battle/BonusManager.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/container/SignalBus.h"
#include "engine/physics/Collider.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/Signals.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BonusBox)

namespace {

constexpr float EffectSeconds = 1.5;

}

void BonusBox::OnEnable() {
    Listen(TerrainManager::OnTerrainChanged, &BonusBox::TerrainManager_OnTerrainChanged);
    Listen(WebsocketsManager::OnEventCall, &BonusBox::WebsocketsManager_OnEventCall);
}

void BonusBox::OnDisable() {
    // The manager may not exist at this point, for example while a match is being taken down, and
    // then there is no list to leave.
    if (BonusManager* manager = BonusManager::InstanceIfExist())
        std::erase(manager->bonusBoxes, Ref<BonusBox>(this));
}

// Lets the crate fall again, because the ground under it may be gone.
void BonusBox::TerrainManager_OnTerrainChanged(Vec2, float) {
    FallDown();
}

void BonusBox::OnStart() {
    if (picture && bonusType == BonusType::WeaponRegular)
        picture->SetDrawing(refillDrawing);
    // Set before the fall, because the end of the tween reads it: the first landing folds the
    // parachute, and later ones only tilt the crate.
    IsFirstFall = true;
    FallDown();
    SoundManager::Instance().PlayAudioWithKey("WeaponAdditionalSound_BOX_DROP",
                                              GetTransform().GetWorldPosition());
}

// Lets the crate fall onto the ground. Only the first half of startTerrainPoints is the surface.
void BonusBox::FallDown() {
    if (!TerrainManager::Instance().currentTerrain)
        return;
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const std::vector<Vec2>& points = ground.startTerrainPoints;
    const int index = ground.GetRoutIndex(GetTransform().GetWorldPosition().x);
    const int last = int(points.size()) / 2 - 1;
    TweenPosition& fall = GetOwner().Get<TweenPosition>();
    fall.beginPosition = GetTransform().GetPosition();
    // Lands on a point of the terrain and not exactly below, so the crate may drift a little
    // sideways. With 200 points, last is 99: index 40 leads to point 41, and index 120 is held at
    // 99. The clamp needs last to be at least 1, that is, four points or more.
    fall.endPosition = Vec3::From(points[std::size_t(std::clamp(index + 1, 1, last))], fall.beginPosition.z);
    // Keeps the speed equal for all heights: 300 units at a speed of 150 take 2 seconds.
    fall.duration = (fall.endPosition - fall.beginPosition).GetLength() / fallingSpeed;
    fall.ResetTween();
    fall.SetEndState(0, {this, &BonusBox::TweenPosition_OnFinished});
}

void BonusBox::TweenPosition_OnFinished(ITweener&) {
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    // Only the picture turns to the slope; the object of the crate itself stays upright.
    if (ground && picture)
        Tween(picture->GetOwner()).Rotation(GetGroundSlope(*ground, GetTransform().GetPosition().x), 0.1s);
    // Reads and clears the flag in one step, so a crate that falls again doesn't get a second idle
    // effect.
    if (std::exchange(IsFirstFall, false)) {
        FoldParachute();
        EffectManager::Instance().PlayEffectWith(EffectType::BonusBoxIdle, GetOwner());
    }
    if (bonusType == BonusType::WeaponRegular)
        GiveBonus(OwnerID);
}

// Squeezes the crate a little as it lands, and lets the parachute sink down beside it.
void BonusBox::FoldParachute() {
    if (swing) {
        // The swinging has to stop first, or it would work against the tween that brings the crate
        // upright.
        swing->Get<TweenRotation>().SetEnabled(false);
        Tween(*swing).Rotation(0, 0.1s);
    }
    Tween(GetOwner()).Scale({1.2f, 0.75f}, 0.07s).Scale(1, 0.35s).Ease(OutBack);
    if (!parachuteObject)
        return;
    parachuteObject->SetDrawing(foldedDrawing);
    Tween(*parachuteObject).Rotation(-100, 0.45s).Ease(InQuad).Alpha(0, 0.3s);
}

void BonusBox::OnContactBegin(const Contact& contact) {
    const Tank* tank = contact.other.GetOwner().FindInParents<Tank>();
    // A regular crate goes to its owner whatever it touches, even if that is another tank or
    // happens before it has landed.
    if (bonusType == BonusType::WeaponRegular)
        GiveBonus(OwnerID);
    else if (tank && CanPickUp(*tank))
        GiveBonus(tank->DriverID);
}

// In the story, crates are only for the player. Online, only the master gives them away.
bool BonusBox::CanPickUp(const Tank& tank) const {
    if (MultiplayerManager::IsFollower())
        return false;
    return LevelManager::Instance().GetLevel()->levelType != LevelType::StoryLevel || tank.IsPlayerTank();
}

void BonusBox::WebsocketsManager_OnEventCall(int key, const ActMessage&, const std::string& packet) {
    // Other events are dropped before the packet is read as a GetBoxInfoMessage. All crates hear
    // each event, so the ID then picks the one that is meant. CanPickUp isn't asked here, since it
    // refuses followers.
    if (key != int(MultiplayerEventCodes::GetBonusBox))
        return;
    if (const auto message = WebsocketsManager::ReadAct<GetBoxInfoMessage>(packet); message.ID == ID)
        GiveBonus(message.driverID);
}

BoxInfoMessage BonusBox::Describe() const {
    BoxInfoMessage message;
    message.ID = ID;
    message.driverID = OwnerID;
    message.Position = GetTransform().GetWorldPosition();
    message.isRegular = bonusType == BonusType::WeaponRegular;
    return message;
}

void BonusBox::GiveBonus(const std::string& driverID) {
    const Tank* tank = LevelManager::Instance().GetLevel()->GetTankByID(driverID);
    // The order matters: if no tank has this ID, the check ends before IsUsed is set, and the
    // crate can still be given later. Otherwise the first call marks it, and a contact in the same
    // moment as the landing gives nothing more.
    if (!tank || std::exchange(IsUsed, true))
        return;
    // Followers don't send, or they would repeat the message that made them give the bonus.
    if (LevelManager::Instance().GetLevel()->levelType == LevelType::Multiplayer &&
        !MultiplayerManager::IsFollower())
        WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::GetBonusBox,
                                              GetBoxInfoMessage{{}, ID, driverID});
    OnBonusReceived(driverID, GetContents(*tank), bonusType);
    if (_signalBus && bonusType == BonusType::Weapon)
        _signalBus->Fire(AirDropReceived());
    if (tank->IsPlayerTank())
        SoundManager::Instance().PlayAudioWithKey(bonusType == BonusType::Weapon ? "picked_up_box"
                                                                                 : "picked_up_regular_box");
    // Needs the position and parent of the crate, so it comes before Destroy.
    PlayEffect(getUpEffectTemplate);
    GetOwner().Destroy();
}

std::vector<WeaponBarInfo> BonusBox::GetContents(const Tank& tank) const {
    const LevelType match = LevelManager::Instance().GetLevel()->levelType;
    // The order of these cases decides: the tutorial gives nothing even for a regular crate, and a
    // regular crate in the story gets the usual weapons instead of the reward set for it.
    if (match == LevelType::LevelTutorial)
        return {};
    if (bonusType == BonusType::WeaponRegular)
        return ContentManager::Instance().GetRegularWeaponForTank(tank);
    if (match == LevelType::StoryLevel)
        return {WeaponBarInfo(RewardWeaponType, RewardWeaponLevel)};
    return ContentManager::Instance().GetNonRegularWeaponForTank();
}

void BonusBox::ExplodeBonusBox() {
    if (MultiplayerManager::IsFollower())
        BonusManager::Instance().NoteLost(*this);
    PlayEffect(destructibleEffectTemplate, 2);
    GetOwner().Destroy();
}

void BonusBox::PlayEffect(const Template<SceneObject>& effect, float scale) const {
    if (!effect)
        return;
    // The effect hangs on the parent of the crate, so that it plays on after the crate is
    // destroyed.
    SceneObject& shown = EffectManager::Instance().CreateEffect(*effect, *GetOwner().GetParent(),
                                                                GetTransform().GetPosition(), EffectSeconds);
    // Multiplies the scale of the template instead of replacing it: a template at 0.5 with a
    // factor of 2 is shown at 1.
    shown.transform.SetScale(effect->transform.GetScale() * scale);
}

}
