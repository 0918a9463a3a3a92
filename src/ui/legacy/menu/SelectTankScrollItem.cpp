/*
 * Draws one tank of the scroll list and its selection marks. SetTank has to come first, since the
 * other setters read the tank through the stored pointer. The scroll view then drives the size
 * through SetVisibilityState, while the selection panel sets the marks with SetSelectionType and
 * LockSelection. Both paths depend on _isLocked, so a lock has to be set or cleared before the
 * marks are refreshed.
 */
#include "ui/legacy/menu/SelectTankScrollItem.h"

#include "engine/ui/Rectangle.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/menu/VXWrapper.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SelectTankScrollItem)

void SelectTankScrollItem::OnEnable() {
    Run(PlayAnimation());
}

Task<> SelectTankScrollItem::PlayAnimation() {
    co_await RealSeconds(InitializationDelay / 1000.0);
    if (animation)
        animation->PlayAnimationAsync();
}

Rectangle& SelectTankScrollItem::Rect() const {
    return GetOwner().Get<Rectangle>();
}

void SelectTankScrollItem::SetTank(const GUITank& tank) {
    // Only the address is kept, so the tank must outlive this item.
    _tank = &tank;
    ShowIcon();
}

void SelectTankScrollItem::ShowIcon() {
    const TankReferences look = ContentManager::Instance().GetTankReferencesByType(_tank->type);
    _tankIcon->SetDrawing(_tank->IsBought() ? look.sprite : look.inactiveSprite);
    _tankIcon->isGrey = !_tank->IsBought();
}

void SelectTankScrollItem::SetVisibilityState(float stateParam) {
    _graphicsObject->SetActive(stateParam > 0);
    const float state = std::clamp(stateParam, 0.0f, 1.0f);
    // With both sizes at 0.8, the scale runs from 0.64 at the edge to 0.8 in the middle. A state
    // of 0.5 gives (0.8 + 0.5 * 0.2) * 0.8 = 0.72.
    const float size = (_minSize + state * (1 - _minSize)) * _maxSize;
    GetOwner().transform.SetScale({size, size});

    const float mark = _minSelectionSize + state * (1 - _minSelectionSize);
    for (const auto& object :
         {_secondPlayerSelectionObject, _basicSelectionCircle, _bothPlayersSelectionObject})
        object->transform.SetScale({mark, mark});
    // The marks of a choice already made keep their own scale while the item scrolls away.
    if (!_isLocked)
        for (const auto& object : {_tournamentSelectionObject, _firstPlayerSelectionObject})
            object->transform.SetScale({mark, mark});
    // Drawn again here so that a refresh of the scroll view also shows a tank that was bought
    // meanwhile.
    ShowIcon();
}

void SelectTankScrollItem::SetStateEffect(bool isActivate) {
    effectUpgradeTank->SetActive(isActivate && _tank->IsBought());
}

void SelectTankScrollItem::SetSelectionType(TankSelectionType selectionType) {
    using enum TankSelectionType;
    const bool isForCup = selectionType == TournamentFirst || selectionType == TournamentSecond;
    const bool isForSecond = selectionType == VsFriendSecond;
    // While the second player chooses, the tank locked by the first one shows the first player's
    // mark and the mark for both. Any other tank shows just the second player's mark.
    const bool isOfFirst = selectionType == VsFriendFirst || (isForSecond && _isLocked);
    _firstPlayerSelectionObject->SetActive(isOfFirst);
    _secondPlayerSelectionObject->SetActive(isForSecond && !isOfFirst);
    _bothPlayersSelectionObject->SetActive(isForSecond && isOfFirst);
    _tournamentSelectionObject->SetActive(isForCup);
    // A locked tank keeps its "1st" when the second position is being chosen.
    if (selectionType == TournamentFirst)
        _tournamentText->SetText("1st");
    else if (selectionType == TournamentSecond && !_isLocked)
        _tournamentText->SetText("2nd");
    _basicSelectionCircle->SetActive(selectionType == Simple || isForCup);
    usedObject->SetActive(isForCup && ContentManager::Instance().IsUsedInTournamentTank(_tank->type));
}

void SelectTankScrollItem::LockSelection(bool isLocked, TankSelectionType selectionType) {
    using enum TankSelectionType;
    // The second choice goes to the right side and the others to the left. Unlocking leaves both
    // sides as they are, so the caller has to clear them.
    if (isLocked && (selectionType == VsFriendSecond || selectionType == TournamentSecond))
        VXWrapper::SetPlayerTankRight(_tank->type);
    else if (isLocked)
        VXWrapper::SetPlayerTankLeft(_tank->type);
    _isLocked = isLocked;
}

}
