/*
 * Lights the first mode while oneVsOneButton is held, shows network messages in labels and returns
 * to the menu through backButton.
 */
#include "ui/legacy/screens/people/RoomScreen.h"

#include "battle/online/MultiplayerManager.h"
#include "legacy/toolkit/GUIButton.h"

namespace GameFlow {

COMPONENT(RoomScreen)

void RoomScreen::OnCreate() {
    oneVsOneButton->onDown.Add(this, [this] { chosedGameModeIndexes[0]->SetActive(true); });
    oneVsOneButton->onRelease.Add(this, &RoomScreen::ResetSelection);
    backButton->onClick.Add(this, &RoomScreen::BackButton_OnClick);
    // The connection state is read once, at creation, so a later change does not show or hide the
    // cell.
    returnButtonCell->SetActive(MultiplayerManager::Instance().IsPlayerAfterDisconnect);
}

void RoomScreen::ResetSelection() const {
    for (const auto& light : chosedGameModeIndexes)
        light->SetActive(false);
}

void RoomScreen::PalomirNetwork_OnJoinRoom(const std::string& message) {
    isStartSearchMatchLabel->SetText(message);
}

void RoomScreen::PalomirNetwork_OnMatchReady() {
    isMatchReadyLabel->SetText("true");
}

}
