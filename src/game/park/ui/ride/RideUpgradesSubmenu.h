#pragma once

#include "game/park/ui/ride/IRideMenuUIService.h"
#include "game/park/ui/ride/RideEvolutionBuildWidget.h"
#include "game/park/ui/ride/RideLevelInfoWidget.h"
#include "game/park/ui/ride/RidePremiumLevelUpWidget.h"
#include "game/park/ui/widgets/GeneratorUpgradeWidget.h"

namespace game {

struct ProductUpgradedEvent;
struct ShopProductChangedEvent;

/// The page of a ride's sheet on which its upgrades are bought. It passes its buttons on to the menu's service.
class RideUpgradesSubmenu : public SubMenuView<IRideUpgradesSubmenuUIModel>,
                            public IGeneratorUpgradeWidgetEventsListener,
                            public IRideLevelInfoWidgetEventsListener,
                            public IRidePremiumLevelUpWidgetEventsListener,
                            public IRideEvolutionBuildWidgetEventsListener,
                            public IUnderConstructionWidgetEventsListener {
public:
    static void Describe(Type<RideUpgradesSubmenu>& type);

    /// Redraws only the cards.
    void RefreshUpgrades();
    void RefreshProgressBar(bool instantly) { _rideLevelInfoWidget->RefreshProgressBar(instantly); }
    void PlayGeneratorManagerUpgradeAnimation() { _rideLevelInfoWidget->PlayGeneratorManagerUpgradeAnimation(); }
    /// Forgets which ride it has shown.
    void OnRootMenuPostHide();

    void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) override;
    void OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) override;
    void OnInfoButtonClicked() override;
    /// Asks first, since the button lies where the other rides have their upgrades.
    void OnLegendaryRideRemoveButtonClicked() override;
    void OnLevelUpTierButtonClicked(const std::string& rideId) override { _menuService->UpgradeGeneratorTier(rideId); }
    void OnEvolveRideButtonClicked(const std::string& rideId) override { _menuService->EvolveRide(rideId); }
    void OnCompleteRideEvolutionButtonClicked(const std::string& rideId) override {
        _menuService->CompleteRideEvolution(rideId);
    }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IRideUpgradesSubmenuUIModel>& model) override;
    void RefreshInternal() override;
    Sequence ShowInternal() override;

private:
    std::string RideId() const { return _rideLevelInfoWidget->Model()->RideId(); }

    template <class Purchase>
    void OnUpgradeBought(const Purchase&) {
        Refresh();
    }
    void OnLevelBought(const ProductUpgradedEvent& event);
    void OnTierChanged(const ShopProductChangedEvent& event);

    Inject<IRideMenuUIService> _menuService;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<RideLevelInfoWidget> _rideLevelInfoWidget;
    Ref<GeneratorUpgradeWidgetPool> _upgradeWidgetPool;
    std::string _prevRideId; ///< The ride whose cards are spawned.
};

} // namespace game
