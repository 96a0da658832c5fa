#pragma once

#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"
#include "game/park/ui/office/OfficeManagerTab.h"
#include "game/park/ui/shop_builder/ShopBuilderWidget.h"
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"

namespace engine {
class ScrollRect;
}

namespace game {

class GalvoraUISystem;
class IGeneratorsPurchaseConfirmationDataUIService;
class IPermanentBoostersUIService;
class PremiumGeneratorOfficeManagerSubmenu;

/// The office's list of the island's rides, a card for each. It makes the cards anew whenever it is shown.
class OfficeManagerBuildingsTab : public OfficeManagerTab,
                                  public IShopBuilderWidgetEventsListener,
                                  public IPermanentBoostersMultiPurposeWidgetEventsListener,
                                  public IMissingResourcesPopupWidgetEventsListener {
public:
    static void Describe(Type<OfficeManagerBuildingsTab>& type);

    Sequence ShowAnimated(float duration) override;
    Sequence HideAnimated(float duration) override;

    /// Keeps the cards, and where the player has scrolled to.
    void Refresh();

    void OnShopBuilderPurchased(const std::string& shopId) override { OnShopBuilt(); }
    void OnShopBuilderOpenEvolutions(const std::string& shopId) override;
    void OnShopBuilderStartConstructionRequested(const std::string& shopId) override;
    void OnShopBuilderFinishConstructionWithGemsRequested(const std::string& shopId) override;

    void OnNoAdsPurchase() override { Refresh(); }
    void OnQualitySealPurchase() override { Refresh(); }
    void OnShopButtonClicked() override { Refresh(); }
    void OnMissingResourcesButtonClicked() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;
    void OnSecondElapsed() override { Refresh(); }

private:
    void InitializePermanentBoosters();
    void SpawnCards();
    void BeginShow();
    float GetScrollPosition() const;
    void RefreshPermanentBoosters() const;
    void OnShopBuilt();
    void OfferMissingResources(const std::string& shopId);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<Container> _container;
    Inject<IPermanentBoostersUIService> _permanentBoostersUIService;
    Inject<IGeneratorsPurchaseConfirmationDataUIService> _purchaseConfirmationDataUIService;

    Ref<ScrollRect> _scrollView;
    Ref<PremiumGeneratorOfficeManagerSubmenu> _premiumGeneratorSubmenu;
    Ref<PermanentBoostersMultiPurposeWidget> _permanentBoostersWidget;
    Ref<ShopBuilderWidgetPool> _shopBuilderWidgetPool;

    // The list does not scroll for a last built ride among this many cards at its top, or at its bottom.
    int indexMinScrollOffset = 0;
    int indexMaxScrollOffset = 0;
};

} // namespace game
