#pragma once

#include "game/features/inventory/ui/UIItemModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class ButtonPriceReactive;
class DraftBoosterPurchase;
class GalvoraDraftBoostersDraftController;
class GalvoraDraftSystem;
class GemSpendingService;
class IMessageBus;
class MarketButton;
class MarketGameStaticModel;
class PopupsSystem;
class SceneObjectPool;
class ShopAnalytics;
class SpendPremiumResourceAdapter;
class TutorialSystem;
class UserController;

/// One booster of the draft. One that costs gems asks first; a free one is taken at once.
class DraftBoosterDraftWidget : public BaseWidgetOf<UIDraftBoosterModel> {
public:
    static void Describe(Type<DraftBoosterDraftWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void OnMainButtonClicked();
    void OnInGamePurchasedSucceed();

    Inject<DraftBoosterPurchase> _purchase;
    Inject<IMessageBus> _messageBus;
    Inject<PopupsSystem> _popups;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<UserController> _userController;
    Ref<Label> _titleLabel;
    Ref<Image> _boosterIcon;
    Ref<MarketButton> _buyButton;
    Ref<Label> _priceLabel;
    Ref<Node> _purchaseSection;
    Ref<Node> _freeSection;
};

/// The draft's boosters, the time until they change, and a button that changes them for gems.
class DraftBoostersSubmenu : public BaseWidget {
public:
    static constexpr const char* ANALYTICS_ID = "REROLL_BOOSTERS";

    static void Describe(Type<DraftBoostersSubmenu>& type);

    /// It hides when the draft has nothing.
    void RefreshWidgets();
    void RefreshRerollTimer();

protected:
    void SubscribeToEventsInternal() override;
    void DisposeInternal() override { _draftBoosterDraftWidgets.ReturnAll(); }

private:
    void CreateWidgets();
    void DraftBoostersRerollFree();
    void OnDraftBoostersReroll();

    Inject<GalvoraDraftBoostersDraftController> _draftBoostersController;
    Inject<GalvoraDraftSystem> _draftSystem;
    Inject<GemSpendingService> _gemSpending;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<ShopAnalytics> _shopAnalytics;
    Inject<SpendPremiumResourceAdapter> _spendPremiumResourceAdapter;
    Ref<Label> _boostersRerollTimer;
    Ref<Node> _draftBoostersDraftWidgetsParent;
    Ref<ButtonPriceReactive> _rerollButton;
    PooledWidgets<DraftBoosterDraftWidget> _draftBoosterDraftWidgets;
};

} // namespace game
