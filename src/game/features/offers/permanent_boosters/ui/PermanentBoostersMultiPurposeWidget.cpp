#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"

#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

class PermanentBoostersMultiPurposeWidgetBaseState : public StateWidget<IPermanentBoostersMultiPurposeWidgetUIModel> {
public:
    using Listener = IPermanentBoostersMultiPurposeWidgetEventsListener;

    void SetListener(const Ref<Listener>& listener) { _listener = listener; }
    virtual void SetInAppContext(const std::string& inAppContext) {}

protected:
    void Tell(void (Listener::*news)()) const {
        if (_listener) {
            (*_listener.*news)();
        }
    }

private:
    Weak<Listener> _listener;
};

namespace {

using BaseState = PermanentBoostersMultiPurposeWidgetBaseState;
using eState = IPermanentBoostersMultiPurposeWidgetUIModel::eState;

List<Ref<BaseState>> StatesOf(const Component& widget) {
    return widget.GetNode().GetComponentsInChildren<BaseState>(Inactive::Include);
}

} // namespace

class PermanentBoostersMultiPurposeWidgetSHOPState : public StateFor<BaseState, eState::SHOP> {
public:
    static void Describe(Type<PermanentBoostersMultiPurposeWidgetSHOPState>& type);

protected:
    void SubscribeToEventsInternal() override {
        Listen(_shopButton->onClick, {this, &PermanentBoostersMultiPurposeWidgetSHOPState::OnShopButtonClicked});
    }

private:
    void OnShopButtonClicked() {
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

void PermanentBoostersMultiPurposeWidget::RefreshInternal() {
    SetState(eState::SHOP);
}

} // namespace game
