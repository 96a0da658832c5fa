/*
 * Answers the season pass badges with counts taken from the quests and rewards services. Nothing
 * is cached here, so a badge follows those services at its next query.
 */
#include "game/features/season_pass/ui/SeasonPassAlertConditions.h"

#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"

namespace game {

DESCRIBE(SeasonPassQuestsAlertCondition) {
    INJECT(_questsService);
}

DESCRIBE(SeasonPassRewardsAlertCondition) {
    INJECT(_rewardsService);
}

// These two have no DESCRIBE block of their own; the service they count with is injected through
// their base class.
REGISTER(NewSeasonPassQuestsAlertCondition);
REGISTER(NewSeasonPassRewardsAlertCondition);

DESCRIBE(SeasonPassAlertCondition) {
    INJECT(_rewardsService, _questsService);
}

DESCRIBE(SeasonPassTierRewardsAlertCondition) {
    INJECT(_seasonPassSystem, _rewardsService);
    FIELDS(_tierId);
}

int SeasonPassQuestsAlertCondition::GetAlertAmount() {
    return _questsService->QuestToClaimAmount();
}

int SeasonPassRewardsAlertCondition::GetAlertAmount() {
    return _rewardsService->UnclaimedRewardsAmount();
}

int SeasonPassAlertCondition::GetAlertAmount() {
    // A plain sum: 2 rewards and 3 quests give 5.
    return _rewardsService->UnclaimedRewardsAmount() + _questsService->QuestToClaimAmount();
}

bool SeasonPassTierRewardsAlertCondition::ShouldBadgeBeVisible() {
    return GetAlertAmount() > 0;
}

int SeasonPassTierRewardsAlertCondition::GetAlertAmount() {
    // Without a current pass the rewards service is not asked. The 0 also hides the badge, since
    // ShouldBadgeBeVisible wants more than zero.
    return _seasonPassSystem->GetCurrentSeasonPass() ? _rewardsService->GetUnclaimedRewardsCount(_tierId) : 0;
}

} // namespace game
