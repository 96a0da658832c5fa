/*
 * Declares the HUD widget for the super video's spin, its UI models and its three faces. The
 * widget asks its model for a state, and the face registered for that state is the one to show.
 * Clicks go out through the listener, so the widget itself doesn't decide what they open. Both
 * models hold no numbers of their own and ask the use cases at each call.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/AccessWidget.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GalvoraButton;
class ParallaxEffect;
class ProgressBarLabelWidget;
class VideoDailyCounterSpinUseCases;

/// Whether the day's next free spin is ready.
class ISuperVideoOfferAccessWidgetUIModel : public virtual Object {
public:
    // COMPLETED stands for a day that is used up, and also for a spin that is not offered at all.
    enum class eState { CLAIM, COOLDOWN, COMPLETED };

    // The same id as SPIN in ISuperVideoOfferMenuUIService. The two must stay equal, or the HUD
    // and the menu would follow different counters.
    static constexpr const char* SpinId = "SUPERVIDEO_GACHA_SPIN";

    virtual eState State() const = 0;
    virtual Ref<IProgressBarLabelModel> CooldownProgressBarModel() const = 0;
};
ENUM_NAMES(ISuperVideoOfferAccessWidgetUIModel::eState, CLAIM, COOLDOWN, COMPLETED);

/// Hears its button.
class ISuperVideoOfferAccessWidgetEventsListener : public virtual Object {
public:
    virtual void OnSuperVideoOfferAccesButtonClicked() = 0;
};

/// The seconds until the next free spin.
class SuperVideoOfferCooldownProgressBarUIModel : public IProgressBarLabelModel {
public:
    static void Describe(Type<SuperVideoOfferCooldownProgressBarUIModel>& type);

    // Counts down from MaxAmount and may go below 0; only the text is held at 0.
    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;

private:
    Inject<VideoDailyCounterSpinUseCases> _spinUseCases;
};

/// The spin's daily counter.
class SuperVideoOfferAccessWidgetUIModel : public ISuperVideoOfferAccessWidgetUIModel {
public:
    static void Describe(Type<SuperVideoOfferAccessWidgetUIModel>& type);

    eState State() const override;
    Ref<IProgressBarLabelModel> CooldownProgressBarModel() const override;

private:
    // Creates the bar's model, a new one at each call.
    Inject<Container> _diContainer;
    Inject<VideoDailyCounterSpinUseCases> _spinUseCases;
};

/// The HUD's way to the free spin of the super video.
class SuperVideoOfferAccessWidget
    : public AnimatedAccessWidget<
          WidgetWithStates<ISuperVideoOfferAccessWidgetUIModel, ISuperVideoOfferAccessWidgetEventsListener>> {
public:
    static void Describe(Type<SuperVideoOfferAccessWidget>& type);

    void Show();
    /// Lingers a moment, so that the player sees that it is done.
    void Hide();

protected:
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void RefreshInternal() override;

private:
    Ref<GalvoraButton> _accessButton;
    // The hide under way, kept so that a Show can stop it before it switches the node off.
    Sequence _sequence;
};

/// A face of that widget.
class SuperVideoOfferAccessBaseState : public StateWidget<ISuperVideoOfferAccessWidgetUIModel> {
public:
    static void Describe(Type<SuperVideoOfferAccessBaseState>& type);

private:
    // Declared in the base, so that each of the three faces has its own.
    Ref<ParallaxEffect> _progressPattern;
};

// Ties a face to its state at compile time, so that a face class has only to name the value it
// stands for.
template <ISuperVideoOfferAccessWidgetUIModel::eState state>
using SuperVideoState = StateFor<SuperVideoOfferAccessBaseState, state>;

class SuperVideoOfferAccessClaimState : public SuperVideoState<ISuperVideoOfferAccessWidgetUIModel::eState::CLAIM> {};
class SuperVideoOfferAccessCompletedState
    : public SuperVideoState<ISuperVideoOfferAccessWidgetUIModel::eState::COMPLETED> {};

/// The wait for the next spin.
class SuperVideoOfferAccessCooldownState
    : public SuperVideoState<ISuperVideoOfferAccessWidgetUIModel::eState::COOLDOWN> {
public:
    static void Describe(Type<SuperVideoOfferAccessCooldownState>& type);

    // Gives the bar a new model at each refresh.
    void Refresh() override;

private:
    Ref<ProgressBarLabelWidget> _cooldownProgressBarWidget;
};

} // namespace game
