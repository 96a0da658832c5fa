/*
 * Serves the older prestige menu: it builds the models, starts the prestige and buys the star
 * bonus. The models forward to the prestige service at each call, so they stay current without
 * being rebuilt. A prestige first hides the menu and then resets through the use cases. A purchase
 * runs inside the waiting service and, when it succeeds, is also recorded with the progress goals.
 */
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/features/prestige/ui/IStellarPrestigeUIService.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

class StellarBonusWidgetUIModel : public IStellarBonusWidgetUIModel {
public:
    explicit StellarBonusWidgetUIModel(const Ref<IPrestigeService>& prestige) : _prestige(prestige) {}

    int Price() const override { return _prestige->GetGemsPriceForNextBonus(); }
    // Both bonus values leave here as finished text, so the widget needs no formatting of its own.
    std::string CurrentBonus() const override { return ToPercentage(_prestige->GetMultiplierPerPrestigePoint()); }
    bool IsAtMax() const override { return _prestige->IsBonusMaxLevel(); }

    std::string NextBonus() const override {
        return ToPercentage(_prestige->GetMultiplierPerPrestigePointForNextBonusLevel());
    }

private:
    Ref<IPrestigeService> _prestige;
};

class StellarPrestigeMenuModel : public IStellarPrestigeMenuModel {
public:
    explicit StellarPrestigeMenuModel(const Ref<IPrestigeService>& prestige) : _prestige(prestige) {}

    Ref<IStellarBonusWidgetUIModel> stellarBonusWidgetUIModel() const override {
        return New<StellarBonusWidgetUIModel>(_prestige);
    }

    double TotalPrestigePoints() const override { return _prestige->GetCurrentPrestigePoints(); }
    double PrestigeMultiplier() const override { return _prestige->GetPrestigeMultiplier(); }
    double PrestigePointsMultiplier() const override { return _prestige->GetMultiplierPerPrestigePoint(); }
    double PrestigePoints() const override { return _prestige->GetPrestigePointsForCurrentMoneyAccumulated(); }
    float ProgressToNextPrestige() const override { return _prestige->GetCurrentPrestigePointProgress(); }
    bool CanPrestige() const override { return _prestige->CanApplyPrestige(); }
    int MinStarsNeeded() const override { return _prestige->MinPointsToPrestige(); }

private:
    Ref<IPrestigeService> _prestige;
};

class StellarPrestigeUIService : public IStellarPrestigeUIService {
public:
    static void Describe(Type<StellarPrestigeUIService>& type) {
        INJECT(_uiSystem, _prestigeUseCases, _prestigeService, _waitingService, _progressGoalsExtraData);
    }

    Ref<IStellarPrestigeMenuModel> GetStellarPrestigeMenuModel() const override {
        return New<StellarPrestigeMenuModel>(*_prestigeService);
    }

    void DoPrestige() override {
        // The reset waits for the hide to finish, because the park's restart empties the stack of
        // menus that this one is on. The empty callback means that nothing here follows the reset.
        _uiSystem->HideTopMostMenu({this, [this] { _prestigeUseCases->ResetToIncreasePrestigePoints({}); }});
    }

    void UpgradeBonus(const Action<>& onSuccess, const Action<>& onFail) override;

    bool ShouldShowPrestigeAlert() const override {
        // Alerts once a prestige would bring at least twice the stars already held: with 10 stars
        // it takes 20. The floor of 1 covers a player with none, who would otherwise be alerted at
        // 0 and now needs 2.
        return _prestigeService->GetPrestigePointsForCurrentMoneyAccumulated() >=
               2 * std::max(_prestigeService->GetCurrentPrestigePoints(), 1.0);
    }

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<PrestigeUseCases> _prestigeUseCases;
    Inject<IPrestigeService> _prestigeService;
    Inject<WaitingService> _waitingService;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
};
REGISTER(StellarPrestigeUIService);
BIND_UI_SERVICE(IStellarPrestigeUIService, StellarPrestigeUIService);

// Buys the next level of the bonus. The callbacks are captured by value, since the purchase may
// finish after this call has returned and the references are gone.
void StellarPrestigeUIService::UpgradeBonus(const Action<>& onSuccess, const Action<>& onFail) {
    const auto onBought = [this, onSuccess] {
        onSuccess();
        // Asked after the purchase, when the level just bought is the current one, so this is its
        // price and not that of the next level. A price of 0 is not recorded.
        if (const int price = _prestigeService->GetGemsPriceForCurrentBonus(); price > 0) {
            _progressGoalsExtraData->AddEventStarPremium(price);
        }
    };
    const auto buy = [this, onBought, onFail](const Waiting& waiting) {
        // Both outcomes pass through the waiting handle, so the wait is tied to the purchase
        // whichever way it ends.
        _prestigeUseCases->PurchaseNextPrestigeBonus(waiting.Then<>({this, onBought}), waiting.Then<>(onFail));
    };
    // onFail is given here as well, for a failure of the waiting itself and not of the purchase.
    _waitingService->While({this, buy}, onFail);
}

} // namespace game
