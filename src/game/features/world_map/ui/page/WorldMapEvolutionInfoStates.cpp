/*
 * Defines the faces of the map's evolution panel, each tied to a state of the model: parks already
 * opened, the next evolution, the next island, and what is still locked. A face fills itself from
 * the model on refresh and passes button presses to the listener, which carries them out. Looks
 * shared by several states sit in intermediate classes, and StateFor binds the final ones to their
 * state. Where such an intermediate class has its own refresh or subscriptions, an override must
 * call it first.
 */
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/world_map/ui/WorldMapUIService.h"
#include "game/features/world_map/ui/page/WorldMapCustomFillProgressBar.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidget.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidgetUIModel.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

using eInfoState = IWorldMapEvolutionInfoWidgetUIModel::eState;

// Parks that have been opened.

/// A park that the player stands in, or can travel to.
class WorldMapEvolutionInfoEnterableState : public WorldMapEvolutionInfoBaseState {
public:
    static void Describe(Type<WorldMapEvolutionInfoEnterableState>& type);

    void Refresh() override {
        // Button and tab exclude each other: there is no travelling to the island the player is
        // already on.
        _enterButton->GetNode().SetActive(!_model->IsEvolutionFromActiveIsland());
        _youAreHereTab->SetActive(_model->IsEvolutionFromActiveIsland());
    }

protected:
    void SubscribeToEventsInternal() override {
        // The id is read at the click and not at subscription, so it belongs to the model held at
        // that moment.
        Listen(_enterButton->onClick, {this, [this] { _listener->EnterIsland(_model->IslandId()); }});
    }

private:
    Ref<GalvoraButton> _enterButton;
    Ref<Node> _youAreHereTab;
};

DESCRIBE(WorldMapEvolutionInfoEnterableState) {
    PARTS(_enterButton);
    FIELDS(_youAreHereTab);
}

// Adds only the state; the enterable face is used as it is.
class WorldMapEvolutionInfoNewestEvolutionState
    : public StateFor<WorldMapEvolutionInfoEnterableState, eInfoState::NEWEST_EVOLUTION> {};
// Classes that declare no fields of their own are registered here instead of described.
REGISTER(WorldMapEvolutionInfoNewestEvolutionState);

// Built on the plain base, so it has neither an enter button nor a tab.
class WorldMapEvolutionInfoCompletedEvolutionState
    : public StateFor<WorldMapEvolutionInfoBaseState, eInfoState::COMPLETED_EVOLUTION> {};
REGISTER(WorldMapEvolutionInfoCompletedEvolutionState);

/// An island's last park, with how complete it is. Its chest shows the reward for as long as it is held.
class WorldMapEvolutionInfoPrevIslandApexEvolutionState
    : public StateFor<WorldMapEvolutionInfoEnterableState, eInfoState::PREV_ISLAND_APEX_EVOLUTION> {
public:
    static void Describe(Type<WorldMapEvolutionInfoPrevIslandApexEvolutionState>& type);

    // If the state changes while the button is held, the release may not arrive here, so the fade
    // is undone on entry.
    void OnStateEnter() override { _infoButtonFadeGroup->SetAlpha(1); }

    void Refresh() override {
        // Sets the enter button and the tab, which this face shows as well.
        WorldMapEvolutionInfoEnterableState::Refresh();
        // The slider takes the fraction as it is, the label a percentage: 0.4567 becomes 45.67,
        // with at most two decimals.
        const float progress = _worldMapUIService->GetLastEvolutionProgress(_model->IslandId());
        _progressSlider->SetNormalizedValue(progress);
        _progressLabel->SetText(NumberUtils::ToReadableValueMaximumDecimals(progress * 100, PercentDecimals));
        // Follows the claim and not the progress, so a finished island with an unclaimed reward
        // has no check.
        _checkIcon->SetActive(_model->HasClaimIslandCompletedReward());
    }

protected:
    void SubscribeToEventsInternal() override {
        // Without this call the enter button would do nothing on this face.
        WorldMapEvolutionInfoEnterableState::SubscribeToEventsInternal();
        // Press and release belong together: the first shows the reward info, and only the second
        // hides it again.
        Listen(_infoButton->onClickStarted, {this, [this] { OnInfoPressed(); }});
        Listen(_infoButton->onClickReleasedImmediately, {this, [this] { OnInfoReleased(); }});
    }

private:
    static constexpr int PercentDecimals = 2;
    static constexpr float HeldAlpha = 0.8f;

    // Undone by OnInfoReleased, so whatever is added here needs its counterpart there.
    void OnInfoPressed() {
        _listener->ShowRewardInfo(_infoButton->GetNode());
        _infoButtonFadeGroup->SetAlpha(HeldAlpha);
    }

    void OnInfoReleased() {
        _listener->HideRewardInfo();
        _infoButtonFadeGroup->SetAlpha(1);
    }

    // Has no click action, only the press and the release.
    Ref<GalvoraButton> _infoButton;
    Ref<CanvasGroup> _infoButtonFadeGroup;
    Ref<Slider> _progressSlider;
    Ref<Label> _progressLabel;
    Ref<Node> _checkIcon;
};

