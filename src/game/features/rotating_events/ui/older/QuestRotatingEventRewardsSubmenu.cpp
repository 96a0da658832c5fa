/*
 * Builds a page with two reward tracks, regular and of the pass, beside a bar of milestones.
 * Refresh turns the event's rewards into row models, shows them through a pool of widgets, and
 * then lines up the milestones and the veil with the rows as laid out. A reward's state is worked
 * out anew whenever a widget asks, so the models hold no progress of their own. Claims travel the
 * other way, from a row's button through the listener to the menu service.
 */
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMilestonesProgressBar.h"
#include "game/features/rotating_events/ui/hub/RotatingEventPrizeGoalData.h"
#include "game/hud/HudParts.h"
#include "game/ui/submenus/SubMenu.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

/// A reward of either track. One of the pass is locked until that is bought.
class QuestRotatingRewardUIModel : public IQuestRotatingRewardRegularUIModel,
                                   public IQuestRotatingRewardPremiumUIModel,
                                   public RotatingEventUIModel {
public:
    // isPremium has to match the list that the reward was taken from, since the reward itself
    // isn't asked for its track.
    QuestRotatingRewardUIModel(const Ref<RotatingEventRewardStaticModel>& reward, bool isPremium)
        : _reward(reward), _isPremium(isPremium) {}

    std::string Id() const override { return _reward->id; }
    int RewardAmount() const override { return _reward->amount; }

    Ref<Sprite> RewardIcon() const override {
        return _diContainer->Resolve<RotatingEventsRewardsUIService>()->GetRewardSprite(*_reward);
    }

    // The first match wins, so the order of the tests matters. A pass reward whose goal is reached
    // still reads LOCKED while the pass is not owned, and turns CLAIMABLE once it is.
    eQuestRotatingRewardState State() const override {
        using enum eQuestRotatingRewardState;
        // Comes first so that an empty place in the pass track shows as empty and not as locked.
        if (_reward->IsNone()) {
            return NONE;
        }
        if (_isPremium && !CurrentEvent().HasPremiumPass()) {
            return LOCKED;
        }
        if (CurrentEvent().Rewards->IsRewardClaimed(Id())) {
            return CLAIMED;
        }
        // What is left is neither empty, locked nor claimed, so whatever can't be claimed now
        // counts as not reached.
        return CurrentEvent().Rewards->CanBeClaimed(Id()) ? CLAIMABLE : NOT_REACHED;
    }

private:
    Ref<RotatingEventRewardStaticModel> _reward;
    bool _isPremium;
};

// A plain holder that CreateRows fills through its public fields; the widgets see it only through
// the read-only interface.
class QuestRotatingRewardRowUIModel : public IQuestRotatingRewardRowUIModel {
public:
    int GoalValue() const override { return goalValue; }
    Ref<IQuestRotatingRewardRegularUIModel> RewardRegular() const override { return rewardRegular; }
    Ref<IQuestRotatingRewardPremiumUIModel> RewardPremium() const override { return rewardPremium; }

    int goalValue = 0;
    Ref<IQuestRotatingRewardRegularUIModel> rewardRegular;
    Ref<IQuestRotatingRewardPremiumUIModel> rewardPremium;
};

/// A goal on the track, by its points.
class RotatingEventMilestoneWidget : public MilestoneWidget {
public:
    static void Describe(Type<RotatingEventMilestoneWidget>& type) {
        FIELDS(_pointsLabel, _pointsBackgroundImage, _pointsReachedBackgroundColor, _notReachedBackgroundColor);
    }

protected:
    void RefreshInternal() override {
        // A milestone at 0 points gets an empty label instead of a "0".
        _pointsLabel->SetText(_model->Points() > 0 ? NumberUtils::ToReadableValue(_model->Points()) : "");
        _pointsBackgroundImage->SetColor(_model->IsReached() ? _pointsReachedBackgroundColor
                                                             : _notReachedBackgroundColor);
    }

private:
    Ref<Label> _pointsLabel;
    Ref<Image> _pointsBackgroundImage;
    Color _pointsReachedBackgroundColor;
    Color _notReachedBackgroundColor;
};

// Gives this instance of the template a name of its own, under which it is registered below.
class RotatingEventMilestoneWidgetsPool : public WidgetPool<RotatingEventMilestoneWidget, IMilestoneUIModel> {};

class RotatingMilestonesProgressBarWidget
    : public MilestonesProgressBarWidget<RotatingEventMilestoneWidgetsPool, RotatingEventMilestoneWidget> {};

