/*
 * Declares the single question that the board system asks before loading: the difficulty, which
 * then serves as the index into the list of boards.
 */
#pragma once

#include "game/Game.h"

namespace game {

class PachinkoUseCases;

/// Knows which board is due.
class IBoardProgressService : public virtual Object {
public:
    virtual int GetDifficulty() const = 0;
};

class BoardProgressService : public IBoardProgressService {
public:
    static void Describe(Type<BoardProgressService>& type);

    int GetDifficulty() const override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
};

} // namespace game