DESCRIBE(WorldMapEvolutionInfoPrevIslandApexEvolutionState) {
    PARTS(_infoButton);
    FIELDS(_infoButtonFadeGroup, _progressSlider, _progressLabel, _checkIcon);
}

// The next evolution.

class WorldMapEvolutionInfoInaugurableEvolutionRequirementInProgressState
    : public StateFor<WorldMapEvolutionInfoBaseState, eInfoState::INAUGURABLE_EVOLUTION_REQUIREMENT_IN_PROGRESS> {
public:
    static void Describe(Type<WorldMapEvolutionInfoInaugurableEvolutionRequirementInProgressState>& type);

    void Refresh() override {
        // The bar gets a model of its own and draws itself from it; this face sets only the icon
        // and the text.
        ShowModel(*_progressBar, _model->InaugurateEvolutionProgressBarModel());
        _rideIcon->SetSprite(_model->NextEvolutionIcon());
        _requirementLabel->SetText(_model->NextEvolutionRequirementLocalized());
    }

private:
    // Built on the ordinary labelled bar, without the money bar's division into segments.
    Ref<WorldMapInaugurateEvolutionRequirementProgressBar> _progressBar;
    Ref<Image> _rideIcon;
    Ref<Label> _requirementLabel;
};

DESCRIBE(WorldMapEvolutionInfoInaugurableEvolutionRequirementInProgressState) {
    PARTS(_progressBar);
    FIELDS(_rideIcon, _requirementLabel);
}

// Takes the same bar model as the requirement face, but shows it on the money bar, with a
// multiplier in place of the icon and text.
class WorldMapEvolutionInfoInaugurableEvolutionInProgressState
    : public StateFor<WorldMapEvolutionInfoBaseState, eInfoState::INAUGURABLE_EVOLUTION_IN_PROGRESS> {
public:
    static void Describe(Type<WorldMapEvolutionInfoInaugurableEvolutionInProgressState>& type);

    void Refresh() override {
        ShowModel(*_progressBar, _model->InaugurateEvolutionProgressBarModel());
        _multiplierLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->NextInaugurableEvolutionMultiplier()));
    }

private:
    // Fills by orders of magnitude, so small sums are visible even when the goal is huge.
    Ref<WorldMapInaugurateMoneyProgressBar> _progressBar;
    Ref<Label> _multiplierLabel;
};

DESCRIBE(WorldMapEvolutionInfoInaugurableEvolutionInProgressState) {
    PARTS(_progressBar);
    FIELDS(_multiplierLabel);
}

// Needs no refresh of its own, as all it adds is a button.
class WorldMapEvolutionInfoInaugurableEvolutionState
    : public StateFor<WorldMapEvolutionInfoBaseState, eInfoState::INAUGURABLE_EVOLUTION> {
public:
    static void Describe(Type<WorldMapEvolutionInfoInaugurableEvolutionState>& type);

protected:
    void SubscribeToEventsInternal() override {
        // No id goes along, unlike with EnterIsland, so the listener must know which evolution is
        // next.
        Listen(_inaugurateButton->onClick, {this, [this] { _listener->InaugurateEvolution(); }});
    }

private:
    Ref<GalvoraButton> _inaugurateButton;
};

DESCRIBE(WorldMapEvolutionInfoInaugurableEvolutionState) {
    PARTS(_inaugurateButton);
}

// The next island.

/// Shows the next island's brand on a tab, and again at the end of a bar if it has one.
class WorldMapEvolutionInfoNextIslandState : public WorldMapEvolutionInfoBaseState {
public:
    static void Describe(Type<WorldMapEvolutionInfoNextIslandState>& type);

    void Refresh() override {
        ShowBrand(*_tabIslandBackground, *_tabIslandImage);
        // The background stands for the pair: wherever it is assigned, the icon must be too, as it
        // is used without a check of its own.
        if (_progressIslandBackground) {
            ShowBrand(*_progressIslandBackground, *_progressIslandImage);
        }
    }

private:
    // Both places are drawn through here, so the tab and the bar's end show the same colour and
    // icon.
    void ShowBrand(Image& background, Image& icon) const {
        background.SetColor(_model->NextIslandBackgroundColor());
        icon.SetSprite(_model->NextIslandIcon());
    }

