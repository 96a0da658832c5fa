/*
 * Switches one widget between three states: selling no ads, selling the seal, or leading to the
 * shop. Each state is a component under the widget. RefreshInternal takes the state to show from
 * the model, while the listener and the purchase context go to all the states at once. Events
 * travel the other way, from the inner panel or button through Tell to the listener.
 */
#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"

#include "game/features/offers/no_ads/ui/NoAdsMultiPurposeWidget.h"
#include "game/features/offers/no_ads/ui/QualitySealMultiPurposeWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

// The common base of the three states below. It holds the listener for them, so each state only
// has to say which of its methods to call.
class PermanentBoostersMultiPurposeWidgetBaseState : public StateWidget<IPermanentBoostersMultiPurposeWidgetUIModel> {
public:
    using Listener = IPermanentBoostersMultiPurposeWidgetEventsListener;

    void SetListener(const Ref<Listener>& listener) { _listener = listener; }
    // Does nothing by default, because the shop state sells nothing itself and has no use for a
    // context.
    virtual void SetInAppContext(const std::string& inAppContext) {}

protected:
    // Takes a pointer to one of the listener's methods and calls it. Without a listener the event
    // is dropped, so a state can report whether or not one was set.
    void Tell(void (Listener::*news)()) const {
        if (_listener) {
            (*_listener.*news)();
        }
    }

private:
    // Weak, so that the states do not keep the listener alive.
    Weak<Listener> _listener;
};

namespace {

using BaseState = PermanentBoostersMultiPurposeWidgetBaseState;
using eState = IPermanentBoostersMultiPurposeWidgetUIModel::eState;

// Inactive nodes are included because a state that is hidden now may be shown later, and would
// otherwise lack the listener and the context set before then.
List<Ref<BaseState>> StatesOf(const Component& widget) {
    return widget.GetNode().GetComponentsInChildren<BaseState>(Inactive::Include);
}

} // namespace

// Wraps the no-ads panel: the context goes down to it, and its onPurchased comes back up as
// OnNoAdsPurchase.
class PermanentBoostersMultiPurposeWidgetNO_ADSState : public StateFor<BaseState, eState::NO_ADS> {
public:
    static void Describe(Type<PermanentBoostersMultiPurposeWidgetNO_ADSState>& type);

    void SetInAppContext(const std::string& inAppContext) override {
        _noAdsMultiPurposeWidget->SetInAppContext(inAppContext);
    }
    void Refresh() override { _noAdsMultiPurposeWidget->ShowInstant(); }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_noAdsMultiPurposeWidget->onPurchased, {this, [this] { Tell(&Listener::OnNoAdsPurchase); }});
    }

private:
    Ref<NoAdsMultiPurposeWidget> _noAdsMultiPurposeWidget;
};

DESCRIBE(PermanentBoostersMultiPurposeWidgetNO_ADSState) {
    PARTS(_noAdsMultiPurposeWidget);
}

// The same arrangement around the seal's panel, reported as OnQualitySealPurchase.
class PermanentBoostersMultiPurposeWidgetQUALITY_SEALState : public StateFor<BaseState, eState::QUALITY_SEAL> {
public:
    static void Describe(Type<PermanentBoostersMultiPurposeWidgetQUALITY_SEALState>& type);

    void SetInAppContext(const std::string& inAppContext) override {
        _qualitySealMultiPurposeWidget->SetInAppContext(inAppContext);
    }
    void Refresh() override { _qualitySealMultiPurposeWidget->ShowInstant(); }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_qualitySealMultiPurposeWidget->onPurchased, {this, [this] { Tell(&Listener::OnQualitySealPurchase); }});
    }

private:
    Ref<QualitySealMultiPurposeWidget> _qualitySealMultiPurposeWidget;
};

DESCRIBE(PermanentBoostersMultiPurposeWidgetQUALITY_SEALState) {
    PARTS(_qualitySealMultiPurposeWidget);
}

class PermanentBoostersMultiPurposeWidgetSHOPState : public StateFor<BaseState, eState::SHOP> {
public:
    static void Describe(Type<PermanentBoostersMultiPurposeWidgetSHOPState>& type);

protected:
    void SubscribeToEventsInternal() override {
        Listen(_shopButton->onClick, {this, &PermanentBoostersMultiPurposeWidgetSHOPState::OnShopButtonClicked});
    }

private:
    void OnShopButtonClicked() {
        // The listener hears of the tap first, so its handler runs ahead of the call that opens
        // the shop.
        Tell(&Listener::OnShopButtonClicked);
        _uiSystem->ShowShopPermanentUpgradesSection();
    }

    Inject<GalvoraUISystem> _uiSystem;
    Ref<GalvoraButton> _shopButton;
};

DESCRIBE(PermanentBoostersMultiPurposeWidgetSHOPState) {
    INJECT(_uiSystem);
    PARTS(_shopButton);
}

REGISTER(PermanentBoostersMultiPurposeWidget);

void PermanentBoostersMultiPurposeWidget::SetListenerInternal(const Ref<BaseState::Listener>& listener) {
    for (const Ref<BaseState>& state : StatesOf(*this)) {
        state->SetListener(listener);
    }
}

void PermanentBoostersMultiPurposeWidget::SetInAppContext(const std::string& inAppContext) {
    for (const Ref<BaseState>& state : StatesOf(*this)) {
        state->SetInAppContext(inAppContext);
    }
}

// The model is asked anew on each refresh, so the widget moves on to another offer when the
// model's answer changes, for example after a purchase.
void PermanentBoostersMultiPurposeWidget::RefreshInternal() {
    SetState(_model->State());
}

} // namespace game
