#pragma once

#include "game/Game.h"

namespace game {

class ISeasonPassQuestsService;
class MarketQuestsHelper;
class MarketQuestSystem;

/// Claims and removes the pass's quests. Both answer whether they did, once another quest has taken the slot.
class SeasonPassQuestsUseCases : public virtual Object {
public:
    static void Describe(Type<SeasonPassQuestsUseCases>& type);

    void ClaimQuest(const std::string& questId, const Action<bool>& onComplete);
    /// The caller has charged its gems.
    void Purge(const std::string& questId, const Action<bool>& onComplete);

private:
    Inject<MarketQuestSystem> _questSystem;
    Inject<ISeasonPassQuestsService> _questsService;
    Inject<MarketQuestsHelper> _questsHelper;
};

} // namespace game
