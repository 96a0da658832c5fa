/*
 * Describes the claim's fields, and keeps a purge's optional replacement among the call's
 * parameters, where absence means no choice.
 */
#include "game/features/quests/QuestCalls.h"

namespace game {

DESCRIBE(QuestClaimCallData) {
    FIELDS(gacha);
}

DESCRIBE(CallQuestsClaim) {
    FIELDS(questGachaReward, QuestTemplateId);
}

void CallQuestsPurge::SetReplaceWith(const std::optional<std::string>& questId) {
    if (questId) {
        AddParameter("forceQuestId", *questId);
    }
}

std::optional<std::string> CallQuestsPurge::ReplaceWith() const {
    const Json& questId = callParameters["forceQuestId"];
    // A missing or non-text parameter reads as no replacement.
    return questId.IsText() ? std::optional(questId.AsText()) : std::nullopt;
}

} // namespace game
