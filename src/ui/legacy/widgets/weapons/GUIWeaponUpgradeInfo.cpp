/*
 * Draws the upgrade panel of one weapon and carries out the upgrade. Initialize reads the weapon's
 * level and cards from ProgressManager, fills the labels and stars and picks a state, which
 * SetCurrentState turns into visible objects and tutorial effects. CoinsUpdate runs Initialize
 * again, so the cached level and price keep up with the player's progress. Both buttons go through
 * an advertisement first; TryUpgrade then works with the cached values. The lock is a separate
 * flag, which overrides the state that level and cards would give.
 */
#include "ui/legacy/widgets/weapons/GUIWeaponUpgradeInfo.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

COMPONENT(GUIWeaponUpgradeInfo)

namespace {

/// Calls the action after an advertisement, or at once if none is shown.
void AskFirst(GUIWeaponUpgradeInfo& panel, const std::function<void()>& action) {
    CustomAdvertisingManager::Instance().ShowInterstitial(
        CustomAdPlacementType::TankUpgrade,
        [ref = Ref(panel), action](auto) {
            // The panel may be destroyed while the advertisement is on screen. The reference then
            // tests false and the action is dropped, which matters because the actions passed in
            // capture a plain this.
            if (ref)
                action();
        });
}

}

void GUIWeaponUpgradeInfo::OnCreate() {
    upgradeButton->onClick.Add(this, &GUIWeaponUpgradeInfo::UpgradeButton_OnClick);
    cardButton->onClick.Add(this, &GUIWeaponUpgradeInfo::CardButton_OnClick);
    // Second half of the unlocking that ChangeClosedMaskCellState starts. The lock flag is already
    // false when the animation raises this notice, so the call below doesn't play the animation
    // again but takes the mask away.
    closedMaskAnimation->OnNotice.Add(this, [this](const Notice& notice) {
        if (notice.event != SHAKE_ENDS_EVENT_NAME)
            return;
        EffectManager::Instance().PlayEffectWith(EffectType::WeaponCardUnlock, GetOwner(), {}, 2);
        ChangeClosedMaskCellState(true);
    });
}

void GUIWeaponUpgradeInfo::OnEnable() {
    Listen(
        ProgressManager::CoinsUpdate, [this](bool) { Initialize(); });
}

void GUIWeaponUpgradeInfo::OnDisable() {
    for (const auto& effect : {_tutorialButtonEffect, _tutorialCellEffect})
        if (effect)
            effect->Destroy();
}

void GUIWeaponUpgradeInfo::SetWeaponType(GameFlow::WeaponType type) {
    _weaponType = type;
    Initialize();
}

void GUIWeaponUpgradeInfo::Initialize() {
    const auto levels = ProgressManager::Instance().GetWeaponsLevels();
    const auto found = levels.find(_weaponType);
    // A weapon without a level entry leaves the panel as it was, including its state and cached
    // level.
    if (found == levels.end())
        return;
    const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(_weaponType);
    _cachedWeaponLevel = found->second.level;
    weaponNameLabel->SetText(weapon.GetWeaponNameLocalization());
    weaponIconSprite->SetDrawing(weapon.GetWeaponIconName());
    ShowStars(_cachedWeaponLevel);

    const WeaponUpgradeInfo next = weapon.GetWeaponUpgradeInfoByLevel(_cachedWeaponLevel + 1);
    const int cards = found->second.cards;
    weaponCardsProgressBar->SetFillAmount(GetCardsShare(cards, next.EnoughCardCount));
    for (const auto& label : weaponCardsCountLabels)
        label->SetText(FormatCards(cards, next.EnoughCardCount));

    const bool isEnough = cards >= next.EnoughCardCount;
    // The price is stored only if there are enough cards, because Initialize offers the upgrade
    // button in no other case.
    if (isEnough) {
        greenArrowTweenPosition->duration = greenArrowTweenPositionDuration;
        greenArrowTweenPosition->SetEnabled(true);
        _currentWeaponUpgradePrice = next.EnoughMoney;
        upgradePrice->SetText(std::to_string(next.EnoughMoney));
    }
    using enum GUIWeaponUpgradeInfoState;
    // The order matters: a lock beats everything, and the highest level beats spare cards. With 12
    // cards of 10 needed, a weapon at level 3 gets the button, at level 6 MaxLevel, and under a
    // lock UpgradeLocked.
    SetCurrentState(_isWeaponLocked           ? UpgradeLocked
                    : _cachedWeaponLevel >= 6 ? MaxLevel
                    : isEnough                ? UpgradeButtonEnable
                                              : UpgradeIsNotAvailable);
}

// Lights the stars for a level. The first level has no star.
void GUIWeaponUpgradeInfo::ShowStars(int level) {
    // At level 3, the indexes 0 and 1 pass the test, so two stars light up. At level 1 none does.
    for (int i = 0; i < std::ssize(starSprites); ++i)
        starSprites[std::size_t(i)]->color = i + 1 < level ? colorStarEnable : colorStarDisable;
}

void GUIWeaponUpgradeInfo::SetCurrentState(GUIWeaponUpgradeInfoState state) {
    using enum GUIWeaponUpgradeInfoState;
    _currentState = state;
    blueProgressBarObject->SetActive(state == UpgradeIsNotAvailable || state == UpgradeLocked);
    greenProgressBarObject->SetActive(state == UpgradeIsAvailable);
    upgradeButtonObject->SetActive(state == UpgradeButtonEnable);
    maxWeaponLevelObject->SetActive(state == MaxLevel);
    PlayTutorialEffects(state);
}

