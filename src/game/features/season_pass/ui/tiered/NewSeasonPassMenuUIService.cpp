/*
 * Carries out the player's requests from the season pass menu: claims, purchases, navigation and
 * the opening of related menus. Most requests go on to a use case or system, and the ones that
 * change the pass come back through RefreshMenu. The larger part animates points held in a cache:
 * PlanStretches splits them into completed levels, AppendStretch queues the filling of each one,
 * and a last callback releases the remainder. The cache and the progress bar's overrides are the
 * state that these steps share.
 */
#include "engine/tween/Tweens.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/ui/tiered/INewSeasonPassMenuUIService.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenu.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenuUIModel.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenu.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassProgressBarWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

constexpr float LastStretchSeconds = 0.5f;

/// The bar's way to the end of one level.
struct ProgressBarAmountProgression {
    // Both amounts are set to the level's full width, so that the bar shows it as complete, such
    // as 150 of 150.
    int currentAmount = 0;
    int maxAmount = 0;
    float duration = 0;
    // Points that leave the cache once this stretch has been shown.
    int toRelease = 0;
};

/// A level that was begun already is filled at once.
List<ProgressBarAmountProgression> PlanStretches(const SeasonPassEventModel& pass, int shownPoints,
                                                 float secondsPerLevel) {
    // Goals are running totals and must come in ascending order, since a level's width is its goal
    // less the one before. With goals 100, 250 and 450, 40 points shown and 300 earned, the first
    // stretch is 100 wide, releases 60 and takes no time. The second is 150 wide, releases 150 and
    // takes secondsPerLevel. Goal 450 is not reached, so the last 50 points are left to the
    // caller.
    List<ProgressBarAmountProgression> stretches;
    int previousGoal = 0;
    for (const int goal : pass.RewardStepsByGoal().Keys()) {
        if (goal > shownPoints && goal <= pass.SeasonPassPoints) {
            const int width = goal - previousGoal;
            const int toRelease = goal - shownPoints;
            stretches.Add({width, width, toRelease == width ? secondsPerLevel : 0, toRelease});
            // From here the next level counts as untouched, so its release equals its width and it
            // gets the full duration.
            shownPoints = goal;
        }
        // Moves on for skipped goals too; otherwise the first level crossed would be measured from
        // zero.
        previousGoal = goal;
    }
    return stretches;
}

class NewSeasonPassMenuUIService : public INewSeasonPassMenuUIService {
public:
    static void Describe(Type<NewSeasonPassMenuUIService>& type) {
        INJECT(_seasonPassSystem, _bonusUseCase, _container, _uiSystem, _rewardsService, _questsUseCases, _navigation,
               _questsHelper, _messageBus, _tutorialSystem, _pointsUseCases, _waitingService);
    }

    Ref<INewSeasonPassMenuUIModel> GetMenuUIModel() override {
        return _container->Create<NewSeasonPassMenuUIModel>(Pass());
    }

    void ClaimPrize(const std::string& prizeId) override {
        _rewardsService->ClaimReward(prizeId);
        // The event is sent only while a tutorial runs, after the claim has been requested.
        if (_tutorialSystem->IsAnyTutorialRunning()) {
            _messageBus->Notify(DorodeDavuraRewardClaimEvent{});
        }
    }

