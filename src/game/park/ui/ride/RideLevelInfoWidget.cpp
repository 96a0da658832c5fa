/*
 * Shows what a ride is and how far it has come, with one state widget for each kind of ride. The
 * base state fills in the tier's picture and texts and then lets the kind add its own part. It
 * also remembers the last ride shown, so the states can tell a change of ride from an update of
 * the same one and choose between rebuilding and refreshing, or between a jump and a transition.
 * The outer widget hands out the listeners and passes calls to the state concerned. The standard
 * ride's progress bar is refreshed by a separate call.
 */
#include "game/park/ui/ride/RideLevelInfoWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideSkinWidget.h"
#include "game/features/managers/ui/GeneratorManagerWidget.h"
#include "game/park/common/GalvoraSounds.h"
#include "game/park/ui/ride/PremiumRideBonusWidget.h"
#include "game/park/ui/ride/RideEvolutionBuildWidget.h"
#include "game/park/ui/ride/RidePremiumLevelUpWidget.h"
#include "game/park/ui/ride/RideProgressBarWidget.h"
#include "game/park/ui/widgets/GeneratorStatWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/StateAnimationData.h"

namespace game {
namespace {

using eLevelInfoState = IRideLevelInfoWidgetUIModel::eState;

} // namespace

/// The picture, name and description of a ride's tier.
class RideLevelInfoBaseState : public StateWidget<IRideLevelInfoWidgetUIModel> {
public:
    static void Describe(Type<RideLevelInfoBaseState>& type) {
        INJECT(_audioSystem);
        FIELDS(_levelImage, _levelNameLabel, _levelDescLabel);
        // A layout may lack the info button and the effect, so both are tested before use.
        OPTIONAL_FIELDS(_infoButton, _fxLevelTier);
    }

    void SetListener(const Ref<IRideLevelInfoWidgetEventsListener>& listener) { _listener = listener; }
    // With the id cleared, the next Refresh counts as a change of ride even if the same ride comes
    // back.
    void ForgetRide() { _prevRideId.clear(); }
    void OnStateEnter() override { _isNewState = true; }

    // Final, because the order matters. RefreshInternal compares the model with the previous ride
    // and reads _isNewState, so both are updated after it. If they were updated before, no state
    // would ever notice a change. A kind adds its part by overriding RefreshInternal.
    void Refresh() final {
        _levelImage->SetSprite(_model->LevelIcon());
        _levelNameLabel->SetText(_model->LevelName());
        _levelDescLabel->SetText(_model->LevelDesc());
        RefreshInternal();
        _prevRideId = _model->RideId();
        _isNewState = false;
    }

    virtual void OnVisualChanged() {
        if (_fxLevelTier) {
            _fxLevelTier->Play();
        }
        _audioSystem->Play(GalvoraSounds::TIER_LEVELING, 1, AudioSystem::ePlayMode::OneShot,
                           AudioSystem::ePriority::High);
    }

protected:
    virtual void RefreshInternal() = 0;

    // Also true at the first refresh, when no ride has been remembered yet. It is meaningful only
    // inside RefreshInternal, before Refresh stores the new id.
    bool HasRideChanged() const { return _prevRideId != _model->RideId(); }

    // A state that overrides this has to call it as well, or its info button stays dead.
    void SubscribeToEventsInternal() override {
        if (_infoButton) {
            Listen(_infoButton->onClick, {this, [this] { _listener->OnInfoButtonClicked(); }});
        }
    }

    // Held weakly, so a state does not keep its listener alive.
    Weak<IRideLevelInfoWidgetEventsListener> _listener;
    // Set on entering the state and cleared at the end of the next Refresh.
    bool _isNewState = false;

private:
    Inject<AudioSystem> _audioSystem;
    Ref<Image> _levelImage;
    Ref<Label> _levelNameLabel;
    Ref<Label> _levelDescLabel;
    Ref<MarketButton> _infoButton;
    Ref<UIParticles> _fxLevelTier;
    std::string _prevRideId;
};

class RideLevelStandardRideStateAnimationData : public StateAnimationData<eStandardRideLayoutState> {};

/// A ride's figures, its manager, its way through the tier and what leads on to the next.
class RideLevelInfoStandardRideState : public StateFor<RideLevelInfoBaseState, eLevelInfoState::STANDARD_RIDE> {
public:
    static void Describe(Type<RideLevelInfoStandardRideState>& type) {
        FIELDS(_mainInfoStateAnimationData);
        PARTS(_statsWidgetPool, _generatorManagerWidget, _ridePremiumLevelUpWidget, _rideEvolutionBuildWidget,
              _progressBarWidget);
    }

    void SetListeners(const Ref<IRidePremiumLevelUpWidgetEventsListener>& premiumLevelUpListener,
                      const Ref<IRideEvolutionBuildWidgetEventsListener>& evolutionBuildListener,
                      const Ref<IUnderConstructionWidgetEventsListener>& underConstructionListener) {
        _ridePremiumLevelUpWidget->SetListener(premiumLevelUpListener);
        _rideEvolutionBuildWidget->SetListener(evolutionBuildListener);
        _rideEvolutionBuildWidget->SetUnderConstructionListener(underConstructionListener);
    }

