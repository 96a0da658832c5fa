#pragma once

#include "engine/scene/Assets.h"
#include "game/Game.h"

namespace game {

/// A field of pegs and obstacles.
class IBoardController : public virtual Object {};

class BoardController : public Component, public IBoardController {};

/// Puts one board at a time into the cabinet.
class IBoardsTemplatesService : public virtual Object {
public:
    /// Nothing when there are no boards.
    virtual Ref<IBoardController> LoadBoard(int difficulty) = 0;
    virtual void ClearCurrentBoard() = 0;
};

class BoardsTemplatesService : public IBoardsTemplatesService {
public:
    static void Describe(Type<BoardsTemplatesService>& type);

    class Settings : public virtual Object {
    public:
        static void Describe(Type<Settings>& type);

        int BoardCount() const;
        /// An index beyond either end gives that end.
        Ref<BoardController> GetBoard(int index) const;

        Array<Asset<BoardController>> boards;
    };

    explicit BoardsTemplatesService(Ref<Node> boardContainer);

    Ref<IBoardController> LoadBoard(int difficulty) override;
    void ClearCurrentBoard() override;

private:
    Inject<Settings> _settings;
    Inject<Container> _container;
    Ref<Node> _boardContainer;
    Ref<BoardController> _currentBoard;
};

} // namespace game
