#pragma once

#include "game/features/world_map/ui/WorldEvolutionTrackWidgetUIModel.h"
#include "game/ui/widgets/base/AccessWidget.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class Slider;
}

namespace game {

class BrandBonusWidget;
class GalvoraButton;
class ParallaxEffect;
class WorldMapInaugurateMoneyProgressBar;

/// Hears the taps on the world map's evolution track.
class IWorldEvolutionTrackWidgetEventsListener : public virtual Object {
public:
    virtual void OnWorldEvolutionTrackButtonClicked() = 0;
};

class WorldEvolutionTrackStateAnimationData : public StateAnimationData<IWorldEvolutionTrackWidgetUIModel::eState> {};

/// The evolution track as it is with the world map.
class WorldEvolutionTrackWidget
    : public AccessWidget<
          WidgetWithStates<IWorldEvolutionTrackWidgetUIModel, IWorldEvolutionTrackWidgetEventsListener>> {
public:
    static void Describe(Type<WorldEvolutionTrackWidget>& type);

protected:
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    Ref<GalvoraButton> _button;
    Ref<WorldEvolutionTrackStateAnimationData> _stateAnimationData;
};

/// A face of that track, with the brand's bonus. Most also have a bar, and the picture of the next franchise.
class WorldEvolutionTrackBaseState : public StateWidget<IWorldEvolutionTrackWidgetUIModel> {
public:
    static void Describe(Type<WorldEvolutionTrackBaseState>& type);

    void Refresh() override;

private:
    Ref<BrandBonusWidget> _brandBonusWidget;
    Ref<ParallaxEffect> _progressPattern;
    Ref<Image> _nextPrestigeImage;
    Ref<Image> _nextPrestigeBackground;
    Ref<Label> _nextPrestigeMultiplierLabel;
};

template <IWorldEvolutionTrackWidgetUIModel::eState state>
using WorldTrackState = StateFor<WorldEvolutionTrackBaseState, state>;

/// A ride has yet to reach a level.
class WorldEvolutionTrackRequirementState
    : public WorldTrackState<IWorldEvolutionTrackWidgetUIModel::eState::REQUIREMENT> {
public:
    static void Describe(Type<WorldEvolutionTrackRequirementState>& type);

    void Refresh() override;

private:
    Ref<Label> _prizeLabel;
    Ref<Label> _requirementTitleLabel;
    Ref<Label> _requirementGoalLabel;
    Ref<Label> _presentLevelLabel;
    Ref<Slider> _progressBar;
};

/// Only the money is missing.
class WorldEvolutionTrackPriceState : public WorldTrackState<IWorldEvolutionTrackWidgetUIModel::eState::PRICE> {
public:
    static void Describe(Type<WorldEvolutionTrackPriceState>& type);

    void Refresh() override;

protected:
    void InitializeInternal() override;

private:
    Ref<Label> _requirementTitleLabel;
    Ref<Label> _nextPrestigeCostLabel;
    Ref<WorldMapInaugurateMoneyProgressBar> _progressBar;
};

/// The next franchise can be opened.
class WorldEvolutionTrackInaugurableState
    : public WorldTrackState<IWorldEvolutionTrackWidgetUIModel::eState::INAUGURABLE> {
public:
    static void Describe(Type<WorldEvolutionTrackInaugurableState>& type);

    void Refresh() override;

private:
    Ref<Label> _inaugurationLabel;
    Ref<Node> _nextPrestigeMultiplier;
};

/// An island that has been left behind, or the last one, with levels still to buy.
class WorldEvolutionTrackPrevUncompletedState
    : public WorldTrackState<IWorldEvolutionTrackWidgetUIModel::eState::PREV_UNCOMPLETED> {
public:
    static void Describe(Type<WorldEvolutionTrackPrevUncompletedState>& type);

    void Refresh() override;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _progressLabel;
    Ref<Slider> _progressBar;
    Ref<Node> _reward;
};

/// The same, with nothing left to buy.
class WorldEvolutionTrackPrevCompletedState
    : public WorldTrackState<IWorldEvolutionTrackWidgetUIModel::eState::PREV_COMPLETED> {
public:
    static void Describe(Type<WorldEvolutionTrackPrevCompletedState>& type);

    void Refresh() override;

private:
    Ref<Label> _titleLabel;
};

} // namespace game