    // RefreshInternal leaves the bar alone, so the caller must ask for it and can choose whether
    // it jumps or moves. The bar's model is fetched anew each time.
    void RefreshProgressBar(bool instantly) {
        _progressBarWidget->SetData(_model->ProgressBarModel());
        _progressBarWidget->Refresh(_model->IsMaxLevelReached(), instantly);
    }

    void PlayGeneratorManagerUpgradeAnimation() { _generatorManagerWidget->PlayUpgradeAnimation(); }

    void OnVisualChanged() override {
        // Plays the common effect and sound before the multiplier's own animation.
        StateFor::OnVisualChanged();
        _ridePremiumLevelUpWidget->PlayMultiplierAnimation();
    }

protected:
    void SetDataInternal(const Ref<IRideLevelInfoWidgetUIModel>& model) override {
        _generatorManagerWidget->SetManager(model->GeneratorManagerId());
        _ridePremiumLevelUpWidget->SetData(model->PremiumLevelUpModel());
        // Ride() reads _model and not the parameter, so _model has to be set before this method is
        // called.
        _rideEvolutionBuildWidget->SetData(Ride().EvolutionBuildModel());
    }

    void RefreshInternal() override {
        // Read once and passed on, so the animation and the evolution part work from the same
        // layout.
        const eStandardRideLayoutState layout = Ride().LayoutState();
        RefreshStats();
        ShowLayout(layout);
        _generatorManagerWidget->RefreshVisibility();
        _generatorManagerWidget->Refresh();
        _ridePremiumLevelUpWidget->Refresh();
        RefreshEvolution(layout);
    }

private:
    // The standard part is a separate interface, so the model has to implement both. The reference
    // lasts as long as _model holds the object, since the reference made by the cast is only
    // temporary.
    const IStandardRideLevelInfoWidgetUIModel& Ride() const {
        return *_model.Cast<IStandardRideLevelInfoWidgetUIModel>();
    }

    // Another ride may have other stats, so its widgets are set up from new models. For the same
    // ride the existing widgets are refreshed in place.
    void RefreshStats() {
        if (HasRideChanged() || _statsWidgetPool->Widgets().IsEmpty()) {
            _statsWidgetPool->ShowWidgets(_model->StatsModels());
        } else {
            _statsWidgetPool->RefreshWidgets();
        }
    }

    // Plays the layout outright when there is nothing sensible to move from: at the first showing,
    // for another ride or on entering the state. Otherwise a change is played as a transition. For
    // the same ride, going from DEFAULT to LEVEL_TIER plays that transition, and a further refresh
    // at LEVEL_TIER plays nothing.
    void ShowLayout(eStandardRideLayoutState layout) {
        // The new layout is stored in the same step, so the next refresh compares with this one
        // whichever branch is taken.
        const std::optional<eStandardRideLayoutState> previous = std::exchange(_previousLayoutState, layout);
        if (!previous || HasRideChanged() || _isNewState) {
            _mainInfoStateAnimationData->Play(layout);
        } else if (layout != *previous) {
            _mainInfoStateAnimationData->PlayTransition(*previous, layout);
        }
    }

    // The evolution model reports a ride as locked even when no milestone lies ahead, so the
    // layout and not that model decides whether the widget is shown. While hidden it is not
    // refreshed.
    void RefreshEvolution(eStandardRideLayoutState layout) {
        const bool isAtMilestone = layout == eStandardRideLayoutState::CONSTRUCTION_LOCKED ||
                                   layout == eStandardRideLayoutState::CONSTRUCTION_IN_PROGRESS;
        _rideEvolutionBuildWidget->GetNode().SetActive(isAtMilestone);
        if (isAtMilestone) {
            _rideEvolutionBuildWidget->Refresh();
        }
    }

    Ref<GeneratorStatWidgetPool> _statsWidgetPool;
    Ref<GeneratorManagerWidget> _generatorManagerWidget;
    Ref<RidePremiumLevelUpWidget> _ridePremiumLevelUpWidget;
    Ref<RideEvolutionBuildWidget> _rideEvolutionBuildWidget;
    Ref<RideLevelStandardRideStateAnimationData> _mainInfoStateAnimationData;
    Ref<RideProgressBarWidget> _progressBarWidget;
    // Empty until the first layout is shown. It survives ForgetRide, but is then not used as a
    // starting point, because the ride counts as changed.
    std::optional<eStandardRideLayoutState> _previousLayoutState;
};

/// The bonuses of a premium ride.
class RideLevelInfoPremiumRideState : public StateFor<RideLevelInfoBaseState, eLevelInfoState::PREMIUM_RIDE> {
public:
    static void Describe(Type<RideLevelInfoPremiumRideState>& type) { PARTS(_bonusWidgetPool); }

protected:
    void RefreshInternal() override {
        // Same rule as for the stats of a standard ride: new models for another ride or an empty
        // pool, otherwise a refresh in place.
        if (HasRideChanged() || _bonusWidgetPool->Widgets().IsEmpty()) {
            _bonusWidgetPool->ShowWidgets(_model.Cast<IPremiumRideLevelInfoWidgetUIModel>()->BonusModels());
        } else {
            _bonusWidgetPool->RefreshWidgets();
        }
    }

private:
    Ref<PremiumRideBonusWidgetPool> _bonusWidgetPool;
};

/// The tokens, bonuses and looks of a legendary ride, and the button that takes it out of its slot.
class RideLevelInfoLegendaryRideState : public StateFor<RideLevelInfoBaseState, eLevelInfoState::LEGENDARY_RIDE> {
public:
    static void Describe(Type<RideLevelInfoLegendaryRideState>& type) {
        FIELDS(_nextLevelLabel);
        PARTS(_bonusWidgetPool, _skinWidgetPool, _progressBarWidget, _removeButton);
    }

protected:
    void SubscribeToEventsInternal() override {
        // Without this call the info button of the base state would not be connected.
        StateFor::SubscribeToEventsInternal();
        Listen(_removeButton->onClick, {this, [this] { _listener->OnLegendaryRideRemoveButtonClicked(); }});
    }

