// Not built yet: what the HUD shows of the season pass.

#include "game/features/season_pass/ui/SeasonPassHudWidgets.h"

#include "game/ui/UIServices.h"

namespace game {

namespace {

class PendingSeasonPassUIService : public ISeasonPassUIService {
public:
    // Null means there is no offers widget to fill, so the caller must check the model before it
    // reads from it.
    Ref<IMainMenuNewSeasonPassOffersWidgetUIModel> CreateMainMenuNewSeasonPassOffersWidgetModel() const override {
        return nullptr;
    }
    void SendMenuAnalyticsEvent() override {}
};

class PendingUISeasonPassBonusService : public IUISeasonPassBonusService {
public:
    // False, because nothing has been bought; true would claim that every offer was.
    bool AreAllOffersPurchased() const override { return false; }
};

class PendingUISeasonPassRewardsService : public IUISeasonPassRewardsService {
public:
    // The total and the count per tier must agree: with 0 for any tier, the sum is 0 too.
    int UnclaimedRewardsAmount() const override { return 0; }
    int GetUnclaimedRewardsCount(const std::string& tierId) const override { return 0; }
    bool HasVehicleReward() const override { return false; }
};

} // namespace

BIND_UI_SERVICE(ISeasonPassUIService, PendingSeasonPassUIService);
BIND_UI_SERVICE(IUISeasonPassBonusService, PendingUISeasonPassBonusService);
BIND_UI_SERVICE(IUISeasonPassRewardsService, PendingUISeasonPassRewardsService);

REGISTER(MainMenuNewSeasonPassOffersWidget);

} // namespace game
