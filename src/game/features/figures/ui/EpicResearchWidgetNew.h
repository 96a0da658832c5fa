/*
 * Declares a figure's card and its two faces. The shared base fills the parts that both faces
 * have; the locked face adds nothing to it, and the unlocked one adds a label for a figure at its
 * top level. The card chooses between them by the model's state.
 */
#pragma once

#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class FigureWidget;
class GalvoraButton;
class GalvoraUISystem;

/// What both faces of a figure's card show.
class EpicResearchWidgetBaseState : public StateWidget<IEpicResearchWidgetUIModel> {
public:
    static void Describe(Type<EpicResearchWidgetBaseState>& type);

    void Refresh() override;

protected:
    // Protected because the unlocked face hides it once the figure is maxed.
    Ref<Label> _progressLabel;

private:
    Ref<FigureWidget> _figureWidget;
    Ref<Label> _nameLabel;
    Ref<Slider> _progressSlider;
    Ref<Label> _levelLabel;
    Ref<Image> _bonusIcon;
    Ref<Label> _bonusNameLabel;
    Ref<Label> _bonusValueLabel;
};

// Differs from the base only in the state that selects it.
class EpicResearchWidgetLockedState
    : public StateFor<EpicResearchWidgetBaseState, IEpicResearchWidgetUIModel::eRideFigureWidgetState::LOCKED> {};

class EpicResearchWidgetUnlockedState
    : public StateFor<EpicResearchWidgetBaseState, IEpicResearchWidgetUIModel::eRideFigureWidgetState::UNLOCKED> {
public:
    static void Describe(Type<EpicResearchWidgetUnlockedState>& type);

    void Refresh() override;

private:
    Ref<Label> _maxProgressLabel;
};

/// A figure's card. Its layout may have a button that buys the tokens which the next level lacks.
class EpicResearchWidgetNew : public WidgetWithStates<IEpicResearchWidgetUIModel> {
public:
    static void Describe(Type<EpicResearchWidgetNew>& type);

protected:
    void SubscribeToEventsInternal() override;
    // Sets the face first, then updates the optional parts that the layout has.
    void RefreshInternal() override;

private:
    // Called only when the layout has the buy button.
    void RefreshBuyMoreButton();
    void OnBuyMoreButtonClicked();

    Inject<GalvoraUISystem> _uiSystem;
    Ref<GalvoraButton> _buyMoreButton;
    Ref<Label> _buyMoreAmountLabel;
    Ref<Node> _completedContent;
    // Active while the model says that the figure can level up.
    Ref<Node> _canLevelUpAlert;
};

} // namespace game
