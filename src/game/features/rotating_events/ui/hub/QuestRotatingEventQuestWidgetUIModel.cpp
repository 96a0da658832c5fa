/*
 * Turns the event's quests into rows for the quest list. The tier model walks the quest system's
 * quests, keeps the open ones of its tier and creates a row for each; a row then reads its quest's
 * controller on every call, so state, texts and progress are current without copying. Lock state
 * and cooldown come from the quest system that the models share.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventQuestWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/quests/RotatingEventQuestModel.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

// Holds the controller instead of numbers, so a bar that keeps this model still sees later
// progress.
class QuestRotatingEventQuestProgressBarUIModel : public IProgressBarLabelModel {
public:
    explicit QuestRotatingEventQuestProgressBarUIModel(const Ref<IRotatingEventQuestController>& quest)
        : _quest(quest) {}

    // Capped at the goal, so 12 points towards a goal of 10 show as 10 of 10.
    double CurrentAmount() const override { return std::min(_quest->Model()->CurrentGoalValue(), MaxAmount()); }
    double MaxAmount() const override { return _quest->Model()->QuestData().goalValue; }

    NumberToText NumberToTextMethod() const override {
        return [](double amount) { return NumberUtils::ToReadableValueNoDecimals(amount); };
    }

private:
    Ref<IRotatingEventQuestController> _quest;
};

REGISTER(QuestRotatingEventQuestWidgetUIModel);
REGISTER(QuestRotatingEventTierQuestsWidgetUIModel);

QuestRotatingEventQuestWidgetUIModel::QuestRotatingEventQuestWidgetUIModel(
    const Ref<IRotatingEventQuestController>& quest, std::string tierId)
    : _quest(quest), _tierId(std::move(tierId)) {}

std::string QuestRotatingEventQuestWidgetUIModel::QuestId() const {
    return _quest->Model()->Id();
}

IQuestWidgetUIModel::eState QuestRotatingEventQuestWidgetUIModel::State() const {
    // The lock is tested before completion: a premium quest that is already completed still shows
    // as LOCKED while the pass is not owned, although IsCompleted() returns true for it.
    if (_quest->Model()->IsPremium() && !_questsSystem->HasPremiumPass()) {
        return eState::LOCKED;
    }
    return IsCompleted() ? eState::COMPLETED : eState::IN_PROGRESS;
}

Ref<Sprite> QuestRotatingEventQuestWidgetUIModel::QuestIcon() const {
    return SpriteNamed(_quest->Model()->QuestData().icon);
}

std::string QuestRotatingEventQuestWidgetUIModel::QuestDesc() const {
    const RotatingEventQuestData& data = _quest->Model()->QuestData();
    return Format(Localization::Get(data.DescriptionKey(), "QUEST"), NumberUtils::ToReadableValue(data.goalValue));
}

Ref<IProgressBarLabelModel> QuestRotatingEventQuestWidgetUIModel::ProgressBarModel() const {
    // Each call makes a new model, but all of them read the same quest.
    return New<QuestRotatingEventQuestProgressBarUIModel>(_quest);
}

Ref<Sprite> QuestRotatingEventQuestWidgetUIModel::RewardIcon() const {
    return SpriteNamed("icon_rotating_event_pass_token");
}

int QuestRotatingEventQuestWidgetUIModel::RewardAmount() const {
    return _quest->Model()->QuestData().pointsReward;
}

std::string QuestRotatingEventQuestWidgetUIModel::CooldownText() const {
    return Format(Localization::Get("UI_MORE_QUESTS_COOLDOWN"), ToCountdown(_questsSystem->TimeUntilNextQuests()));
}

bool QuestRotatingEventQuestWidgetUIModel::CanNavigate() const {
    // An empty navigation type means that the quest has no place to lead the player to.
    return !_quest->Model()->QuestData().navigationType.empty();
}

bool QuestRotatingEventQuestWidgetUIModel::IsCompleted() const {
    return _quest->Model()->IsCompleted();
}

List<Ref<IQuestWidgetUIModel>> QuestRotatingEventTierQuestsWidgetUIModel::Quests() const {
    List<Ref<IQuestWidgetUIModel>> rows;
    for (const Ref<IRotatingEventQuestController>& quest : _questsSystem->Quests()) {
        const IRotatingEventQuestModel& model = *quest->Model();
        // The tier is not stored on the quest but follows from its premium flag, so a quest
        // belongs to exactly one of the two tiers.
        const char* tier = model.IsPremium() ? RotatingEventConstants::PREMIUM_TIER : RotatingEventConstants::FREE_TIER;
        // Completed quests stay in the list until they are claimed. Comparing with a std::string
        // checks the text of the tier id, not the pointer.
        if (model.IsActive() && !model.IsClaimed() && _tierId == tier) {
            // The row's constructor sets only the quest and the tier; the services it uses, such
            // as _questsSystem, are left to the container, so the row is created through it.
            rows.Add(_diContainer->Create<QuestRotatingEventQuestWidgetUIModel>(quest, _tierId));
        }
    }
    return rows;
}

} // namespace game
