/*
 * Answers the quests' lookups from the tables held in MarketGameStaticModel, handing rows out as
 * interfaces.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsStaticModelRepository.h"

#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGroupStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(RotatingEventQuestsStaticModelRepository) {
    INJECT(_staticModel);
}

Ref<IRotatingEventQuestsGroupStaticModel>
RotatingEventQuestsStaticModelRepository::GetGroupStaticModel(const std::string& groupId) const {
    return _staticModel->rotatingEventQuestsGroupStaticModels.GetOr(groupId);
}

List<Ref<IRotatingEventQuestStaticModel>> RotatingEventQuestsStaticModelRepository::GetQuestStaticModels() const {
    // The table holds its own row type, so its values are copied into a list of interface
    // references. The caller gets a list of its own and can change it without touching the table.
    List<Ref<IRotatingEventQuestStaticModel>> templates;
    templates.AddRange(_staticModel->rotatingEventQuestStaticModels.Values());
    return templates;
}

} // namespace game
