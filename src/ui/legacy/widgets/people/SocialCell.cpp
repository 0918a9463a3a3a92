/*
 * Drives one cell in a list of people. Init stores the user and the invitation, and
 * SetCachedCellState then picks the regular layout or the larger one for adding to a battle. A
 * change of state stops the running tasks, swaps the objects and starts a coroutine that resizes
 * the background. The buttons change the state, call AccountManager or raise static events for
 * listeners elsewhere. Replies from AccountManager come through callbacks that hold a Ref to the
 * cell and check it before use.
 */
#include "ui/legacy/widgets/people/SocialCell.h"

#include "engine/ui/Rectangle.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "online/AccountManager.h"

namespace GameFlow {

COMPONENT(SocialCell)

void SocialCell::OnEnable() {
    Listen(sendInviteButton->onClick, &SocialCell::SendInviteButton_OnClick);
    Listen(approveInviteButton->onClick, &SocialCell::ApproveInviteButton_OnClick);
    Listen(
        addToBattleButton->onClick, [this] { SetCachedCellState(SocialCellState::AddToBattle); });
    // The id is read at the click, not here, so the event carries the user whom the cell shows at
    // that moment.
    Listen(sendInviteToPartyButton->onClick, [this] { OnPartyEvent(GetId()); });
}

void SocialCell::Init(std::shared_ptr<const MultiplayerUser> user, SocialCellState state,
                      const std::string& inviteId) {
    if (user)
        _cachedUserInfo = std::move(user);
    if (!inviteId.empty())
        _cachedInviteId = inviteId;
    SetCachedCellState(state);
    const bool isInParty = state == SocialCellState::NowInMyParty || state == SocialCellState::NowInParty;
    if (const std::string name = GetNickname(); !name.empty())
        for (const auto& text : userNickname) {
            text->SetText(name);
            text->color = isInParty ? inPartyTextColor : regularTextColor;
        }
    initialScaleTween->SetEnabled(true);
}

std::string SocialCell::GetNickname() const {
    // A missing user and a user without a nickname both give an empty string, which Init takes as
    // no name to show.
    return _cachedUserInfo ? _cachedUserInfo->nickname_ZELKA.value_or("") : "";
}

std::string SocialCell::GetId() const {
    return _cachedUserInfo ? _cachedUserInfo->_id.value_or("") : "";
}

void SocialCell::SetCachedCellState(SocialCellState state) {
    // exchange stores the new state and returns the old one. If they are equal, the layout stays
    // as it is and the resizing doesn't start again.
    if (std::exchange(_cachedCellState, state) == state)
        return;
    cellAddToBattleObject->SetActive(false);
    cellRegularObject->SetActive(false);
    cellBackSprite->SetDrawing(REGULAR_SPRITE_NAME);
    // Ends a Resize that is still running. Otherwise two coroutines would set the size of the same
    // background in turn.
    StopTasks();
    if (state == SocialCellState::AddToBattle)
        ShowAddToBattle();
    else
        ShowRegular(state);
}

void SocialCell::ShowRegular(SocialCellState state) {
    cellRegularObject->SetActive(true);
    const std::string ownId = AccountManager::Instance().GetUser()._id.value_or("");
    // The player's own id may turn up among the search results, and players can't invite
    // themselves.
    sendInviteButton->GetOwner().SetActive(state == SocialCellState::SearchResult && GetId() != ownId);
    addToBattleButton->GetOwner().SetActive(state == SocialCellState::Friend);
    inviteObject->SetActive(state == SocialCellState::Invite);
    inBattleObject->SetActive(state == SocialCellState::InBattle);
    inPartyObject->SetActive(state == SocialCellState::NowInMyParty);
    // Both party states share this background, but the object above is shown just for
    // NowInMyParty.
    if (state == SocialCellState::NowInMyParty || state == SocialCellState::NowInParty)
        cellBackSprite->SetDrawing(IN_PARTY_SPRITE_NAME);
    Run(Resize(cellAddToBattleDimensions, cellRegularDimensions));
}

void SocialCell::ShowAddToBattle() {
    cellAddToBattleObject->SetActive(true);
    // The two lists are read in pairs by index, so fadeScaleTween needs at least as many entries
    // as fadeTween.
    for (std::size_t i = 0; i < fadeTween.size(); ++i) {
        for (Tweener* tween :
             {static_cast<Tweener*>(fadeTween[i].Get()), static_cast<Tweener*>(fadeScaleTween[i].Get())}) {
            tween->SetBeginStateImmediately();
            tween->GetOwner().SetActive(false);
            // Pairs appear half a backSpriteDuration apart. With 0.3 seconds, the first comes
            // after 0.15, the second after 0.3 and the third after 0.45.
            After(backSpriteDuration * 0.5 * double(i + 1), [this, tween = Ref(*tween)] {
                // During the delay the tween may have been destroyed, or the cell may have gone
                // back to a regular state, where these parts must stay hidden.
                if (!tween || _cachedCellState != SocialCellState::AddToBattle)
                    return;
                tween->GetOwner().SetActive(true);
                tween->SetEndState();
            });
        }
    }
    Run(Resize(cellRegularDimensions, cellAddToBattleDimensions));
    OnAddToBattleModeActive(*this);
}

Task<> SocialCell::Resize(Vec2 from, Vec2 to) {
    Rectangle& back = cellBackSprite->GetOwner().Get<Rectangle>();
    // A cell that already has the target size skips the loop, for example when it goes from Friend
    // to InBattle. Without this it would jump to the other size and shrink back.
    const bool isThere = (back.GetSize() - to).GetLength() < 1e-5f;
    for (float time = 0; !isThere && time < backSpriteDuration; time += Time::Delta()) {
        back.SetSize(Mix(from, to, backSpriteCurve.At(time / backSpriteDuration)));
        co_await NextFrame();
    }
    // The loop ends before the curve is read at 1, so the exact size is set here. This also covers
    // a duration of 0.
    back.SetSize(to);
}

// Invites the person. If the server doesn't answer, the button stays, and the player can try again.
void SocialCell::SendInviteButton_OnClick() {
    AccountManager::Instance().SendInviteToFriends(
        GetId(),
        [self = Ref(*this)](auto&&...) {
            // The reply may come after the cell has been destroyed, for example when the list has
            // been closed.
            if (!self)
                return;
            self->sendInviteButton->GetOwner().SetActive(false);
            OnInviteSend();
        });
}

void SocialCell::ApproveInviteButton_OnClick() {
    AccountManager::Instance().ApproveInviteByUser(
        _cachedInviteId,
        [self = Ref(*this)](auto&&...) {
            if (self)
                OnInviteApproved(*self);
        });
}

void SocialCell::EnableTitleByState(bool show, SocialCellState state) const {
    // At most one headline is shown. States without an entry, such as InBattle or NowInMyParty,
    // hide all five, and so does a false show.
    const std::pair<SocialCellState, SceneObject*> titles[] = {
        {SocialCellState::SearchResult, searchResultsTitle.Get()},
        {SocialCellState::Invite, invitesTitle.Get()},
        {SocialCellState::Friend, friendsTitle.Get()},
        {SocialCellState::NowInParty, nowInPartyTitle.Get()},
        {SocialCellState::FriendOffline, friendsOfflineTitle.Get()}};
    for (const auto& [kind, title] : titles)
        title->SetActive(show && kind == state);
}

}
