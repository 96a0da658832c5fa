/*
 * Declares the card of a running minigame, the listener that hears its play button and the pool
 * that makes such cards for a list of models. The card keeps no game data: what it shows is read
 * from its UI model. A click leaves through the listener, so the card doesn't know which menu
 * opens the minigame.
 */
#pragma once

#include "game/features/weekday_events/arcade/ActiveMinigameWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class GalvoraButton;
class IMinigameRewardsUIModel;
class MinigameNextRewardWidget;
class MinigameProgressBarWidget;
class MinigamesRewardInfoPopup;
class TicketsTrackerWidget;
class WeekdayEventRewardListWidget;

/// Hears its button.
class IActiveMinigameWidgetEventsListener : public virtual Object {
public:
    // Gets the id of the minigame's controller, not the template id that names and pictures are
    // looked up with.
    virtual void PlayMinigame(const std::string& minigameId) = 0;
};

/// The card of a running minigame: its time, its progress and its rewards.
class ActiveMinigameWidget : public BaseWidgetOf<IActiveMinigameWidgetUIModel, IActiveMinigameWidgetEventsListener> {
public:
    static void Describe(Type<ActiveMinigameWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshTimeLeft();
    // Takes the rewards model as an argument so that one object serves the whole update.
    void RefreshRewards(const Ref<IMinigameRewardsUIModel>& rewards);

    Ref<Image> _illustrationImage;
    Ref<Label> _timeLeftLabel;
    Ref<Label> _nameLabel;
    Ref<Label> _descLabel;
    Ref<Label> _rewardsCollectedLabel;
    Ref<GalvoraButton> _playButton;
    Ref<TicketsTrackerWidget> _ticketsTrackerWidget;
    Ref<WeekdayEventRewardListWidget> _weekdayEventRewardListWidget;
    Ref<MinigameProgressBarWidget> _progressBar;
    Ref<MinigamesRewardInfoPopup> _bigRewardInfoPopupLeft;
    Ref<MinigameNextRewardWidget> _nextRewardWidget;
};

class ActiveMinigameWidgetPool
    : public WidgetPool<ActiveMinigameWidget, IActiveMinigameWidgetUIModel, IActiveMinigameWidgetEventsListener> {};

} // namespace game
