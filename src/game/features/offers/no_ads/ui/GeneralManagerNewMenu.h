/*
 * Declares the menu for a regular island's manager, which shows a portrait, a name, the hours of
 * benefit and a buy button. PreShow fetches its model on each opening.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IAssetProvider;
class IGeneralManagerMenuUIModel;
class IGeneralManagerUIService;
class MarketSystem;
class OfferButton;

/// Offers the general manager of a regular island.
class GeneralManagerNewMenu : public MarketMenu {
public:
    static void Describe(Type<GeneralManagerNewMenu>& type);

    // Only stores the model; the hours label and the button keep their old content until Refresh
    // and SetOffer run.
    void SetData(const Ref<IGeneralManagerMenuUIModel>& model) { _model = model; }
    void Refresh() override;
    bool HeaderInteractable() const override { return false; }
    bool HideCameraOnShow() const override { return false; }
    std::string OfferId() const override { return "GENERAL_MANAGER"; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

    Inject<IGeneralManagerUIService> _uiService;
    Inject<MarketSystem> _marketSystem;
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _picture;
    Ref<Label> _nameLabel;
    Ref<Label> _hoursLabel;
    Ref<OfferButton> _buyButton;
    // Empty until the first SetData.
    Ref<IGeneralManagerMenuUIModel> _model;
};

} // namespace game
