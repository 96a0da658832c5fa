/*
 * Presents the table rows as the levels of a run. Each level model reads straight from the row it
 * shares, and only the animation names are converted on the way. The run model keeps the levels in
 * a list and takes a level's number from its position there, not from the row's own level field.
 */
#include "game/features/minigames/pirates/PiratesStaticModel.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/pirates/PiratesMinigameGameStaticModel.h"

namespace game {

// The row must not be null, since every getter reads through it unchecked.
PiratesLevelGameStaticModel::PiratesLevelGameStaticModel(Ref<PiratesMinigameGameStaticModel> row)
    : _row(std::move(row)) {}

int PiratesLevelGameStaticModel::Level() const {
    return _row->level;
}

int PiratesLevelGameStaticModel::ChestsAmount() const {
    return _row->chests_amount;
}

int PiratesLevelGameStaticModel::SkullsAmount() const {
    return _row->skulls_amount;
}

int PiratesLevelGameStaticModel::MinPoints() const {
    return _row->min_points;
}

int PiratesLevelGameStaticModel::MaxPoints() const {
    return _row->max_points;
}

bool PiratesLevelGameStaticModel::GoalCheck() const {
    return _row->goal_check;
}

std::string PiratesLevelGameStaticModel::ChestVisual() const {
    return _row->chest_visual;
}

int PiratesLevelGameStaticModel::ShuffleCycles() const {
    return _row->shuffle_cycles;
}

float PiratesLevelGameStaticModel::ShuffleCycleDuration() const {
    return _row->shuffle_cycle_duration;
}

List<eShuffleAnimation> PiratesLevelGameStaticModel::ShuffleAnimations() const {
    // A name that matches no enum value becomes RANDOM, so a typo in the table still gives a
    // playable shuffle. The names are parsed again on each call.
    return _row->shuffle_animations.Select(
        [](const std::string& name) { return ParseEnum<eShuffleAnimation>(name).value_or(eShuffleAnimation::RANDOM); });
}

int PiratesLevelGameStaticModel::ShuffleCenterAnimations() const {
    return _row->shuffle_center_animations;
}

PiratesStaticModel::PiratesStaticModel(List<Ref<IPiratesLevelGameStaticModel>> levels) : _levels(std::move(levels)) {}

const List<Ref<IPiratesLevelGameStaticModel>>& PiratesStaticModel::LevelStaticModels() const {
    return _levels;
}

// Equals the count because levels are numbered from 1 without gaps.
int PiratesStaticModel::MaxLevel() const {
    return _levels.Count();
}

Ref<IPiratesLevelGameStaticModel> PiratesStaticModel::GetStaticLevelInfo(int level) const {
    // With 10 levels, level 1 is index 0 and level 10 is index 9; levels 0 and 11 give -1 and 10,
    // which are out of range. Callers must be ready for null.
    if (!_levels.HasIndex(level - 1)) {
        Debug::LogErrorFormat("Not valid level for pirates chests -> {0}", level);
        return nullptr;
    }
    return _levels[level - 1];
}

} // namespace game
