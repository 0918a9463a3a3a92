/*
 * Leads one garage box from waiting, through its timer, to the cards that fly out. ShowBox comes
 * first, because the buttons work on the box and the number that it stores. SetButtons shows the
 * controls for a state, and timer events switch them to Open when the time is up. Claim hands over
 * to the PopupBox, which knows this popup through SetBoxPopup. The cards from InitializeCards are
 * kept in _cards, which decides what the close button does.
 */
#include "ui/legacy/popups/chests/BoxPopup.h"

#include "battle/EffectManager.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "online/AccountManager.h"
#include "progress/ContentManager.h"
#include "progress/gifts/GarageBoxManager.h"
#include "ui/legacy/popups/chests/PopupBox.h"
#include "ui/legacy/widgets/chests/ChestWeaponCard.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BoxPopup)

namespace {

constexpr int CardsCount = 7;
// The additional cards come last, so their indices are 7 and 8. InitializeCards and
// GetCardPosition recognise them by an index of at least CardsCount.
constexpr int AdditionalCardsCount = 2;

}

void BoxPopup::OnCreate() {
    GUIPopup::OnCreate();
    openButton->onClick.Add(
        this,
        [this] {
            GarageBoxManager::Instance().StartTimerWithBoxNumber(_currentBoxNumber);
            SetButtons(GarageBoxState::Timer);
            OnBoxAdded();
        });
    skipDiamondsButton->onClick.Add(
        this, [this] { Skip(*skipDiamondsButton, true); });
    skipAdsButton->onClick.Add(
        this, [this] { Skip(*skipAdsButton, false); });
    claimRewardButton->onClick.Add(
        this, [this] { Claim(false); });
    claimRewardForAdsButton->onClick.Add(this, [this] { Claim(true); });
}

void BoxPopup::ShowBox(const Box& box, int boxNumber) {
    _currentBox = box;
    _currentBoxNumber = boxNumber;
    // The popup can be shown again, so the cards, the box and the effect of the previous showing
    // have to go first.
    for (const auto& card : _cards)
        if (card)
            card->GetOwner().Destroy();
    _cards.clear();
    if (_popupBox)
        _popupBox->GetOwner().Destroy();
    _popupBox = Instantiate(*popupBoxTemplate, *popupBoxTransform);
    _popupBox->SetBoxPopup(*this);
    _popupBox->boxAnimation->SetSkeleton(box.info.boxSpriteName);
    // LeaveBehindCurtain has switched this object off if cards were shown before.
    fxTransform->SetActive(true);
    Fade(0, DEFAULT_FADE_ALPHA);
    const ChestInfoMessage& description = box.info.infoMessage;
    // This number is only for the label. How many cards fly out is decided in InitializeCards.
    const std::size_t count = description.cards ? description.cards->size() : CardsCount;
    cardsCountLabel->SetText("x" + std::to_string(count));
    skipDiamondsLabel->SetText(LocalizationManager::LocalizedStringOrSource(SKIP_DIAMONDS_KEY) +
                               std::to_string(description.costReduction));
    // The hours and the colon are cut off: from "00:30", substr(3) leaves "30", and the label ends
    // in "30M".
    skipAdsLabel->SetText(LocalizationManager::LocalizedStringOrSource(SKIP_LABEL_KEY) +
                          TimeSpanExtension::ToHHMM(description.AdReductionTimeInSeconds()).substr(3) + "M");
    if (_fxBack)
        _fxBack->Destroy();
    const GUITimer& timer = GarageBoxManager::Instance().GetTimer();
    // A box can still have the state Timer when the timer is no longer active. It is then shown as
    // ready to open.
    const bool isOver = box.state == GarageBoxState::Timer && !timer.IsTimerActive();
    SetButtons(isOver ? GarageBoxState::Open : box.state);
    // SetButtons writes a time only for Waiting, so the remaining time of a running timer is
    // written here.
    if (skipRoot->IsActiveSelf())
        UpdateTimerLabel(int(timer.GetTimerInSeconds()));
}