// Shows or hides the lock over a weapon. A visible lock plays an animation before it disappears.
void GUIWeaponUpgradeInfo::ChangeClosedMaskCellState(bool isUnlocked,
                                                     const std::string& closedMaskSpriteName) {
    // Unlocking takes two calls. The first one finds the old flag true, starts the animation and
    // returns with the mask still visible, ignoring the sprite name. The second one, from the
    // notice in OnCreate, finds the flag false and goes on to FillCardCell.
    if (std::exchange(_isWeaponLocked, !isUnlocked) && isUnlocked) {
        closedMaskAnimation->GetSkeleton().Play(UNLOCKING_WEAPON_ANIMATION_NAME);
        return;
    }
    if (!closedMaskSpriteName.empty())
        closedMaskTankLevelSprite->SetDrawing(closedMaskSpriteName);
    FillCardCell(_isWeaponLocked);
}

void GUIWeaponUpgradeInfo::FillCardCell(bool isLocked) {
    closedMaskObject->SetActive(isLocked);
    weaponIconSprite->isGrey = isLocked;
    weaponIconSprite->color = isLocked ? weaponIconLockedColor : Color();
    backSprite->color = isLocked ? backSpriteLockedColor : backSpriteUnlockedColor;
    weaponNameLabel->color = isLocked ? lockedTextColor : unlockedTextColor;
    for (const auto& label : weaponCardsCountLabels)
        label->color = isLocked ? lockedTextColor : unlockedTextColor;
    weaponCardsProgressBar->isGrey = isLocked;
    // Without a weapon type there is nothing to look up, so only the colours and the mask change.
    if (_weaponType != GameFlow::WeaponType::None)
        Initialize();
    // Initialize returns early for a weapon without a level entry, or isn't called at all. The
    // locked state is therefore set here too.
    if (isLocked)
        SetCurrentState(GUIWeaponUpgradeInfoState::UpgradeLocked);
}

void GUIWeaponUpgradeInfo::PlayUpgradeWeaponLevelOnStar(int level) {
    // The argument is a zero-based index into starSprites: 0 is the star that ShowStars lights
    // from level 2 on. An index outside the list makes at() throw.
    EffectManager::Instance().PlayEffectWith(EffectType::UpgradeWeaponStar,
                                             starSprites.at(std::size_t(level))->GetOwner(), {}, 2);
}

void GUIWeaponUpgradeInfo::PlayTutorialEffects(GUIWeaponUpgradeInfoState state) {
    ProgressManager& progress = ProgressManager::Instance();
    const bool isLearning =
        !progress.IsPassedTutorialUpgradeWeapon && progress.IsAvailableTutorialUpgradeWeapon();
    const bool isButton = isLearning && state == GUIWeaponUpgradeInfoState::UpgradeButtonEnable;
    // During the lesson the card is marked only in the UpgradeIsAvailable state, as the button has
    // its own effect. Afterwards the card is marked if the button is visible and ProgressManager
    // confirms the upgrade.
    const bool isCell = isLearning ? state == GUIWeaponUpgradeInfoState::UpgradeIsAvailable
                                   : state == GUIWeaponUpgradeInfoState::UpgradeButtonEnable &&
                                         progress.IsWeaponUpgradeAvailable(_weaponType, false);
    ShowEffect(_tutorialButtonEffect, isButton, tutorialButtonEffectTemplate, *upgradeButton);
    ShowEffect(_tutorialCellEffect, isCell, tutorialCellEffectTemplate, *cardButton);
}

void GUIWeaponUpgradeInfo::ShowEffect(Ref<SceneObject>& effect, bool isShown,
                                      const Template<SceneObject>& effectTemplate, const Component& place) {
    // Initialize can run many times, so an effect is created only if none exists. The reference
    // isn't reset after Destroy; the check relies on it testing false once the object is gone.
    if (isShown && !effect)
        effect = Instantiate(*effectTemplate, place.GetOwner());
    else if (!isShown && effect)
        effect->Destroy();
}

void GUIWeaponUpgradeInfo::UpgradeButton_OnClick() {
    AskFirst(
        *this, [this] { TryUpgrade(); });
}

void GUIWeaponUpgradeInfo::TryUpgrade() {
    ProgressManager& progress = ProgressManager::Instance();
    if (progress.Coins < _currentWeaponUpgradePrice)
        return;
    // Taken before the upgrade, since an Initialize during UpgradeWeapon, for example through
    // CoinsUpdate, would already raise the cached level.
    const int newLevel = _cachedWeaponLevel + 1;
    if (!progress.UpgradeWeapon(_weaponType)) {
        SoundManager::Instance().PlayAudioWithKey("NOT_ENOUGH_CARD_FOR_UPGRADE");
        UiManager::Instance().Get<ShopWindow>().Show();
        return;
    }
    UpgradeWeaponPopup& popup = UiManager::Instance().Get<UpgradeWeaponPopup>();
    popup.UpgradeLevel = newLevel;
    popup.UpgradeLevelType = UpgradeLevelType::UpgradeWeapon;
    popup.WeaponType = _weaponType;
    popup.Show("upgrade_weapon");
    // Set before Initialize, so that PlayTutorialEffects sees the lesson as finished and removes
    // the effect at the button. Listeners of UpgradeWeaponCompleted then find a refreshed panel.
    progress.IsPassedTutorialUpgradeWeapon = true;
    Initialize();
    UpgradeWeaponCompleted();
}

void GUIWeaponUpgradeInfo::CardButton_OnClick() {
    AskFirst(
        *this,
        [this] {
            // Checked after the advertisement, so the state at that moment counts. In other states
            // a press on the card does nothing more.
            if (_currentState != GUIWeaponUpgradeInfoState::UpgradeIsNotAvailable)
                return;
            notAvailableUpgradeTweenPosition->ResetTween();
            notAvailableUpgradeTweenPosition->SetEnabled(true);
            UiManager::Instance().Get<ShopWindow>().Show();
        });
}

}
