#pragma once

// The calls of the quests that the server keeps.

#include "game/base/server/CallBase.h"
#include "game/base/server/GachaPrizesModel.h"

namespace game {

/// The prizes of a claimed quest.
struct QuestClaimCallData {
    static void Describe(Type<QuestClaimCallData>& type);

    GachaPrizes gacha;
};

/// Claims the reward of a completed quest.
class CallQuestsClaim : public CallBase {
public:
    static void Describe(Type<CallQuestsClaim>& type);
    CallQuestsClaim() : CallBase("/Quests/Claim", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetQuestGroup(const std::string& questGroup) { AddParameter("quest_group", questGroup); }
    void SetQuestId(const std::string& questId) { AddParameter("quest_id", questId); }
    std::string QuestId() const { return callParameters["quest_id"].AsText(); }

    QuestClaimCallData questGachaReward;
    std::string QuestTemplateId;
};

/// Drops a quest, for the server to replace.
class CallQuestsPurge : public CallBase {
public:
    CallQuestsPurge() : CallBase("/Quest/Purge", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetQuestGroup(const std::string& questGroup) { AddParameter("groupId", questGroup); }
    void SetQuestId(const std::string& questId) { AddParameter("questId", questId); }
    std::string QuestId() const { return callParameters["questId"].AsText(); }

    /// Names the quest that takes its place; without one, the server chooses.
    void SetReplaceWith(const std::optional<std::string>& questId);
    std::optional<std::string> ReplaceWith() const;
};

/// Fetches the quests.
class CallQuestsRefresh : public CallBase {
public:
    CallQuestsRefresh() : CallBase("/Quests/Refresh", Session::WhenMade, FillsPlayerAndDynamicData) {}
};

} // namespace game
