/*
 * Loads and clears the board of the minigame, and binds the services that this takes. On a load,
 * the progress service gives a difficulty, the templates service turns it into a board instance,
 * and the physics service sets up the bumpers of that instance.
 */
#include "game/features/minigames/pachinko/board/BoardSystem.h"

#include "game/features/minigames/pachinko/board/BoardPhysicsService.h"
#include "game/features/minigames/pachinko/board/BoardProgressService.h"
#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"

namespace game {

namespace {

struct BoardDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IBoardSystem>().To<BoardSystem>(); }
};

struct BoardServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IBoardProgressService>().To<BoardProgressService>();
        container.Bind<IBoardPhysicsService>().To<BoardPhysicsService>();
    }
};

} // namespace

DESCRIBE(BoardSystem) {
    INJECT(_boardProgressService, _boardTemplatesService, _boardPhysicsService);
}

Ref<IBoardController> BoardSystem::CurrentBoard() const {
    return _currentBoard;
}

void BoardSystem::LoadBoard() {
    _currentBoard = _boardTemplatesService->LoadBoard(_boardProgressService->GetDifficulty());
    // Comes after the load because it works on the components of the new instance, and each load
    // draws new values.
    _boardPhysicsService->ApplyBoardPhysics(_currentBoard);
}

void BoardSystem::ClearBoard() {
    _boardTemplatesService->ClearCurrentBoard();
    // Drops the reference as well, so CurrentBoard does not hand out a destroyed board.
    _currentBoard = nullptr;
}

DESCRIBE(BoardModuleInstaller) {
    FIELDS(boardContainer);
}

void BoardModuleInstaller::InstallBindings(Container& container) {
    container.Install<BoardDomainInstaller>();
    container.Install<BoardServicesInstaller>();
    container.Bind<IBoardsTemplatesService>().ToResultOf(
        [this](Container&) { return New<BoardsTemplatesService>(boardContainer); });
}

} // namespace game
