#pragma once

#include "game/Game.h"

namespace game {

class IBoardController;

/// Gives each of a board's bumpers one strength for the whole visit.
class IBoardPhysicsService : public virtual Object {
public:
    virtual void ApplyBoardPhysics(const Ref<IBoardController>& board) = 0;
};

class BoardPhysicsService : public IBoardPhysicsService {
public:
    void ApplyBoardPhysics(const Ref<IBoardController>& board) override;
};

} // namespace game
