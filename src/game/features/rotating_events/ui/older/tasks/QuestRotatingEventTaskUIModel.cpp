/*
 * Presents one quest to the task list. Values are read from the quest's controller on each call,
 * so an existing model follows progress, completion and the purchase of the pass without being
 * rebuilt.
 */
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

REGISTER(QuestRotatingEventTaskUIModel);

QuestRotatingEventTaskUIModel::QuestRotatingEventTaskUIModel(const Ref<IRotatingEventQuestController>& quest)
    : _quest(quest) {}

std::string QuestRotatingEventTaskUIModel::Id() const {
    return _quest->Model()->Id();
}

eQuestRotatingEventTaskState QuestRotatingEventTaskUIModel::State() const {
    using enum eQuestRotatingEventTaskState;
    const bool isCompleted = _quest->Model()->IsCompleted();
    if (!_quest->Model()->IsPremium()) {
        return isCompleted ? REGULAR_COMPLETED : REGULAR_ONGOING;
    }
    // The pass is checked before completion. A completed premium quest gives PREMIUM_LOCKED
    // without the pass and PREMIUM_COMPLETED with it.
    if (!_questsSystem->HasPremiumPass()) {
        return PREMIUM_LOCKED;
    }
    return isCompleted ? PREMIUM_COMPLETED : PREMIUM_ONGOING;
}

std::string QuestRotatingEventTaskUIModel::Title() const {
    return Localization::Get(Data().TitleKey(), "QUEST");
}

std::string QuestRotatingEventTaskUIModel::Desc() const {
    // The goal fills the placeholder in the localized text, so the description needs no number of
    // its own.
    return Format(Localization::Get(Data().DescriptionKey(), "QUEST"), NumberUtils::ToReadableValue(EndValue()));
}

double QuestRotatingEventTaskUIModel::CurrentValue() const {
    // Capped at the goal: progress of 12 towards 10 reads as 10, which keeps the label and the bar
    // from passing full.
    return std::min(_quest->Model()->CurrentGoalValue(), EndValue());
}

const RotatingEventQuestData& QuestRotatingEventTaskUIModel::Data() const {
    return _quest->Model()->QuestData();
}

} // namespace game
