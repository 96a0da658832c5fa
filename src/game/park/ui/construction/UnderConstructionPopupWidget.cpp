/*
 * Fills the popup over a ride under construction, which has two states: name, icon and countdown,
 * and the same with a button that finishes for free. The popup hands its model to the states
 * widget, which asks the model on each refresh which state to show. Inside a state, the embedded
 * construction widget works on its own nested model. Its gem button reports to one listener and
 * the free button to another, so both must be set before a click can be answered.
 */
#include "game/park/ui/construction/UnderConstructionPopupWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {
namespace {

using eState = IUnderConstructionPopupWidgetUIModel::eState;

// Compared with the generator model's id, so it must match that id exactly.
constexpr const char* FreeRideId = "FERRIS_WHEEL";

} // namespace

DESCRIBE(UnderConstructionPopupWidgetUIModel) {
    INJECT(_diContainer);
}

UnderConstructionPopupWidgetUIModel::UnderConstructionPopupWidgetUIModel(const Ref<GeneratorModelBase>& generator)
    : _generatorModel(generator) {}

// The nested model is created here and not in the constructor, because the container is available
// only once injection has taken place.
void UnderConstructionPopupWidgetUIModel::OnInject() {
    _underConstructionModel = _diContainer->Create<UnderConstructionWidgetUIModel>(_generatorModel);
}

// FERRIS_WHEEL gives FREE while it is not built and DEFAULT from then on, so its later
// constructions show no free button. Any other id gives DEFAULT from the start.
eState UnderConstructionPopupWidgetUIModel::State() const {
    return _generatorModel->id == FreeRideId && !_generatorModel->IsBuilt() ? eState::FREE : eState::DEFAULT;
}

/// The ride's name and icon over its countdown.
class UnderConstructionPopupBaseState : public StateWidget<IUnderConstructionPopupWidgetUIModel> {
public:
    static void Describe(Type<UnderConstructionPopupBaseState>& type) {
        INJECT(_generatorsUIService, _assetProvider, _marketSystem);
        FIELDS(_rideNameLabel, _rideImage);
        PARTS(_underConstructionWidget);
    }

    // The first listener goes on to the embedded widget; the second is kept here for the derived
    // state that has a free button.
    void SetListeners(const Ref<IUnderConstructionWidgetEventsListener>& listener,
                      const Ref<IUnderConstructionPopupWidgetEventsListener>& popupListener) {
        _underConstructionWidget->SetListener(listener);
        _popupListener = popupListener;
    }

    void Refresh() override {
        // The name is fetched on each refresh, which is how a change of language reaches the
        // label.
        _rideNameLabel->SetText(_generatorsUIService->GetGeneratorName(RideId()));
        _rideImage->SetSprite(
            _assetProvider->ProvideResourceByName(_marketSystem->GetGeneratorModel(RideId())->IconName()));
        _underConstructionWidget->Refresh();
    }

protected:
    // Needs the model, so it can be used only after the data has been set.
    std::string RideId() const { return _model->UnderConstructionModel()->RideId(); }

    void SetDataInternal(const Ref<IUnderConstructionPopupWidgetUIModel>& model) override {
        // The embedded widget takes the nested model, not the popup's, and must have it before
        // Refresh reaches it.
        _underConstructionWidget->SetData(model->UnderConstructionModel());
    }

    // Held weakly, so the popup does not keep its listener alive. It is protected because the free
    // state calls it.
    Weak<IUnderConstructionPopupWidgetEventsListener> _popupListener;

private:
    Inject<IGeneratorsUIService> _generatorsUIService;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
    Ref<UnderConstructionWidget> _underConstructionWidget;
    Ref<Label> _rideNameLabel;
    Ref<Image> _rideImage;
};

// Adds nothing to the base; it only ties the plain layout to DEFAULT.
class UnderConstructionPopupDefaultState : public StateFor<UnderConstructionPopupBaseState, eState::DEFAULT> {};

/// Adds the button that finishes it for free.
class UnderConstructionPopupFreeState : public StateFor<UnderConstructionPopupBaseState, eState::FREE> {
public:
    static void Describe(Type<UnderConstructionPopupFreeState>& type) { FIELDS(_freeButton); }

protected:
    void SubscribeToEventsInternal() override {
        StateFor::SubscribeToEventsInternal();
        // The id is read at the click and not when subscribing, so the button reports the ride
        // that is shown at that time.
        Listen(_freeButton->onClick,
               {this, [this] { _popupListener->OnCompleteRideEvolutionFreeButtonClicked(RideId()); }});
    }

private:
    Ref<MarketButton> _freeButton;
};

/// The contents of the popup.
class UnderConstructionPopupStatesWidget : public WidgetWithStates<IUnderConstructionPopupWidgetUIModel> {
public:
    void SetListeners(const Ref<IUnderConstructionWidgetEventsListener>& listener,
                      const Ref<IUnderConstructionPopupWidgetEventsListener>& popupListener) {
        // Each state gets both listeners, shown or not, so that a later switch needs no rewiring.
        // The cast relies on the states here deriving from UnderConstructionPopupBaseState.
        for (const Ref<StateWidgetBase>& state : _stateWidgets) {
            state.Cast<UnderConstructionPopupBaseState>()->SetListeners(listener, popupListener);
        }
    }

protected:
    // The state is asked for anew on each refresh, so the popup can go from FREE to DEFAULT
    // without being given new data.
    void RefreshInternal() override { SetState(_model->State()); }
};

REGISTER(UnderConstructionPopupBaseState);
REGISTER(UnderConstructionPopupDefaultState);
REGISTER(UnderConstructionPopupFreeState);
REGISTER(UnderConstructionPopupStatesWidget);

DESCRIBE(UnderConstructionPopupWidget) {
    PARTS(_statesWidget);
}

void UnderConstructionPopupWidget::SetListeners(const Ref<IUnderConstructionWidgetEventsListener>& listener,
                                                const Ref<IUnderConstructionPopupWidgetEventsListener>& popupListener) {
    _statesWidget->SetListeners(listener, popupListener);
}

void UnderConstructionPopupWidget::SubscribeToEventsInternal() {
    InfoPopupWidget::SubscribeToEventsInternal();
    Listen(Localization::LanguageChanged(), {this, [this] { Refresh(); }});
}

void UnderConstructionPopupWidget::SetDataInternal(const Ref<IUnderConstructionPopupWidgetUIModel>& model) {
    _statesWidget->SetData(model);
}

void UnderConstructionPopupWidget::RefreshInternal() {
    _statesWidget->Refresh();
}

} // namespace game
