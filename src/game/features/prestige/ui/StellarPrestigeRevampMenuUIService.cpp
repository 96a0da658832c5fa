/*
 * Supplies the newer prestige menu with its figures and carries out its purchases and the
 * prestige. The models hold no numbers of their own: they keep a reference to the prestige service
 * and ask it at each call, so a refresh of the menu is enough to show a change. GetMenuUIModel
 * builds the main model, which in turn creates the smaller ones for the progress bar and the
 * prestige show. The actions go to the prestige service or its use cases, and their outcome comes
 * back through callbacks.
 */
#include "game/features/prestige/ui/StellarPrestigeRevampMenuUIService.h"

#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

class StellarPrestigeProgressBarModel : public IProgressBarModel {
public:
    explicit StellarPrestigeProgressBarModel(const Ref<IPrestigeService>& prestige) : _prestige(prestige) {}

    double CurrentAmount() const override { return _prestige->GetCurrentPrestigePointProgress(); }
    // The progress is a fraction of one star, so 0.25 against this maximum fills a quarter of the
    // bar.
    double MaxAmount() const override { return 1; }

private:
    Ref<IPrestigeService> _prestige;
};

// Reads live, so its figures are those from before the prestige only until the reset is carried
// out. Whoever counts up from them has to take them earlier.
class PrestigeInProgressWidgetUIModel : public IPrestigeInProgressWidgetUIModel {
public:
    explicit PrestigeInProgressWidgetUIModel(const Ref<IPrestigeService>& prestige) : _prestige(prestige) {}

    double CurrentStarsAmount() const override { return _prestige->GetCurrentPrestigePoints(); }
    double StarsToBeObtainedAmount() const override { return _prestige->GetPrestigePointsForCurrentMoneyAccumulated(); }
    double BonusPerStarAmount() const override { return _prestige->GetMultiplierPerPrestigePoint(); }

private:
    Ref<IPrestigeService> _prestige;
};

class StellarPrestigeRevampMenuUIModel : public IStellarPrestigeRevampMenuUIModel {
public:
    StellarPrestigeRevampMenuUIModel(const Ref<IPrestigeService>& prestige, const Ref<IResourcesUIService>& resources)
        : _prestige(prestige), _resources(resources) {}

    double CurrentStarsAmount() const override { return _prestige->GetCurrentPrestigePoints(); }
    double BaseStarEarningsBonus() const override { return _prestige->GetMultiplierPerPrestigePoint(); }
    double BaseStarsToBeObtainedAmount() const override { return _prestige->GetBasePrestigePointsGenerated(); }
    double BonusStarsToBeObtainedAmount() const override { return _prestige->GetBonusPrestigePointsGenerated(); }
    double BonusToObtainAmount() const override { return _prestige->GetBonusToObtain(); }
    Ref<IProgressBarModel> ProgressToNextStar() const override {
        return New<StellarPrestigeProgressBarModel>(_prestige);
    }
    bool CanApplyPrestige() const override { return _prestige->CanApplyPrestige(); }
    int MinStarsNeeded() const override { return _prestige->MinPointsToPrestige(); }

    double TotalStarsToBeObtainedAmount() const override {
        return _prestige->GetPrestigePointsForCurrentMoneyAccumulated();
    }

    Ref<IPrestigeInProgressWidgetUIModel> PrestigeInProgressWidgetUIModel() const override {
        // The namespace is needed: inside this class the plain name finds the method, which hides
        // the class of the same name.
        return New<game::PrestigeInProgressWidgetUIModel>(_prestige);
    }

    int CurrentStarGenerationLevel() const override { return _prestige->GetPrestigePointsGenerationBonusLevel(); }
    double BaseStarGenerationBonus() const override { return _prestige->GetBasePrestigePointsGenerationBonus(); }
    // The service gives a multiplier that includes the base of 1, while the menu wants the bonus
    // alone: 1.25 becomes 0.25. The base bonus above is passed on without this step.
    double TotalStarGenerationBonus() const override { return _prestige->GetTotalPrestigePointsGenerationBonus() - 1; }
    bool IsStarGenerationBonusMaxLevel() const override { return _prestige->IsBonusMaxLevel(); }

    Ref<IResourceUIModel> LevelUpStarGenerationCost() const override {
        // The price is that of the next level, in gems, so it changes after every purchase that
        // moves the level on.
        return _resources->GetResourceUIModel(eResource::GEMS, _prestige->GetGemsPriceForNextBonus());
    }

private:
    Ref<IPrestigeService> _prestige;
    Ref<IResourcesUIService> _resources;
};

DESCRIBE(StellarPrestigeRevampMenuUIService) {
    INJECT(_uiSystem, _prestigeService, _prestigeUseCases, _resourcesUIService);
}
BIND_UI_SERVICE(IStellarPrestigeRevampMenuUIService, StellarPrestigeRevampMenuUIService);

Ref<IStellarPrestigeRevampMenuUIModel> StellarPrestigeRevampMenuUIService::GetMenuUIModel() const {
    // A new model for each call. It can be kept for as long as the menu is shown, since it caches
    // nothing.
    return New<StellarPrestigeRevampMenuUIModel>(*_prestigeService, *_resourcesUIService);
}

void StellarPrestigeRevampMenuUIService::OnPurchaseStarLevelButtonClicked() {
    const auto showError = [this] { _uiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION"); };
    // The outcome arrives in one of two callbacks: success refreshes the menu, whose live model
    // then gives the new level and price, and failure shows a popup and leaves the menu as it is.
    _prestigeService->PurchaseNextBonus({this, [this] { _uiSystem->RefreshStellarPrestigeMenu(); }}, {this, showError});
}

void StellarPrestigeRevampMenuUIService::OnPurchaseStarLevelNoResources(int price) {
    _uiSystem->Popups->ShowBuyTokensPopup(price);
}

void StellarPrestigeRevampMenuUIService::OnPrestigeStarsAnimationFinished(const Action<>& onPrestigeCompleted) {
    // The callback is handed on untouched, so the use case decides when the caller may go on. The
    // reset belongs after the stars have been counted, because the live models would otherwise
    // give the new figures during the count.
    _prestigeUseCases->ResetToIncreasePrestigePoints(onPrestigeCompleted);
}

} // namespace game
