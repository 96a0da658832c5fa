#pragma once

#include "game/features/evolution/ui/EvolutionTrackUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class Slider;
}

namespace game {

class GalvoraButton;
class IResourcesUIService;
class ParallaxEffect;
class ResourceWidgetsPool;

/// Hears the taps on the evolution track.
class IEvolutionTrackWidgetEventsListener : public virtual Object {
public:
    virtual void OnEvolutionTrackButtonClicked() = 0;
};

class EvolutionTrackStateAnimationData : public StateAnimationData<eEvolutionTrackState> {};

/// The HUD's button that tells how far the next evolution is.
class EvolutionTrackWidget : public WidgetWithStates<IEvolutionTrackUIModel, IEvolutionTrackWidgetEventsListener> {
public:
    static void Describe(Type<EvolutionTrackWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    Ref<GalvoraButton> _button;
    Ref<EvolutionTrackStateAnimationData> _stateAnimationData;
};

/// A face of the evolution track.
class EvolutionTrackBaseState : public StateWidget<IEvolutionTrackUIModel> {
protected:
    /// The next ride, or a map pin when the next step is an island.
    void ShowNextStep(Image& nextEvolutionImage, Node& locationIcon) const;
};

/// A ride has yet to reach a level.
class EvolutionTrackRequirementState : public StateFor<EvolutionTrackBaseState, eEvolutionTrackState::REQUIREMENT> {
public:
    static void Describe(Type<EvolutionTrackRequirementState>& type);

    void Refresh() override;

private:
    Ref<Slider> _progressBar;
    Ref<ParallaxEffect> _pattern;
    Ref<Image> _nextEvolutionImage;
    Ref<Node> _locationIcon;
    Ref<Label> _requirementTitleLabel;
    Ref<Label> _requirementGoalLabel;
    Ref<Label> _presentLevelLabel;
    Ref<Label> _prizeLabel;
};

/// Only the money is missing.
class EvolutionTrackPriceState : public StateFor<EvolutionTrackBaseState, eEvolutionTrackState::PRICE> {
public:
    static void Describe(Type<EvolutionTrackPriceState>& type);

    void Refresh() override;

private:
    Inject<IResourcesUIService> _resourceUIService;
    Ref<Image> _nextEvolutionImage;
    Ref<Node> _locationIcon;
    Ref<Node> _infoLabel;
    Ref<ResourceWidgetsPool> _resourceWidgetsPool;
};

/// It can be bought.
class EvolutionTrackAvailableState : public StateFor<EvolutionTrackBaseState, eEvolutionTrackState::AVAILABLE> {
public:
    static void Describe(Type<EvolutionTrackAvailableState>& type);

    void Refresh() override;

private:
    Ref<Label> _infoLabel;
};

class EvolutionTrackComingSoonState : public StateFor<EvolutionTrackBaseState, eEvolutionTrackState::COMING_SOON> {};

/// The next step is an island that the player has reached before.
class EvolutionTrackTravelState : public StateFor<EvolutionTrackBaseState, eEvolutionTrackState::TRAVEL> {};

} // namespace game
