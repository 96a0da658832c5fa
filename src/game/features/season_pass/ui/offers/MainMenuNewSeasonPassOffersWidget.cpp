/*
 * Shows the current pass's available offer as a button with icon, discount and remaining time. The
 * container's model yields a list of at most one offer, wrapped in a new model each time it is
 * asked. On each tick the container widget fetches that list, hides itself if it is empty, and
 * passes the new models to the existing buttons. A tap sends the button's current model to the
 * listener, which is handed down through the pool.
 */
#include "game/features/season_pass/ui/offers/MainMenuNewSeasonPassOffersWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassOfferController.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

namespace {

using OfferModel = IMainMenuNewSeasonPassOfferWidgetModel;
using OfferListener = IMainMenuNewSeasonPassOfferWidgetEventsListener;

class MainMenuNewSeasonPassOfferWidgetModel : public OfferModel {
public:
    static void Describe(Type<MainMenuNewSeasonPassOfferWidgetModel>& type) { INJECT(_assetProvider); }
    explicit MainMenuNewSeasonPassOfferWidgetModel(const Ref<ISeasonPassOfferController>& offer) : _offer(offer) {}

    std::string GetInAppId() const override { return _offer->GetInAppId(); }
    Ref<Sprite> GetIcon() const override { return _assetProvider->ProvideResourceByName(_offer->GetIconName()); }
    // The discount is a fraction: 0.25 becomes 25 and is shown as "25%".
    std::string GetOffLabelText() const override { return ToDotSeparated(ToInt(_offer->GetDiscount() * 100)) + "%"; }
    std::string GetRemainingTimeText() const override { return ToPassTime(_offer->GetRemainingActiveTime()); }

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<ISeasonPassOfferController> _offer;
};

} // namespace

class MainMenuNewSeasonPassOfferWidget : public BaseWidgetOf<OfferModel, OfferListener> {
public:
    static void Describe(Type<MainMenuNewSeasonPassOfferWidget>& type);

private:
    void SubscribeToEventsInternal() override {
        // The model is read at the tap and not when subscribing, so the listener gets the one that
        // the last tick put in.
        Listen(_button->onClick, {this, [this] { _listener->OnMainMenuNewSeasonPassOfferClicked(*_model); }});
    }

    void RefreshInternal() override {
        _icon->SetSprite(_model->GetIcon());
        _offLabel->SetText(_model->GetOffLabelText());
        _remainingTimeLabel->SetText(_model->GetRemainingTimeText());
    }

    Ref<Image> _icon;
    Ref<Label> _offLabel;
    Ref<Label> _remainingTimeLabel;
    Ref<GalvoraButton> _button;
};

class MainMenuNewSeasonPassOfferWidgetPool
    : public WidgetPool<MainMenuNewSeasonPassOfferWidget, OfferModel, OfferListener> {};

// This model is created through the container and lives in an unnamed namespace, so no other
// source file could register it.
REGISTER(MainMenuNewSeasonPassOfferWidgetModel);
REGISTER(MainMenuNewSeasonPassOfferWidgetPool);

DESCRIBE(MainMenuNewSeasonPassOfferWidget) {
    FIELDS(_icon, _offLabel, _remainingTimeLabel);
    PARTS(_button);
}

DESCRIBE(MainMenuNewSeasonPassOffersWidgetModel) {
    INJECT(_seasonPassSystem, _container);
}

DESCRIBE(MainMenuNewSeasonPassOffersWidget) {
    PARTS(_offersPool);
}

List<Ref<OfferModel>> MainMenuNewSeasonPassOffersWidgetModel::OfferModels() const {
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    // A missing pass and a pass without an offer both end in an empty list, so callers need to
    // handle only that one case.
    if (const Ref<ISeasonPassOfferController> offer = pass ? pass->GetAvailableOffer() : nullptr) {
        return {_container->Create<MainMenuNewSeasonPassOfferWidgetModel>(offer)};
    }
    return {};
}

void MainMenuNewSeasonPassOffersWidget::SetListenerInternal(const Ref<OfferListener>& listener) {
    _offersPool->SetListener(listener);
}

void MainMenuNewSeasonPassOffersWidget::TickInternal(float deltaTime) {
    const List<Ref<OfferModel>> offers = _model->OfferModels();
    // The node is switched back on here too, so ticks have to keep coming while it is hidden for
    // an offer to appear again.
    GetNode().SetActive(!offers.IsEmpty());
    // A button that was spawned anew would lose the finger that is on it.
    if (offers.Count() != _offersPool->Widgets().Count()) {
        // Only the count is compared, because the models are new objects on every tick and would
        // never match the old ones. If one offer replaces another, the count stays 1, the button
        // is kept and just its data changes below.
        _offersPool->ShowWidgets(offers);
    }
    for (int index = 0; index < offers.Count(); ++index) {
        // The index is valid for both lists because the step above has brought the number of
        // widgets in line with the offers.
        _offersPool->Widgets()[index]->SetData(offers[index]);
    }
    // Runs on each tick even when the offer is the same, since the remaining time has to count
    // down.
    _offersPool->RefreshWidgets();
}

} // namespace game
