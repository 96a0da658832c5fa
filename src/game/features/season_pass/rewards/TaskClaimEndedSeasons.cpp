/*
 * Pays out ended seasons in a routine that outlives the task's completion: one round at the start,
 * then another whenever a look, about once a second, finds a season to pay and the park idle. A
 * round takes the passes one after another, and for each it announces the end, claims all tiers
 * with one call and shows the prizes or an error. Every step waits for the menus to close, so that
 * popups do not pile up.
 */
#include "engine/core/locale/Localization.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/ParkActivity.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/season_pass/ISeasonPassEventController.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MenusClosed.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

/// Says that a season is over, and pays what the player had reached in it and not claimed: to one who arrives, and in a
/// park that stays open.
class TaskClaimEndedSeasons : public Task {
public:
    static void Describe(Type<TaskClaimEndedSeasons>& type) {
        INJECT(_uiSystem, _seasonPassSystem, _rewardsUIService, _parkActivity, _waitingService);
    }

private:
    using Passes = List<Ref<ISeasonPassEventController>>;
    using Prizes = ISeasonPassEventController::Prizes;

    static constexpr float SecondsBetweenLooks = 1;

    void DoStart() override { StartRoutine(ClaimSeasonAfterSeason()); }

    Routine ClaimSeasonAfterSeason() {
        co_await ClaimAll();
        // Completion is reported only after the first round, so whatever waits for this task
        // starts with its popups closed. The routine itself goes on.
        Complete();
        // A failed claim leaves its pass in the list, which ends this loop. Otherwise the same
        // season would be announced and refused again and again.
        while (Unclaimed().IsEmpty()) { // What could not be claimed waits for the next start.
            while (Unclaimed().IsEmpty() || !_parkActivity->IsIdle()) {
                co_await Seconds(SecondsBetweenLooks);
            }
            co_await ClaimAll();
        }
    }

    Routine ClaimAll() {
        for (const Ref<ISeasonPassEventController>& pass : Unclaimed()) {
            co_await Announce(pass->UnclaimedRewardsAmount());
            co_await Claim(pass);
        }
    }

    Passes Unclaimed() const {
        return _seasonPassSystem->EventControllers().Where(
            [](const auto& pass) { return IsOver(*pass) && pass->HasAnyUnclaimedRewards(); });
    }

    Routine Announce(int prizes) {
        co_await MenusClosed(_uiSystem);
        _uiSystem->Popups->ShowGenericPopup(Localization::Get("UI_SEASON_PASS_OVER"),
                                            Localization::GetFormatted("UI_SEASON_PASS_OVER_PRIZES", prizes));
        // Gives the popup a frame to open. Without it the next wait might find no menu yet and end
        // at once.
        co_await NextFrame();
        co_await MenusClosed(_uiSystem);
    }

    static bool IsOver(const ISeasonPassEventController& pass) {
        // A start of 0 marks a pass that has not started, whose time left says nothing. With
        // exactly 0 seconds left a season is not yet over.
        return pass.Model()->StartTimestamp > 0 && pass.GetTimeLeftActive() < 0;
    }

    // Takes the pass by value, so that the routine holds its own reference while it is suspended.
    Routine Claim(Ref<ISeasonPassEventController> pass) {
        do { // A lesson may have begun, which lets no other tap through, and may lead to an expansion or a journey.
            co_await EndOfFrame();
        } while (!_parkActivity->IsIdle());
        const Promise<Prizes> claim;
        // A failure resolves the promise with no prizes, so the routine resumes either way, and an
        // empty list below stands for failure.
        const Action<> onFailed = claim.ResolverWith({});
        const auto ask = [=](const Waiting& waiting) {
            pass->ClaimTierRewards(PassTiers::All, waiting.Then<Prizes>(claim.Resolver()), waiting.Then(onFailed));
        };
        _waitingService->While({this, ask}, onFailed);
        const Prizes prizes = co_await claim.Result();
        if (prizes.IsEmpty()) {
            _uiSystem->Popups->ShowErrorPopup();
        } else {
            _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
        }
        // Without this wait the last pass of the first round would let the task complete with its
        // rewards still on screen.
        co_await MenusClosed(_uiSystem);
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<ParkActivity> _parkActivity;
    Inject<WaitingService> _waitingService;
};

REGISTER(TaskClaimEndedSeasons);

} // namespace game
