/*
 * Declares the owner of the current board and the installer that binds it. LoadBoard and
 * ClearBoard mark the span in which CurrentBoard has something to give, and the work itself is
 * split among three injected services for progress, templates and physics.
 */
#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class IBoardController;
class IBoardPhysicsService;
class IBoardProgressService;
class IBoardsTemplatesService;

/// The board in the cabinet.
class IBoardSystem : public virtual Object {
public:
    virtual Ref<IBoardController> CurrentBoard() const = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void LoadBoard() = 0;
    virtual void ClearBoard() = 0;
};

class BoardSystem : public IBoardSystem {
public:
    static void Describe(Type<BoardSystem>& type);

    Ref<IBoardController> CurrentBoard() const override;
    // Nothing is loaded here; a board appears with LoadBoard.
    void Initialize() override {}
    void Dispose() override {}
    void LoadBoard() override;
    void ClearBoard() override;

private:
    Inject<IBoardProgressService> _boardProgressService;
    Inject<IBoardsTemplatesService> _boardTemplatesService;
    Inject<IBoardPhysicsService> _boardPhysicsService;
    // Empty before the first load and after ClearBoard.
    Ref<IBoardController> _currentBoard;
};

/// Binds the board.
class BoardModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<BoardModuleInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<Node> boardContainer;
};

} // namespace game
