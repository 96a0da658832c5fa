/*
 * Declares a card that keeps the figure it shows and the terms of its offer, and acts on a tap by
 * itself.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class ConversorsUseCases;
class FigureWidget;
class GalvoraPremiumResearchesDraftController;
class GalvoraUISystem;
class IEpicResearchesUIService;
class MarketButton;
class MarketGameDynamicModel;
class PremiumResearchStaticModel;
class UserController;

/// The card of a figure whose tokens are on offer. It sells them itself.
class PremiumResearchDraftWidget : public BaseWidget {
public:
    static void Describe(Type<PremiumResearchDraftWidget>& type);

    // Has to be called before the first Refresh, and again after disposal before the card is used
    // for another figure.
    void SetResearch(const Ref<PremiumResearchStaticModel>& research);
    void Refresh();

protected:
    // Drops the figure so that a card lying unused in a pool does not hold on to its model.
    void DisposeInternal() override { _researchStaticModel = nullptr; }
    void SubscribeToEventsInternal() override;

private:
    void OnMainButtonClicked();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<GalvoraPremiumResearchesDraftController> _draftController;
    Inject<UserController> _userController;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Ref<FigureWidget> _figureWidget;
    Ref<Slider> _currentProgressSlider;
    Ref<Label> _nameLabel;
    Ref<Image> _bonusIcon;
    Ref<Label> _bonusNameLabel;
    Ref<Label> _levelLabel;
    Ref<Label> _currentProgressLabel;
    Ref<Label> _bonusLabel;
    Ref<Label> _buildingLabel;
    Ref<Label> _quantityLabel;
    Ref<Label> _priceLabel;
    Ref<MarketButton> _buyButton;
    Ref<PremiumResearchStaticModel> _researchStaticModel;
    // The quantity and the price below are the terms last written on the labels. They are zero
    // until the first Refresh, and they belong together: changing one without the other would sell
    // an amount at the wrong price.
    int _quantity = 0;
    int _price = 0;
};

} // namespace game