// The three groups exclude each other. A state without a group, such as None, hides them all.
void BoxPopup::SetButtons(GarageBoxState state) {
    openRoot->SetActive(state == GarageBoxState::Waiting);
    skipRoot->SetActive(state == GarageBoxState::Timer);
    tapToOpenRoot->SetActive(state == GarageBoxState::Open);
    if (state == GarageBoxState::Waiting)
        UpdateTimerLabel(_currentBox.info.infoMessage.OpenTimeInSeconds());
}

void BoxPopup::OnEnable() {
    Listen(GarageBoxManager::Instance().GetTimer().OnTimerChanged, &BoxPopup::Timer_OnTimerChanged);
}

// The timer starts only when the account server has answered. Until then the labels keep the full time.
void BoxPopup::Timer_OnTimerChanged(int seconds) {
    // A tick must not touch the labels or bring up the Open controls while the popup shows another
    // state, for example after Claim.
    if (!skipRoot->IsActiveSelf())
        return;
    UpdateTimerLabel(seconds);
    if (seconds == 0)
        SetButtons(GarageBoxState::Open);
}

void BoxPopup::UpdateTimerLabel(int seconds) {
    for (const auto& label : timerLabels)
        label->SetText(TimeSpanExtension::ToShortTimeString(seconds));
}

// The listeners of OnBoxAdded run last, so they find the new state already passed to
// GarageBoxManager.
void BoxPopup::ChangeState(GarageBoxState state) {
    _currentBox.state = state;
    GarageBoxManager::Instance().ChangeStateByBoxNumber(_currentBoxNumber, state);
    SetButtons(state);
    OnBoxAdded();
}

// The account server may never answer, so the button is enabled again after three seconds.
void BoxPopup::Skip(SimpleButton& button, bool isForGems) {
    button.SetEnabled(false);
    // The popup may be destroyed before the answer arrives, so it is held by a reference that is
    // checked first.
    const auto answer = [self = Ref(*this), button = Ref(button), isForGems](HTTPRequest&,
                                                                             const HttpAnswer*) {
        if (!self)
            return;
        button->SetEnabled(true);
        const GarageBoxInfo& box = self->_currentBox.info;
        // This only shortens the timer. The controls change to Open later, when
        // Timer_OnTimerChanged gets 0.
        if (!isForGems)
            GarageBoxManager::Instance().SkipTime(float(box.infoMessage.AdReductionTimeInSeconds()));
        else if (AccountManager::Instance().GetUser().gems_ZELKA >= box.diamondsCount)
            self->ChangeState(GarageBoxState::Open);
    };
    const std::string chest = _currentBox.info.chestUserInfo._id.value_or("");
    if (isForGems)
        AccountManager::Instance().ChestReductionByGems(chest, answer);
    else
        AccountManager::Instance().ChestReductionByAds(chest, answer);
    After(3, [button = Ref(button)] {
        if (button)
            button->SetEnabled(true);
    });
}

// The timer is stopped and the state set to None before the box opens, which hides all buttons and
// so prevents a second claim. The background goes from opacity 0.8 to 1 meanwhile.
void BoxPopup::Claim(bool isAdditional) {
    GarageBoxManager::Instance().GetTimer().SetIsTimerActive(false);
    ChangeState(GarageBoxState::None);
    Fade(DEFAULT_FADE_ALPHA, 1);
    _fxBack = EffectManager::Instance().PlayEffectWith(EffectType::ChestPopupIdle, *fxTransform);
    _popupBox->Open(isAdditional);
    openScaleControl->Show();
}

void BoxPopup::ResetScaleControl() {
    openScaleControl->HideImmediately();
    openScaleControl->GetOwner().SetActive(false);
}

