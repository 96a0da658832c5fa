/*
 * Builds the shop's no-ads section: temporary items beside the permanent pack, or the new pack
 * alone under the A/B test. The section takes a pooled widget for each product of its category,
 * gives it the product and refreshes it. The pack is bought through PermanentPurchaseService, with
 * a shop refresh as callback. An item goes through the in-app adapter, and its success is reported
 * to NoAdsItemsService before the rewards are shown.
 */
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/shop/ui/ShopInAppWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

/// The pack that ends the ads for good, with its discount while there is one.
class NoAdsShopOfferWidget : public BaseWidget {
public:
    static void Describe(Type<NoAdsShopOfferWidget>& type);

    void Refresh() { _buyButton->SetOffer(_productPrices->Of(eProduct::NO_ADS)); }

protected:
    void SubscribeToEventsInternal() override { Listen(_buyButton->onClick, {this, &NoAdsShopOfferWidget::Buy}); }

private:
    void Buy() {
        // Takes the id from the button, so the purchase matches the price model that Refresh()
        // last set on it.
        _purchaseService->Purchase(_buyButton->InAppId(), "NO_ADS:SHOP", {_uiSystem, &GalvoraUISystem::RefreshShop});
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<PermanentPurchaseService> _purchaseService;
    Inject<ProductPrices> _productPrices;
    Ref<OfferButton> _buyButton;
    Ref<ParallaxEffect> _parallaxEffect;
};

DESCRIBE(NoAdsShopOfferWidget) {
    INJECT(_uiSystem, _purchaseService, _productPrices);
    PARTS(_buyButton);
    // Optional, unlike the button: both pack widgets of the section share this class, and a layout
    // may do without the effect.
    OPTIONAL_PARTS(_parallaxEffect);
}

/// An item from the store that ends the ads for some hours.
class NoAdsItemInAppWidget : public BaseWidgetOf<InAppStaticModel> {
public:
    static void Describe(Type<NoAdsItemInAppWidget>& type);

protected:
    void SubscribeToEventsInternal() override { Listen(_buyButton->onClick, {this, &NoAdsItemInAppWidget::Buy}); }

    void RefreshInternal() override {
        // Stops before the game data is asked for an item with an empty id. Buy() has the same
        // guard.
        if (ItemId().empty()) {
            return;
        }
        const UINoAdsItemModel item(_gameStaticModel->GetItem(ItemId()));
        // If DurationText() gave "2h", the label would read "+2h".
        _timeLabel->SetText("+" + item.DurationText());
        _icon->SetSprite(Sprite::FindOrReport(item.Icon()));
        _priceLabel->SetText(_inAppsUIService->GetInAppPrice(_model->id));
    }

private:
    /// Empty for a product that holds no item, which is then not for sale.
    std::string ItemId() const {
        // Follows the product's gacha to its contents and takes the first item id there. A null
        // view counts as an empty list and so gives an empty id. With items A and B, only A is
        // used, for the label and the icon as well as for the report after the purchase.
        const Ref<GachaViewStaticModel> contents = _gameStaticModel->GetGachaView(_model->gacha);
        const List<std::string> itemIds = contents ? contents->ItemsQuantity().Keys() : List<std::string>();
        return itemIds.IsEmpty() ? "" : itemIds.First();
    }

    void Buy() {
        if (ItemId().empty()) {
            return;
        }
        // Copies the item id before the purchase starts. The result may come later, and as the
        // widget is pooled, _model could by then be another product.
        const auto onBought = [this, itemId = ItemId()](const OfferTakingResult& result) {
            _noAdsItemsService->OnNoAdsItemPurchase(itemId);
            _rewardsUIService->ShowRewards(result.prizes);
        };
        // A failure goes to the error popup instead, so the items service and the rewards are
        // reached only through onBought.
        _inAppAdapter->Purchase(_model, {"NO_ADS_ITEM"}, ShowPurchaseError(*_popups, ShopErrorDelaySeconds),
                                {this, onBought});
    }

    Inject<IGalvoraInAppPurchaseAdapter> _inAppAdapter;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<PopupsSystem> _popups;
    Ref<MarketButton> _buyButton;
    Ref<Label> _timeLabel;
    Ref<Image> _icon;
    Ref<Label> _priceLabel;
};

DESCRIBE(NoAdsItemInAppWidget) {
    INJECT(_inAppAdapter, _inAppsUIService, _rewardsUIService, _gameStaticModel, _noAdsItemsService, _popups);
    FIELDS(_buyButton, _timeLabel, _icon, _priceLabel);
}

/// The items and the pack side by side, or under "new_no_ads" the pack alone.
class NoAdsShopSection : public ShopSectionWidget {
public:
    static void Describe(Type<NoAdsShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::NO_ADS; }

protected:
    // The item widgets belong to the pool, so they are handed back when the section is disposed.
    void DisposeInternal() override { _itemWidgets.ReturnAll(); }

    void RefreshInternal() override {
        const bool isNew = TestABUtils::NewNoAds();
        _itemsContainer->SetActive(!isNew);
        _newPackWidget->GetNode().SetActive(isNew);
        (isNew ? _newPackWidget : _classicPackWidget)->Refresh();
        // Under the test the item container is hidden, so its widgets aren't rebuilt. Those taken
        // earlier stay taken until the next refill or the disposal.
        if (!isNew) {
            RefreshWidgets();
        }
        ShowTimeLeft();
    }

    // Updates only the countdown, because a full refresh every second would return and retake all
    // the item widgets.
    void OnSecondElapsedInternal() override { ShowTimeLeft(); }

private:
    static constexpr int ItemsCategory = 1;

    /// Of the items that the player has used.
    void ShowTimeLeft() {
        // The label is written even while the tab is hidden, so the remaining time is also asked
        // for when no item is active.
        _timeLeftTab->SetActive(_noAdsItemsService->IsAnyNoAdsItemActive());
        _timeLeftLabel->SetText(ToCountdown(_noAdsItemsService->GetNoAdsTemporaryRemainingTime()));
    }

    void RefreshWidgets() {
        // Without this, each refresh would add another set of widgets beside the last one. With
        // three products, two refreshes leave three widgets in the container, not six.
        _itemWidgets.ReturnAll();
        for (const Ref<InAppStaticModel>& inApp : ShopInAppWidget::PacksOfCategory(*_gameStaticModel, ItemsCategory)) {
            NoAdsItemInAppWidget& widget = _itemWidgets.Take(*_gameplayPool, "NoAdsItemInAppWidget", *_itemsContainer);
            // The product must be set before the refresh, since RefreshInternal() reads it from
            // _model.
            widget.SetData(inApp);
            widget.Refresh();
        }
        // Moves the pack behind its siblings again once the items are in place, so that it ends
        // the row.
        _classicPackWidget->GetNode().SetAsLastSibling();
    }

    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _itemsContainer;
    Ref<Node> _timeLeftTab;
    Ref<Label> _timeLeftLabel;
    Ref<NoAdsShopOfferWidget> _classicPackWidget;
    Ref<NoAdsShopOfferWidget> _newPackWidget;
    PooledWidgets<NoAdsItemInAppWidget> _itemWidgets;
};

DESCRIBE(NoAdsShopSection) {
    INJECT(_gameStaticModel, _noAdsItemsService);
    // Needs an id because the type alone doesn't say which SceneObjectPool is meant.
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_itemsContainer, _timeLeftTab, _timeLeftLabel);
    PARTS(_classicPackWidget, _newPackWidget);
}

} // namespace game
