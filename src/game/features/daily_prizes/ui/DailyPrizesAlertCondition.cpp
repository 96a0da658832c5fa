/*
 * Shows a badge while some day of the calendar can be claimed. The answer is worked out at each
 * check, so the badge needs no event.
 */
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

/// A day's prize waits to be claimed.
class DailyPrizesAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<DailyPrizesAlertCondition>& type) { INJECT(_dailyPrizes); }

    bool ShouldBadgeBeVisible() override { return _dailyPrizes->AnyPrizeToClaim(); }

private:
    Inject<GameDailyPrizeUseCases> _dailyPrizes;
};

REGISTER(DailyPrizesAlertCondition);

} // namespace game
