#pragma once

#include "game/features/offers/ui/OfferPriceView.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class IAssetProvider;
class MarketSystem;

/// What the general manager costs, and for how long the park then goes on earning.
class IGeneralManagerMenuUIModel : public IOfferPriceUIModel {
public:
    static constexpr const char* BENEFIT_HOURS_KEY = "UI_GENERAL_MANAGER_BENEFIT_HOURS_FORMAT";

    virtual std::string DurationFormatted() const = 0;
};

class IGeneralManagerUIService : public virtual Object {
public:
    virtual Ref<IGeneralManagerMenuUIModel> GetGeneralManagerMenuModel() const = 0;
    virtual void PurchaseGeneralManager() = 0;
};

/// Offers the general manager of a regular island.
class GeneralManagerNewMenu : public MarketMenu {
public:
    static void Describe(Type<GeneralManagerNewMenu>& type);

    void SetData(const Ref<IGeneralManagerMenuUIModel>& model) { _model = model; }
    void Refresh() override;
    bool HeaderInteractable() const override { return false; }
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

    Inject<IGeneralManagerUIService> _uiService;
    Inject<MarketSystem> _marketSystem;
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _picture;
    Ref<Label> _nameLabel;
    Ref<Label> _hoursLabel;
    Ref<GalvoraButton> _buyButton;
    Ref<OfferPriceView> _priceView;
    Ref<IGeneralManagerMenuUIModel> _model;
};

} // namespace game
