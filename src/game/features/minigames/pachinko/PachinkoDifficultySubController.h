#pragma once

#include "game/features/minigames/GenericDifficultySubController.h"
#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"

namespace game {

/// The pachinko's difficulty is its board, which is drawn once and then stays.
class PachinkoDifficultySubController : public IMinigameDifficultySubController {
public:
    static void Describe(Type<PachinkoDifficultySubController>& type);

    int DifficultyIndex() const override { return _difficultyIndex; }
    void ResetDifficulty() override;
    void IncreaseDifficulty() override {}
    void ReduceDifficulty() override {}
    void SetDifficultyIndex(int difficultyIndex) override { _difficultyIndex = difficultyIndex; }

private:
    Inject<BoardsTemplatesService::Settings> _boardSettings;
    int _difficultyIndex = 0;
};

} // namespace game
