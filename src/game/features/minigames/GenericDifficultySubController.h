/*
 * Defines a minigame's difficulty as an interface and one plain implementation, which keeps a
 * single integer and changes it in place.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// How hard a minigame is now.
class IMinigameDifficultySubController : public virtual Object {
public:
    virtual int DifficultyIndex() const = 0;
    virtual void ResetDifficulty() = 0;
    virtual void IncreaseDifficulty() = 0;
    virtual void ReduceDifficulty() = 0;
    virtual void SetDifficultyIndex(int difficultyIndex) = 0;
};

/// Counts levels from 0, without an end.
class GenericDifficultySubController : public IMinigameDifficultySubController {
public:
    int DifficultyIndex() const override { return _difficultyIndex; }
    void ResetDifficulty() override { _difficultyIndex = 0; }
    void IncreaseDifficulty() override;
    void ReduceDifficulty() override;
    // Takes the index as it is given. The floor of 0 belongs to ReduceDifficulty alone, so the
    // caller answers for the range.
    void SetDifficultyIndex(int difficultyIndex) override { _difficultyIndex = difficultyIndex; }

private:
    // Starts at the same level that ResetDifficulty goes back to.
    int _difficultyIndex = 0;
};

} // namespace game