    void RefreshInternal() override {
        const bool isMaxed = _model->IsMaxLevelReached();
        // Names the level that the bar leads to: at level 4 it shows 5. A ride at its maximum has
        // no next level, so it shows its own.
        _nextLevelLabel->SetText(NumberUtils::ToReadableLevel(isMaxed ? _model->Level() : _model->Level() + 1));
        _progressBarWidget->SetData(_model->ProgressBarModel());
        _progressBarWidget->Refresh();
        if (isMaxed) {
            // Comes after Refresh, so that the look of a finished bar has the last word over the
            // model's amounts.
            _progressBarWidget->SetAsMaxReached();
        }

        const Ref<ILegendaryRideLevelInfoWidgetUIModel> ride = _model.Cast<ILegendaryRideLevelInfoWidgetUIModel>();
        // Bonuses and looks are shown from new models at every refresh, even for the same ride,
        // unlike the bonuses of a premium ride.
        _bonusWidgetPool->ShowWidgets(ride->LegendaryBonusModels());
        _skinWidgetPool->ShowWidgets(ride->LegendarySkinModels());
    }

private:
    Ref<Label> _nextLevelLabel;
    Ref<SpecialRideBonusWidgetsPool> _bonusWidgetPool;
    Ref<SpecialRideSkinWidgetsPool> _skinWidgetPool;
    Ref<LegendaryRideProgressBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _removeButton;
};

REGISTER(RideLevelInfoBaseState);
REGISTER(RideLevelStandardRideStateAnimationData);
REGISTER(RideLevelInfoStandardRideState);
REGISTER(RideLevelInfoPremiumRideState);
REGISTER(RideLevelInfoLegendaryRideState);
REGISTER(RideLevelInfoWidget);

// The first listener goes to all states, since each can have an info button. The other three
// concern parts that only the standard state has. Each state widget must derive from
// RideLevelInfoBaseState for the cast to hold.
void RideLevelInfoWidget::SetListeners(const Ref<IRideLevelInfoWidgetEventsListener>& listener,
                                       const Ref<IRidePremiumLevelUpWidgetEventsListener>& premiumLevelUpListener,
                                       const Ref<IRideEvolutionBuildWidgetEventsListener>& evolutionBuildListener,
                                       const Ref<IUnderConstructionWidgetEventsListener>& underConstructionListener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<RideLevelInfoBaseState>()->SetListener(listener);
    }
    StandardState().SetListeners(premiumLevelUpListener, evolutionBuildListener, underConstructionListener);
}

// Does nothing for the other kinds: a legendary ride updates its bar within its own refresh, and a
// premium ride's state has none.
void RideLevelInfoWidget::RefreshProgressBar(bool instantly) {
    if (const auto standard = _currentState.As<RideLevelInfoStandardRideState>()) {
        standard->RefreshProgressBar(instantly);
    }
}

// Goes to the standard state directly, whichever state is current, as no other has a manager
// widget.
void RideLevelInfoWidget::PlayGeneratorManagerUpgradeAnimation() {
    StandardState().PlayGeneratorManagerUpgradeAnimation();
}

// Only the current state plays its effects; with no current state nothing happens.
void RideLevelInfoWidget::OnVisualChanged() {
    if (const auto state = _currentState.As<RideLevelInfoBaseState>()) {
        state->OnVisualChanged();
    }
}

// Every state forgets, not just the current one, since the menu may open next on a ride of another
// kind. The same ride then also starts with its layout played outright and not with a transition
// from what was last seen.
void RideLevelInfoWidget::OnRootMenuPostHide() {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<RideLevelInfoBaseState>()->ForgetRide();
    }
}

// Inactive nodes are included because the standard state may be switched off while another kind is
// shown, and SetListeners needs it even then. The result is dereferenced at once, so the layout
// has to contain this state.
RideLevelInfoStandardRideState& RideLevelInfoWidget::StandardState() const {
    return *GetNode().GetComponentInChildren<RideLevelInfoStandardRideState>(Inactive::Include);
}

} // namespace game
