#pragma once

#include "game/Game.h"

namespace game {

class IBoardSystem;

/// How the game system and the scene's tasks reach the board.
class IPachinkoBoardService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void LoadBoard() = 0;
};

class PachinkoBoardService : public IPachinkoBoardService {
public:
    static void Describe(Type<PachinkoBoardService>& type);

    void Initialize() override;
    void Dispose() override;
    void LoadBoard() override;

private:
    Inject<IBoardSystem> _boardSystem;
};

} // namespace game
