/*
 * Declares the shop card, the shop block that owns such cards, and the inventory widget for park
 * boosters. The block creates and disposes the cards, while the inventory widget gets its model
 * and listener from whoever shows it. Both widgets need their model before they can refresh.
 */
#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class BoostersSystem;
class GalvoraGameStaticModelProvider;
class GalvoraUISystem;
class IAssetProvider;
class MarketButton;
class MarketGameStaticModel;
class UIGalvoraBoosterModel;
class UserController;

/// A park booster on sale for gems.
class GalvoraBoosterShopWidget : public Component {
public:
    static void Describe(Type<GalvoraBoosterShopWidget>& type);

    // Binds the model and the buy button and draws the card. Pair it with Dispose, or the button
    // keeps its old handler as well.
    void Initialize(const Ref<UIGalvoraBoosterModel>& boosterUIModel);
    // Drops the model, after which Refresh and Localize must wait for the next Initialize.
    void Dispose();
    void Refresh();
    void Localize();

private:
    void OnBuyButtonClicked();

    Inject<IAssetProvider> _assetProvider;
    Inject<UserController> _userController;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<Node> _bonusGroup;
    Ref<Label> _bonusLabel;
    Ref<Image> _boosterIcon;
    Ref<Label> _boosterName;
    Ref<MarketButton> _buyButton;
    Ref<Label> _priceLabel;
    Ref<UIGalvoraBoosterModel> _boosterUIModel;
};

/// The part of the shop that lists them. It shows while it has any.
class GalvoraBoostersSubmenu : public Component {
public:
    static void Describe(Type<GalvoraBoostersSubmenu>& type);

    // Does nothing, as the cards are made by RefreshWidgets.
    void Initialize() {}
    void Dispose();
    // Redraws the cards there are, without looking for new offers.
    void Refresh();
    // Throws the cards away and builds them again from the tables, then sets the visibility of the
    // block.
    void RefreshWidgets();

private:
    Inject<Container> _diContainer;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    // Copied once for each offer; the copy must carry a GalvoraBoosterShopWidget.
    Ref<Node> _widgetTemplate;
    Ref<Node> _boosterWidgetsParent;
    // Owns the cards on show, and is emptied by Dispose.
    List<Ref<GalvoraBoosterShopWidget>> _boosterWidgets;
};

/// Hears the use of a park booster.
class IGalvoraBoosterInventoryWidgetEventsListener : public virtual Object {
public:
    // Called on a press of the main button, with the id of the booster to use.
    virtual void ConsumeGalvoraBoosterItem(const std::string& boosterItemId) = 0;
    virtual void OnGalvoraBoosterUse() = 0;
};

/// A park booster in the inventory, which a tap uses.
class GalvoraBoosterInventoryWidget : public ItemInventoryWidget {
public:
    static void Describe(Type<GalvoraBoosterInventoryWidget>& type);

    void SetData(const Ref<UIGalvoraBoosterModel>& boosterUIModel,
                 const Ref<IGalvoraBoosterInventoryWidgetEventsListener>& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;
    void DisposeInternal() override;

private:
    Inject<BoostersSystem> _boostersSystem;
    Ref<UIGalvoraBoosterModel> _boosterUIModel;
    // Weak, so a listener that owns this widget does not form a cycle with it.
    Weak<IGalvoraBoosterInventoryWidgetEventsListener> _listener;
};

} // namespace game
