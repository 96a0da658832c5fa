/*
 * Serves a minigame's static data from its record, and pairs that data with the id of one
 * instance. The getters of MinigameStaticModel go to the record at each call and keep no values of
 * their own, so the record must not be null.
 */
#include "game/features/minigames/MinigameModel.h"

#include "game/features/minigames/MinigameGameStaticModel.h"

namespace game {

MinigameStaticModel::MinigameStaticModel(Ref<MinigameGameStaticModel> record) : _record(std::move(record)) {}

std::string MinigameStaticModel::Id() const {
    return _record->id;
}

std::string MinigameStaticModel::VisualTemplateName() const {
    return _record->prefab_name;
}

const List<int>& MinigameStaticModel::DifficultyProgress() const {
    return _record->difficulty_progress;
}

const List<float>& MinigameStaticModel::DifficultyGamePointsAmount() const {
    return _record->difficulty_game_points_amount;
}

int MinigameStaticModel::TicketCostPerTry() const {
    return _record->ticket_cost_per_try;
}

std::string MinigameStaticModel::ResourceCostType() const {
    return _record->resource_cost_type;
}

const List<int>& MinigameStaticModel::PowerupGems() const {
    return _record->power_up_gems_cost;
}

// Takes the id ready-made and does not check it against the static model's own id; whoever creates
// the model has to keep the two in step.
MinigameModel::MinigameModel(std::string id, Ref<IMinigameStaticModel> staticModel)
    : _id(std::move(id)), _staticModel(std::move(staticModel)) {}

// Hands out the reference that was passed in, so several minigames of one template can share a
// static model.
Ref<IMinigameStaticModel> MinigameModel::StaticModel() const {
    return _staticModel;
}

} // namespace game
