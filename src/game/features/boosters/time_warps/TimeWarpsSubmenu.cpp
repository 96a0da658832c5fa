/*
 * Lists the time warps that are sold for gems. The submenu makes a model for each suitable article
 * and hands it to a pooled widget, which shows duration, icon, price and the money it would bring.
 * A press on the buy button leads to one of two popups, depending on whether the gems suffice; the
 * widget itself takes no payment.
 */
#include "engine/core/locale/Format.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

/// A time warp for gems, as a list of the park's pool shows it.
class TimeWarpWidget : public BaseWidgetOf<UITimeWarpModel> {
public:
    // A duration text of 2h would show as +2h.
    static constexpr const char* TIME_FORMAT_TEMPLATE = "+{0}";

    static void Describe(Type<TimeWarpWidget>& type);

    void RefreshMoney() {
        // The model has to work out the sum before the label below reads its text.
        _model->RefreshMoneyGenerated();
        _moneyIcon->SetSprite(_uiSystem->GetCurrentMoneySprite());
        _moneyLabel->SetText(_model->MoneyText());
    }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_buyButton->onClick, {this, &TimeWarpWidget::OnBuyButtonClicked});
    }

    void RefreshInternal() override {
        _timeLabel->SetText(Format(TIME_FORMAT_TEMPLATE, _model->DurationText()));
        _timeWarpIcon->SetSprite(Sprite::FindOrReport(_model->Icon()));
        _priceLabel->SetText(std::to_string(_model->IngamePrice()));
        RefreshMoney();
    }

private:
    void OnBuyButtonClicked() {
        // Having exactly the price is enough. With 30 gems and a price of 50, the popup is given
        // the full 50, not the missing 20.
        if (_userController->GetResourceAmount(CurrencyIds::Gems) < _model->IngamePrice()) {
            _popups->ShowBuyTokensPopup(_model->IngamePrice());
            return;
        }
        // The island's production may have changed since the label was filled. Working out the sum
        // again first lets the label and the popup, which gets the same model, start from the same
        // figure.
        RefreshMoney();
        _popups->ShowBuyTimeWarpPopup(_model);
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<PopupsSystem> _popups;
    Inject<UserController> _userController;
    Ref<Label> _timeLabel;
    Ref<Image> _timeWarpIcon;
    Ref<Label> _moneyLabel;
    Ref<Image> _moneyIcon;
    Ref<MarketButton> _buyButton;
    Ref<Label> _priceLabel;
};

DESCRIBE(TimeWarpWidget) {
    INJECT(_uiSystem, _popups, _userController);
    FIELDS(_timeLabel, _timeWarpIcon, _moneyLabel, _moneyIcon, _buyButton, _priceLabel);
}

/// An older list of the time warps, which hides itself once it is filled. The shop has a section for them instead.
class TimeWarpsSubmenu : public BaseWidget {
public:
    static void Describe(Type<TimeWarpsSubmenu>& type);

    void Refresh() {
        for (const Ref<TimeWarpWidget>& widget : _timeWarpWidgets.All()) {
            widget->Refresh();
        }
    }

    void RefreshWidgets() {
        // The old widgets must go back first: CreateWidgets counts those in use towards its limit,
        // and they would otherwise remain beside the new ones.
        _timeWarpWidgets.ReturnAll();
        CreateWidgets();
        Refresh();
        GetNode().SetActive(false);
    }

protected:
    // The widgets are on loan from the pool, so they are returned when the submenu goes.
    void DisposeInternal() override { _timeWarpWidgets.ReturnAll(); }

private:
    // Applies while TestABUtils::GeneratorManagers() holds; otherwise the number of widgets has no
    // limit here.
    static constexpr int MostWithManagers = 3;

    void CreateWidgets() {
        for (const Ref<GalvoraInGameStaticModel>& article :
             _gameStaticModel->FindIngamesByItemType(GalvoraItemType::TimeWarp.Id)) {
            const Ref<GalvoraItemStaticModel> item = _gameStaticModel->GetItem(article->item);
            // Counts widgets, not articles, so a skipped article uses up no place: if the second
            // of five has no duration, the first, third and fourth are shown.
            const bool isFull = TestABUtils::GeneratorManagers() && _timeWarpWidgets.All().Count() == MostWithManagers;
            // An article may name an item that the tables lack, so the item is checked before its
            // duration is read.
            if (!isFull && item && item->timeAmount > 0) {
                const auto warp = _container->Create<UITimeWarpModel>(item);
                // The article is tied to the model before the widget receives it, because the
                // widget shows the model's IngamePrice.
                warp->AssociateIngame(article);
                _timeWarpWidgets.Take(*_gameplayPool, "TimeWarpWidget", *_timeWarpWidgetsParent).SetData(warp);
            }
        }
    }

    Inject<Container> _container;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _timeWarpWidgetsParent;
    PooledWidgets<TimeWarpWidget> _timeWarpWidgets;
};

DESCRIBE(TimeWarpsSubmenu) {
    INJECT(_container, _gameStaticModel);
    // Asks for the pool by its id, not by type alone.
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_timeWarpWidgetsParent);
    METHODS(Refresh, RefreshWidgets);
}

} // namespace game
