/*
 * Declares the popup that presents a rotating event from whatever
 * IQuestRotatingEventRevampPopupModel it is given. SetData stores the model, and Refresh and the
 * tick read it again afterwards. The tabs, the time text and the right to close all depend on
 * _lastState rather than on the model directly, so they change together.
 */
#pragma once

#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopupModel.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IQuestRotatingEventRevampUIService;
class ParallaxEffect;
class QuestRotatingEventPremiumPassPrizesScrollerController;

/// Announces an event, lets the player in, and leads to its prizes once it is over.
class QuestRotatingEventRevampPopup : public PopupMenu {
public:
    static void Describe(Type<QuestRotatingEventRevampPopup>& type);

    void SetData(const Ref<IQuestRotatingEventRevampPopupModel>& model);
    // Needs _model, so SetData has to have run first.
    void Refresh() override;

    /// An event that is over is only left by way of its prizes.
    bool CanClose() const override { return PopupMenu::CanClose() && !IsConcluded(); }

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    using eState = IQuestRotatingEventRevampPopupModel::eQuestRotatingEventState;

    bool IsConcluded() const;
    void RefreshTime();

    Inject<IQuestRotatingEventRevampUIService> _uiService;
    Ref<Label> _rideName;
    Ref<Image> _rideIcon;
    Ref<ParallaxEffect> _rideBackgroundParallax;
    Ref<Node> _startsInTab;
    Ref<Label> _startTimeLabel;
    Ref<Node> _enterEventTab;
    Ref<GalvoraButton> _enterEventButton;
    Ref<Node> _timeLeftTab;
    Ref<Label> _timeLeftLabel;
    Ref<Node> _claimPrizesTab;
    Ref<GalvoraButton> _claimPrizesButton;
    Ref<Node> _premiumPassDescriptionTab;
    Ref<Node> _rankingPrizesDescriptionTab;
    Ref<Node> _eventConcludedDescriptionTab;
    Ref<Node> _prizesContent;
    Ref<QuestRotatingEventPremiumPassPrizesScrollerController> _scroller;
    Ref<IQuestRotatingEventRevampPopupModel> _model;
    // The state at the last Refresh, not the live one. Its starting value keeps IsConcluded false
    // until a model has been drawn.
    eState _lastState = eState::ABOUT_TO_START;
};

} // namespace game
