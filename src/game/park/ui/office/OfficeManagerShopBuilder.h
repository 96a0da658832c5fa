#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class ButtonPriceReactive;
class IAnalyticsProvider;
class IShopBuilderWidgetUIModel;
class MarketButton;
class MarketSystem;

/// A row that builds one ride, in a single layout and without timed constructions.
class OfficeManagerShopBuilder : public Component {
public:
    static void Describe(Type<OfficeManagerShopBuilder>& type);

    void Show(const std::string& shopId);

    std::string Shop;
    Event<> OnBuildShopClicked; ///< After the ride has been bought.

private:
    void Refresh();
    void RefreshPrice(bool isUnlocked);
    void OnBuildClicked();

    Inject<MarketSystem> _marketSystem;
    Inject<IAnalyticsProvider> _analytics;
    Inject<Container> _container;

    Color _unlockedTitleColor;
    Color _unlockedDescriptionColor;
    Color _lockedTitleColor;
    Color _lockedDescriptionColor;
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _icon;
    Ref<MarketButton> _buildButton;
    Ref<ButtonPriceReactive> _priceButton;
    Ref<Node> _builtCheck;

    Ref<IShopBuilderWidgetUIModel> _ride;
};

} // namespace game