/// The progress menu's page of rewards.
class QuestRotatingEventRewardsSubmenu : public SubMenu, public IQuestRotatingRewardWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventRewardsSubmenu>& type) {
        INJECT(_diContainer, _menuService, _rotatingEventsService);
        FIELDS(_rewardRowWidgetsPool, _milestonesProgressBar, _scrollRect, _veil);
    }

    // Shows the rows first and then places what depends on them. The steps can't be swapped, since
    // the bar and the veil both take their positions from the row widgets.
    void Refresh() override {
        _rewardRowWidgetsPool->ShowWidgets(CreateRows());
        // Forces the layout at once. Without it the positions read below would be those from
        // before the new rows were arranged.
        Layout::RebuildNow(_scrollRect->Content()->GetNode());

        const auto& rows = _rewardRowWidgetsPool->Widgets();
        _milestonesProgressBar->SetData(_diContainer->Create<QuestRotatingEventMilestonesProgressBarUIModel>());
        // Only the height of a row counts for its milestone; the horizontal position is ignored.
        _milestonesProgressBar->SetMilestonesPositions(rows.Select([](const auto& row) { return row->RectTransf(); }),
                                                       /*ignorePosX=*/true, /*ignorePosY=*/false);
        _milestonesProgressBar->Refresh();
        // The number of reached rows doubles as the index of the first row not reached. With 3 of
        // 10 reached the veil goes to rows[3], the fourth; with all 10 reached there is no such
        // row and it gets null.
        PlaceVeil(*_veil, ReachedRows() < rows.Count() ? rows[ReachedRows()]->RectTransf() : nullptr);
    }

    void OnQuestRotatingRewardButtonClicked(const std::string& rewardId) override {
        _menuService->ClaimPrize(rewardId);
    }

protected:
    void InitializeInternal() override {
        ForBoth(&BaseWidget::Initialize);
        _rewardRowWidgetsPool->SetListener(this);
    }

    void PreShow() override {
        // Has to run before the scroll, which looks through the widgets that this puts on show.
        Refresh();
        ScrollToAvailableRewards();
    }

    void DisposeInternal() override { ForBoth(&BaseWidget::Dispose); }
    void SubscribeToEventsInternal() override { ForBoth(&BaseWidget::SubscribeToEvents); }
    void UnSubscribeToEventsInternal() override { ForBoth(&BaseWidget::UnSubscribeToEvents); }
    // The rows are given back only after the page is hidden, and PreShow fills the pool again.
    void PostHide() override { _rewardRowWidgetsPool->DespawnWidgets(); }

private:
    // Runs one lifecycle step on the pool and then on the bar, so that neither can be forgotten. A
    // further child widget with the same lifecycle belongs here too.
    void ForBoth(void (BaseWidget::*step)()) {
        ((*_rewardRowWidgetsPool).*step)();
        ((*_milestonesProgressBar).*step)();
    }

    int ReachedRows() const {
        return _diContainer->Resolve<IQuestRelatedRotatingEventUIService>()->GetRewardsProgressLevel();
    }

    // Joins three lists by index: the regular rewards set the number of rows, and the goals and
    // pass rewards must have an entry for each of them. A pass track with a gap therefore needs an
    // empty reward in that place, not a shorter list.
    List<Ref<QuestRotatingRewardRowUIModel>> CreateRows() const {
        const RotatingEventModel& event = *_rotatingEventsService->eventController()->model;
        List<Ref<QuestRotatingRewardRowUIModel>> rows;
        for (int index = 0; index < event.rewards.Count(); ++index) {
            const auto row = New<QuestRotatingRewardRowUIModel>();
            // The cast drops any fraction, so a goal of 99.9 would show as 99.
            row->goalValue = static_cast<int>(event.staticModel->rewardGoals[index]);
            row->rewardRegular = _diContainer->Create<QuestRotatingRewardUIModel>(event.rewards[index], false);
            row->rewardPremium = _diContainer->Create<QuestRotatingRewardUIModel>(event.rewardsPremium[index], true);
            rows.Add(row);
        }
        return rows;
    }

    // Brings the first row with something to claim, in either track, to the centre. Failing that
    // it takes the last reached row: 4 reached gives index 3, and none reached gives -1, which is
    // raised to 0, the first row.
    void ScrollToAvailableRewards() {
        const auto& rows = _rewardRowWidgetsPool->Widgets();
        const int claimable = rows.FindIndex([](const auto& row) {
            return row->Model()->RewardRegular()->State() == eQuestRotatingRewardState::CLAIMABLE ||
                   row->Model()->RewardPremium()->State() == eQuestRotatingRewardState::CLAIMABLE;
        });
        // With no rows even index 0 would be out of range.
        if (!rows.IsEmpty()) {
            ScrollToCenter(*_scrollRect,
                           *rows[claimable >= 0 ? claimable : std::max(ReachedRows() - 1, 0)]->RectTransf());
        }
    }

    Inject<Container> _diContainer;
    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Inject<RotatingEventsService> _rotatingEventsService;
    Ref<QuestRotatingRewardRowWidgetsPool> _rewardRowWidgetsPool;
    Ref<RotatingMilestonesProgressBarWidget> _milestonesProgressBar;
    Ref<ScrollRect> _scrollRect;
    Ref<RectTransform> _veil;
};

REGISTER(QuestRotatingRewardUIModel);
REGISTER(RotatingEventMilestoneWidget);
REGISTER(RotatingEventMilestoneWidgetsPool);
REGISTER(RotatingMilestonesProgressBarWidget);
REGISTER(QuestRotatingEventRewardsSubmenu);

} // namespace game
