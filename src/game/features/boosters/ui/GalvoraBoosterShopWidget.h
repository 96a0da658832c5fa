/*
 * Declares the shop card for one park booster. The card works between Initialize and Dispose, and
 * the same instance can be bound again after that with another model.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class IAssetProvider;
class MarketButton;
class UIGalvoraBoosterModel;
class UserController;

/// A park booster on sale for gems.
class GalvoraBoosterShopWidget : public Component {
public:
    static void Describe(Type<GalvoraBoosterShopWidget>& type);

    void Initialize(const Ref<UIGalvoraBoosterModel>& boosterUIModel);
    void Dispose();
    // Reads the model without a check, so it must not be called before Initialize or after
    // Dispose.
    void Refresh();
    // Sets the name alone, which is enough after a change of language.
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

} // namespace game