    Ref<Image> _tabIslandBackground;
    Ref<Image> _tabIslandImage;
    // This pair is optional and stays unset on a face that has no bar end to brand.
    Ref<Image> _progressIslandBackground;
    Ref<Image> _progressIslandImage;
};

DESCRIBE(WorldMapEvolutionInfoNextIslandState) {
    FIELDS(_tabIslandBackground, _tabIslandImage);
    OPTIONAL_FIELDS(_progressIslandBackground, _progressIslandImage);
}

class WorldMapEvolutionInfoInaugurableIslandRequirementInProgressState
    : public StateFor<WorldMapEvolutionInfoNextIslandState, eInfoState::INAUGURABLE_ISLAND_REQUIREMENT_IN_PROGRESS> {
public:
    static void Describe(Type<WorldMapEvolutionInfoInaugurableIslandRequirementInProgressState>& type);

    void Refresh() override {
        // Draws the brand; without it the tab and the bar's end would keep their previous look.
        WorldMapEvolutionInfoNextIslandState::Refresh();
        ShowModel(*_progressBar, _model->InaugurateIslandProgressBarModel());
        // The text comes from the same model call as on the evolution's requirement face, though
        // this one is about an island.
        _requirementLabel->SetText(_model->NextEvolutionRequirementLocalized());
    }

private:
    Ref<WorldMapInaugurateIslandRequirementProgressBar> _progressBar;
    Ref<Label> _requirementLabel;
};

DESCRIBE(WorldMapEvolutionInfoInaugurableIslandRequirementInProgressState) {
    PARTS(_progressBar);
    FIELDS(_requirementLabel);
}

// Shares its bar model with the requirement face above; what differs is the money bar and the
// absence of a text.
class WorldMapEvolutionInfoInaugurableIslandInProgressState
    : public StateFor<WorldMapEvolutionInfoNextIslandState, eInfoState::INAUGURABLE_ISLAND_IN_PROGRESS> {
public:
    static void Describe(Type<WorldMapEvolutionInfoInaugurableIslandInProgressState>& type);

    void Refresh() override {
        // The brand is the parent's part; this face adds only the bar.
        WorldMapEvolutionInfoNextIslandState::Refresh();
        ShowModel(*_progressBar, _model->InaugurateIslandProgressBarModel());
    }

private:
    Ref<WorldMapInaugurateMoneyProgressBar> _progressBar;
};

DESCRIBE(WorldMapEvolutionInfoInaugurableIslandInProgressState) {
    PARTS(_progressBar);
}

// Doesn't override the refresh, so the parent's still draws the brand, and only the button is new.
class WorldMapEvolutionInfoInaugurableIslandState
    : public StateFor<WorldMapEvolutionInfoNextIslandState, eInfoState::INAUGURABLE_ISLAND> {
public:
    static void Describe(Type<WorldMapEvolutionInfoInaugurableIslandState>& type);

protected:
    void SubscribeToEventsInternal() override {
        // As with an evolution, no id is passed, so the listener has to know the next island.
        Listen(_inaugurateButton->onClick, {this, [this] { _listener->InaugurateIsland(); }});
    }

private:
    Ref<GalvoraButton> _inaugurateButton;
};

DESCRIBE(WorldMapEvolutionInfoInaugurableIslandState) {
    PARTS(_inaugurateButton);
}

// What is out of reach.

/// Says what must come first.
class WorldMapEvolutionInfoLockedState : public WorldMapEvolutionInfoBaseState {
public:
    static void Describe(Type<WorldMapEvolutionInfoLockedState>& type);

    void Refresh() override {
        // The service words the condition from both ids, which lets one face serve a locked
        // evolution and a locked island alike.
        _lockInfoLabel->SetText(_worldMapUIService->GetUnlockCondition(_model->IslandId(), _model->EvolutionId()));
    }

private:
    Ref<Label> _lockInfoLabel;
};

DESCRIBE(WorldMapEvolutionInfoLockedState) {
    FIELDS(_lockInfoLabel);
}

// The two locked faces differ only in the state they answer to.
class WorldMapEvolutionInfoEvolutionLockedState
    : public StateFor<WorldMapEvolutionInfoLockedState, eInfoState::EVOLUTION_LOCKED> {};
REGISTER(WorldMapEvolutionInfoEvolutionLockedState);

class WorldMapEvolutionInfoIslandLockedState
    : public StateFor<WorldMapEvolutionInfoLockedState, eInfoState::ISLAND_LOCKED> {};
REGISTER(WorldMapEvolutionInfoIslandLockedState);

} // namespace game