void BoxPopup::InitializeCards(SceneObject& origin, bool isAdditional) {
    const int count = CardsCount + (isAdditional ? AdditionalCardsCount : 0);
    // The start is converted into the space of fxTransform, because ChangeCardsParent moves the
    // cards there.
    const Vec3 start = fxTransform->transform.FromWorld(origin.transform.GetWorldPosition()) -
                       Vec3{0, cardsOffset * LayoutPixel, 0};
    for (int i = 0; i < count; ++i) {
        ChestWeaponCard& card = Instantiate(*cardTemplate, origin);
        card.showTweenHorizontal->beginPosition = start;
        // The third argument staggers the cards: 2.1 for the first, 2.2 for the second, and 2.9
        // for the ninth.
        card.InitAndShow(ArrayExtension::RandomObject(ContentManager::Instance().allWeapons),
                         GetCardPosition(i, count), 0.1f * float(i) + 2.1f, i >= CardsCount);
        _cards.emplace_back(card);
    }
}

void BoxPopup::ChangeCardsParent() {
    for (const auto& card : _cards)
        card->GetOwner().SetParent(*fxTransform);
}

// Returns the position of a card in one of two centred rows.
Vec3 BoxPopup::GetCardPosition(int card, int count) const {
    const bool isFirstRow = card < cardsInRow;
    // With the default distances and nine cards, the first row is 150 * 4 = 600 wide, from -300 to
    // 300. The second is 40 + 150 * 3 = 490 wide, so its cards are at -245, -95, 95 and 245, with
    // the wider gap before the additional pair.
    const float width = isFirstRow ? cardsInterval * float(cardsInRow - 1)
                                   : plusInterval + cardsInterval * float(count % cardsInRow - 1);
    float x = cardsInterval * float(card % cardsInRow) - width / 2;
    if (card >= CardsCount)
        x += plusInterval;
    // A single row stays at height 0. Two rows are at 120 and -120 by default.
    const float y = cardsInRow >= count ? 0 : isFirstRow ? cardsRowOffset : -cardsRowOffset;
    return Vec3{x, y, 0} * LayoutPixel;
}

// This is also true without any cards, so the popup can be closed before the box is opened.
bool BoxPopup::IsEveryCardOpened() const {
    return std::ranges::all_of(
        _cards, [](const auto& card) { return card->IsOpened(); });
}

// Closes the popup. If some cards are still closed, only turns them over.
void BoxPopup::CloseButton_OnClick() {
    if (!IsEveryCardOpened()) {
        for (const auto& card : _cards)
            card->SetOpened(true);
        return;
    }
    // Without cards there is nothing to hide behind the curtain, so the popup closes directly.
    if (_cards.empty())
        GUIPopup::CloseButton_OnClick();
    else
        LeaveBehindCurtain();
}

// The curtain first covers the screen, then the cards are switched off unseen, and the popup
// starts to hide only after the curtain has gone again.
void BoxPopup::LeaveBehindCurtain() {
    // Another press while the curtain moves would start the sequence again.
    if (additionalFadeScale->IsRun())
        return;
    additionalFadeScale->SetEndState(0, {this, [this](ITweener&) {
                                             fxTransform->SetActive(false);
                                             additionalFadeScale->SetBeginState(
                                                 0, {this, [this](ITweener&) {
                                                         // Claim has left the opacity of beginColor at 0.8.
                                                         // It is set to 0 before the popup starts to hide.
                                                         fadeTween->beginColor =
                                                             fadeTween->endColor.WithAlpha(0);
                                                         GUIPopup::CloseButton_OnClick();
                                                     }});
                                         }});
}

// Only the opacity changes. Both colours are taken from endColor, so repeated fades keep the same
// tint.
void BoxPopup::Fade(float from, float to) const {
    fadeTween->beginColor = fadeTween->endColor.WithAlpha(from);
    fadeTween->endColor = fadeTween->endColor.WithAlpha(to);
    fadeTween->Restart();
}

}
