/*
 * Checks that a quest is known, then has the quest system claim it or the service replace it, and
 * reports the result through the callback.
 */
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"

#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"

namespace game {

DESCRIBE(SeasonPassQuestsUseCases) {
    INJECT(_questSystem, _questsService, _questsHelper);
}

void SeasonPassQuestsUseCases::ClaimQuest(const std::string& questId, const Action<bool>& onComplete) {
    if (!_questsHelper->GetQuestDynamicModel(questId)) {
        onComplete(false);
        return;
    }
    const auto refill = [this, questId, onComplete] {
        // The claimed quest must leave its slot first, as a refresh fills only empty ones.
        _questsService->ClearSlotWithQuest(questId);
        // The claim has succeeded by now, so the answer is true even if the slot couldn't be
        // refilled.
        _questsService->RefreshSeasonPassQuests({this, [onComplete] { onComplete(true); }});
    };
    _questSystem->Claim(questId, QuestConstants::TEMPORARY_QUEST_GROUP, {this, refill},
                        {this, [onComplete] { onComplete(false); }});
}

void SeasonPassQuestsUseCases::Purge(const std::string& questId, const Action<bool>& onComplete) {
    if (!_questsHelper->GetQuestDynamicModel(questId)) {
        onComplete(false);
        return;
    }
    _questsService->ReplaceQuest(questId, onComplete);
}

} // namespace game
