/*
 * Starts the game with the command line, less the program's name.
 */
#include "app/Run.h"
#include "app/StartGame.h"

int main(int count, char* arguments[]) {
    return app::Run({arguments + 1, arguments + count}, app::StartGame);
}
