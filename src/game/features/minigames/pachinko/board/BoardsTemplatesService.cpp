/*
 * Picks a board asset by difficulty and keeps one instance of it under the container node. Loading
 * first destroys the instance before it, so two boards never share the cabinet.
 */
#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"

#include "game/base/kernel/collections/ArrayUtils.h"

namespace game {

REGISTER(BoardController);

DESCRIBE(BoardsTemplatesService::Settings) {
    FIELDS(boards);
}

int BoardsTemplatesService::Settings::BoardCount() const {
    return boards.Count();
}

Ref<BoardController> BoardsTemplatesService::Settings::GetBoard(int index) const {
    // The empty list is handled first, as it has no end to fall back on. With three boards, an
    // index of 7 gives the one at index 2.
    return boards.IsEmpty() ? nullptr : ArrayUtils::SafeGet(boards, index).Load();
}

DESCRIBE(BoardsTemplatesService) {
    INJECT(_settings, _container);
}

BoardsTemplatesService::BoardsTemplatesService(Ref<Node> boardContainer) : _boardContainer(std::move(boardContainer)) {}

Ref<IBoardController> BoardsTemplatesService::LoadBoard(int difficulty) {
    ClearCurrentBoard();
    if (const Ref<BoardController> board = _settings->GetBoard(difficulty)) {
        _currentBoard = Instantiate(board, _boardContainer, _container);
    }
    return _currentBoard;
}

void BoardsTemplatesService::ClearCurrentBoard() {
    if (_currentBoard) {
        // Destroys the whole node and not just the component, so the pegs and obstacles beneath it
        // go too.
        DestroyNow(_currentBoard->GetNode());
    }
}

} // namespace game
