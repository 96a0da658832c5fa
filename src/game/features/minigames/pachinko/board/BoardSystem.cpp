#include "game/features/minigames/pachinko/board/BoardSystem.h"

#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"
#include "game/features/minigames/pachinko/board/PachinkoObstacleAccelerator.h"

namespace game {

DESCRIBE(BoardProgressService) {
    INJECT(_pachinkoUseCases);
}

int BoardProgressService::GetDifficulty() const {
    return _pachinkoUseCases->GetPachinkoDifficulty();
}

void BoardPhysicsService::ApplyBoardPhysics(const Ref<IBoardController>& board) {
    if (const auto root = board.As<BoardController>()) {
        for (const auto& accelerator :
             root->GetNode().GetComponentsInChildren<PachinkoObstacleAccelerator>(Inactive::Include)) {
            accelerator->SetForceLerpValue(Random::Value());
        }
    }
}

DESCRIBE(BoardSystem) {
    INJECT(_boardProgressService, _boardTemplatesService, _boardPhysicsService);
}

Ref<IBoardController> BoardSystem::CurrentBoard() const {
    return _currentBoard;
}

void BoardSystem::LoadBoard() {
    _currentBoard = _boardTemplatesService->LoadBoard(_boardProgressService->GetDifficulty());
    _boardPhysicsService->ApplyBoardPhysics(_currentBoard);
}

void BoardSystem::ClearBoard() {
    _boardTemplatesService->ClearCurrentBoard();
    _currentBoard = nullptr;
}

DESCRIBE(BoardModuleInstaller) {
    FIELDS(boardContainer);
}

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

void BoardModuleInstaller::InstallBindings(Container& container) {
    container.Install<BoardDomainInstaller>();
    container.Install<BoardServicesInstaller>();
    container.Bind<IBoardsTemplatesService>().ToResultOf(
        [this](Container&) { return New<BoardsTemplatesService>(boardContainer); });
}

} // namespace game
