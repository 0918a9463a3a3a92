#include "battle/BonusBox.h"

#include "battle/BonusManager.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/physics/Collider.h"
#include "foundation/audio/SoundManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(BonusBox)

namespace {

constexpr float EffectSeconds = 1.5;
constexpr float SwingAngle = 7;
constexpr float SwingSpeed = 5;  // Radians a second.

}

void BonusBox::OnEnable() {
    TerrainManager::OnTerrainChanged.Add(this, &BonusBox::TerrainManager_OnTerrainChanged);
}

void BonusBox::OnDisable() {
    TerrainManager::OnTerrainChanged.Remove(this, &BonusBox::TerrainManager_OnTerrainChanged);
    if (BonusManager* manager = BonusManager::InstanceIfExist())
        std::erase(manager->bonusBoxes, Ref<BonusBox>(this));
}

// The place under it may be gone.
void BonusBox::TerrainManager_OnTerrainChanged(Vec2, float) {
    FallDown();
}

void BonusBox::OnStart() {
    if (picture && bonusType == BonusType::WeaponRegular)
        picture->SetDrawing(refillDrawing);
    FallDown();
    SoundManager::Instance().PlayAudioWithKey("WeaponAdditionalSound_BOX_DROP",
                                              GetTransform().GetWorldPosition());
}

// The surface is the first half of the ground's points.
void BonusBox::FallDown() {
    if (!TerrainManager::Instance().currentTerrain)
        return;  // It is shown by itself.
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const std::vector<Vec2>& points = ground.startTerrainPoints;
    const int index = ground.GetRoutIndex(GetTransform().GetWorldPosition().x);
    const int last = int(points.size()) / 2 - 1;
    _landingPlace =
        Vec3::From(points[std::size_t(std::clamp(index + 1, 1, last))], GetTransform().GetPosition().z);
    _isFalling = true;
}

void BonusBox::OnStep() {
    if (!_isFalling)
        return;
    const Vec3 position = GetTransform().GetPosition();
    const Vec2 way = (_landingPlace - position).GetFlat();
    const float step = fallingSpeed * Time::Delta();
    if (way.GetLength() <= step)
        return Land();
    if (swing && !_hasLanded)
        swing->transform.SetRotation(SwingAngle * std::sin(SwingSpeed * float(Time::Now())));
    GetTransform().SetPosition(position + Vec3::From(way.GetNormalized() * step));
}

void BonusBox::Land() {
    _isFalling = false;
    GetTransform().SetPosition(_landingPlace);
    if (!std::exchange(_hasLanded, true)) {
        FoldParachute();
        EffectManager::Instance().PlayEffectWith(EffectType::BonusBoxIdle, GetOwner());
    }
    if (bonusType == BonusType::WeaponRegular)
        GiveBonus(OwnerID);
}

// The crate gives way a little, and the parachute sinks down beside it.
void BonusBox::FoldParachute() {
    if (swing)
        Tween(*swing).Rotation(0, 0.1s);
    Tween(GetOwner()).Scale({1.2f, 0.75f}, 0.07s).Scale(1, 0.35s).Ease(OutBack);
    if (!parachuteObject)
        return;
    parachuteObject->SetDrawing(foldedDrawing);
    Tween(*parachuteObject).Rotation(-100, 0.45s).Ease(InQuad).Alpha(0, 0.3s);
}

void BonusBox::OnContactBegin(const Contact& contact) {
    const Tank* tank = contact.other.GetOwner().FindInParents<Tank>();
    if (bonusType == BonusType::WeaponRegular)
        GiveBonus(OwnerID);
    else if (tank && CanPickUp(*tank))
        GiveBonus(tank->DriverID);
}

// In the story crates are for the player.
bool BonusBox::CanPickUp(const Tank& tank) const {
    return LevelManager::Instance().GetLevel()->levelType != LevelType::StoryLevel || tank.IsPlayerTank();
}

void BonusBox::GiveBonus(const std::string& driverID) {
    const Tank* tank = LevelManager::Instance().GetLevel()->GetTankByID(driverID);
    if (!tank || std::exchange(_isUsed, true))
        return;
    OnBonusReceived(driverID, GetContents(*tank), bonusType);
    if (tank->IsPlayerTank())
        SoundManager::Instance().PlayAudioWithKey(bonusType == BonusType::Weapon ? "picked_up_box"
                                                                                 : "picked_up_regular_box");
    PlayEffect(getUpEffectTemplate);
    GetOwner().Destroy();
}

std::vector<WeaponBarInfo> BonusBox::GetContents(const Tank& tank) const {
    const LevelType match = LevelManager::Instance().GetLevel()->levelType;
    if (match == LevelType::LevelTutorial)
        return {};
    if (bonusType == BonusType::WeaponRegular)
        return ContentManager::Instance().GetRegularWeaponForTank(tank);
    if (match == LevelType::StoryLevel)
        return {WeaponBarInfo(RewardWeaponType, RewardWeaponLevel)};
    return ContentManager::Instance().GetNonRegularWeaponForTank();
}

void BonusBox::ExplodeBonusBox() {
    PlayEffect(destructibleEffectTemplate);
    GetOwner().Destroy();
}

void BonusBox::PlayEffect(const Template<SceneObject>& effect) const {
    if (effect)
        EffectManager::Instance().PlayEffect(*effect, *GetOwner().GetParent(), GetTransform().GetPosition(),
                                             EffectSeconds);
}

}