    void ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess, const Action<>& onFailure) override {
        if (Pass()) {
            _rewardsService->ClaimTierRewards(tierId, onSuccess, onFailure);
        }
    }

    void ClaimQuest(const std::string& questId) override {
        // The menu is refreshed whether or not the claim succeeded; the error popup comes on top
        // of that for a refusal.
        const auto onAnswered = [this](bool isClaimed) {
            RefreshMenu();
            if (!isClaimed) {
                ShowError();
            }
        };
        const auto claim = [this, questId, onAnswered](const Waiting& waiting) {
            // The answer is routed through the waiting object, which ties the end of the waiting
            // to the reply. The id is captured by value because the claim may outlive this call.
            _questsUseCases->ClaimQuest(questId, waiting.Then<bool>({this, onAnswered}));
        };
        _waitingService->While({this, claim});
    }

    void NavigateToQuest(const std::string& questId) override {
        const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);
        _navigation->NavigateToQuestObjective(quest->navigationType, quest->navigationId);
    }

    void PurchaseTier(const std::string& tierId) override {
        const Action<> refresh = {this, &NewSeasonPassMenuUIService::RefreshMenu};
        // The free tier and unknown ids match neither branch, so nothing happens for them.
        if (tierId == PassTiers::Premium) {
            _bonusUseCase->BuyPremiumBonus(refresh, /*showRewards=*/true);
        } else if (tierId == PassTiers::Elite) {
            _bonusUseCase->BuyEliteBonus(refresh, /*showRewards=*/true);
        }
    }

    void PurchaseOffer(const std::string& offerId) override {
        // Runs after a successful purchase. The menu is refreshed through the callback given to
        // the rewards display, not directly by the purchase.
        const auto present = [this, offerId] {
            _bonusUseCase->ShowInAppRewards(offerId, {this, &NewSeasonPassMenuUIService::RefreshMenu});
        };
        const Action<> showError = {this, &NewSeasonPassMenuUIService::ShowError};
        if (Pass()) {
            // Both remaining callbacks show the same error popup, so the player sees no difference
            // between the two outcomes.
            Pass()->PurchaseOffer(offerId, {this, present}, showError, showError);
        }
    }

    void ShowLevelUpProgressPopup() override { _uiSystem->ShowSkipSeasonPassLevelMenu(); }
    void ShowInfoMenu() override { _uiSystem->ShowSeasonPassInfoMenu(); }
    void ShowManagersMenu() override { _uiSystem->ShowGeneratorManagersMenu(eGeneratorManagersSubMenu::LEGENDARY); }

    Sequence ReleaseSeasonPointsCacheAndRefreshWidget(NewSeasonPassPrizesSubmenu& page) override {
        // Linked to the page, so the steps depend on its lifetime. With an empty cache the
        // sequence is returned without steps, and callers need not check first.
        const Sequence release = NewSequence().SetLink(page);
        if (_pointsUseCases->GetPointsInCache() <= 0) {
            return release;
        }
        const Ref<NewSeasonPassProgressBarWidget> bar = page.ProgressBarWidget();
        const SeasonPassEventModel& pass = bar->Model().Cast<NewSeasonPassProgressBarUIModel>()->Pass();
        const auto stretches =
            PlanStretches(pass, _pointsUseCases->GetSeasonPassPointsWithCache(pass), bar->DurationFullLevel);
        for (const ProgressBarAmountProgression& stretch : stretches) {
            AppendStretch(release, page, stretch);
        }
        // When no level is completed, this one fill is the whole animation and gets the full
        // duration. After completed levels it is only the remainder and gets 0.5 seconds.
        const float seconds = stretches.IsEmpty() ? bar->DurationFullLevel : LastStretchSeconds;
        const auto pourTheRest = [this, bar, seconds] {
            // The cache is emptied before the bar is refreshed, so the animation heads for the
            // final points.
            ReleaseSeasonPointsCache();
            bar->RefreshAnimated(seconds);
        };
        // The interval keeps the sequence running until the bar has finished its last fill.
        return release.AppendCallback({this, pourTheRest}).AppendInterval(seconds);
    }

    void ReleaseSeasonPointsCache() override { _pointsUseCases->ReleaseAllPointsInCache(); }

private:
    // Asked anew at each call, so the service holds no pass of its own. It may be null, which is
    // why ClaimTierRewards and PurchaseOffer test it.
    Ref<ISeasonPassEventController> Pass() const { return _seasonPassSystem->GetCurrentSeasonPass(); }
    void ShowError() { _uiSystem->Popups->ShowErrorPopup(); }

    void RefreshMenu() {
        // Replies can arrive after the menu has been closed; then there is nothing to refresh.
        if (const Ref<NewSeasonPassMenu> menu = _uiSystem->FindVisibleMenu<NewSeasonPassMenu>()) {
            menu->Refresh();
        }
    }

    void AppendStretch(const Sequence& release, Ref<NewSeasonPassPrizesSubmenu> page,
                       const ProgressBarAmountProgression& stretch) {
        const Ref<NewSeasonPassProgressBarWidget> bar = page->ProgressBarWidget();
        const Ref<NewSeasonPassProgressBarUIModel> model = bar->Model().Cast<NewSeasonPassProgressBarUIModel>();
        // The stretch is copied into both callbacks, because they run later, when the caller's
        // list is gone.
        const auto fill = [bar, model, stretch] {
            model->SetCurrentAmountOverride(stretch.currentAmount);
            model->SetMaxAmountOverride(stretch.maxAmount);
            bar->RefreshAnimated(stretch.duration);
        };
        const auto beginNextLevel = [this, page, bar, model, stretch] {
            // Points are released and the overrides cleared before the redraw, so that the bar and
            // the level label show the model's own values for the next level. Overrides left in
            // place would hold the bar at the finished one.
            _pointsUseCases->ReleasePointsInCache(stretch.toRelease);
            model->SetCurrentAmountOverride({});
            model->SetMaxAmountOverride({});
            bar->Refresh();
            page->RefreshLevelLabel();
        };
        release.AppendCallback({this, fill}).AppendInterval(stretch.duration).AppendCallback({this, beginNextLevel});
    }

    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<SeasonPassBonusUseCase> _bonusUseCase;
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IUISeasonPassRewardsService> _rewardsService;
    Inject<SeasonPassQuestsUseCases> _questsUseCases;
    Inject<UINavigationSystem> _navigation;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<SeasonPassPointsUseCases> _pointsUseCases;
    Inject<WaitingService> _waitingService;
};

} // namespace

REGISTER(NewSeasonPassMenuUIService);
BIND_UI_SERVICE(INewSeasonPassMenuUIService, NewSeasonPassMenuUIService);

} // namespace game
