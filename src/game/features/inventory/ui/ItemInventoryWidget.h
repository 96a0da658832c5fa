#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class GalvoraUISystem;
class IAssetProvider;
class MarketButton;

/// The card of an item that the player owns. Initialising subscribes it, and arms its button for one use.
class ItemInventoryWidget : public BaseWidget {
public:
    static void Describe(Type<ItemInventoryWidget>& type);

    virtual int Quantity() const = 0;

protected:
    void ShowItem(const std::string& title, const std::string& icon, bool isRecent);
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

    virtual void SetBackground(const std::string& backgroundImageName);

    /// An override calls this first, so that one tap uses one item.
    virtual void OnMainButtonClicked();

    Inject<Container> _container;
    Inject<IAssetProvider> _assetProvider;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<Image> _background;
    Ref<Label> _titleLabel;
    Ref<Node> _recentlyAdquiredIcon;
    Ref<Image> _itemIcon;
    Ref<Label> _quantityLabel;
    Ref<MarketButton> _mainButton;
};

} // namespace game
