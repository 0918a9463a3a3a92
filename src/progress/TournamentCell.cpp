/*
 * Turns the number of a tournament into its localized name and its chest. The number is the end of
 * the text key, as in "tournament2".
 */
#include "progress/TournamentCell.h"

#include "foundation/LocalizationManager.h"
#include "progress/ChestsType.h"

namespace GameFlow {

std::string TournamentCell::GetTournamentName(int tournamentNumber) {
    return LocalizationManager::LocalizedStringOrSource("ui.screen.mainmenu.tournamentcell.tournament" +
                                                        std::to_string(tournamentNumber));
}

ChestsType TournamentCell::GetChestTypeByTournamentNumber(int tournamentNumber) {
    // Every number other than 1 and 2 gets the crystal chest, even 0 or 4.
    return tournamentNumber == 1   ? ChestsType::Simple
           : tournamentNumber == 2 ? ChestsType::Gold
                                   : ChestsType::Crystal;
}

}
