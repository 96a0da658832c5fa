// When the tutorials of the rotating events and the season pass are due. Only the scene names these classes.

#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/tutorials/conditions/TutorialConditions.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// What the tutorials of the rotating events and of their legendary rides ask.
class EventTutorialConditions : public TutorialConditions {
public:
    // The event conditions derived from this class declare no Describe of their own and rely on
    // the systems injected here.
    static void Describe(Type<EventTutorialConditions>& type) {
        INJECT(_events, _eventsUI, _staticModel, _tokenEntitySystem, _slotSystem, _prestigeService);
    }

protected:
    // Wants the player on an event island, whereas CanEnterForTheFirstTime wants them off it. A
    // tutorial built on one can therefore not be due at the same moment as a tutorial built on the
    // other.
    bool IsAtLiveQuestEvent() const {
        return CheckBasicTutorialRequirements() && IsOnEventIsland() && _events->IsQuestEvent() &&
               _events->isEventActive();
    }

    /// An event that is about to end is not worth explaining.
    bool HasTimeLeft(int leastSeconds = RotatingEventConstants::MIN_FINISH_TIME_TO_START_TUTORIALS) const {
        // Uses the controller without a check, so callers must first make sure that there is an
        // event; each of them does so earlier in its && chain. The comparison is strict: with
        // exactly leastSeconds left it is already too late.
        return _events->eventController()->timeToFinish() > leastSeconds;
    }

    // IsQuestEventRunning has to stay ahead of EventIsland and HasTimeLeft, which both reach
    // through the event's controller. The last test makes it the first time: after one visit this
    // stays false for that island, and HasEntered takes over while the event runs.
    bool CanEnterForTheFirstTime() const {
        return CheckBasicTutorialRequirements() && IsQuestEventRunning() && _events->CanEnter() && !IsOnEventIsland() &&
               _marketSystem->HasReachedIsland(EventIsland()) && HasTimeLeft() && !HasVisited(EventIsland());
    }

    // Holds only while the event is running; the visit alone is not enough once it has ended. The
    // order matters as well, since EventIsland needs the controller.
    bool HasEntered() const { return IsQuestEventRunning() && HasVisited(EventIsland()); }

    // One ride above level 0 is enough. A ride whose token has no controller counts as locked, and
    // the null test must come before Model().
    bool IsAnyTokenGeneratorUnlocked() const {
        return _staticModel->generatorStaticModelsToken.Values().Any(
            [this](const Ref<GeneratorStaticModelToken>& ride) {
                const Ref<ITokenEntityController> token = _tokenEntitySystem->Get(ride->tokenId);
                return token && token->Model()->Level() > 0;
            });
    }

    // The evolution is not fixed here but asked of the slot system for slot index 1, so the
    // tutorials that use this follow whatever that system answers.
    bool IsHomeWithASlot() const {
        return CheckBasicTutorialRequirements() && !IsOnEventIsland() &&
               _marketSystem->HasReachedEvolution(_slotSystem->GetEvolutionForSlotIndexUnlock(1));
    }

    Inject<RotatingEventsService> _events;
    Inject<RotatingEventsUIService> _eventsUI;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IPrestigeService> _prestigeService;

private:
    // Asks whether it is a quest event before touching the controller, then takes the controller's
    // own word for whether it is active.
    bool IsQuestEventRunning() const { return _events->IsQuestEvent() && _events->eventController()->isActive(); }
    // Follows the controller, its model and the static model without a check. Call it only after
    // IsQuestEventRunning, as HasEntered and CanEnterForTheFirstTime do.
    std::string EventIsland() const { return _events->eventController()->model->staticModel->islandID; }

    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(EventTutorialConditions);

// With the event's older menus.

class TutorialEnterRotatingEventConditions : public EventTutorialConditions {
    // Shares its rule with TutorialEnterCarnivalRevampEventConditions but under the opposite
    // CarnivalRevamp test, so the two are not due together. The same split runs through the other
    // tutorials of the older menus and of the hub.
    bool ShouldStart() const override { return !TestABUtils::CarnivalRevamp() && CanEnterForTheFirstTime(); }

    bool ShouldBeCompleted() const override { return !TestABUtils::CarnivalRevamp() && HasEntered(); }
};
REGISTER(TutorialEnterRotatingEventConditions);

class TutorialSelectRewardRotatingEventConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        return !TestABUtils::CarnivalRevamp() && IsAtLiveQuestEvent() && HasTimeLeft();
    }

    // Here an unlocked ride is the sign of completion; the hub's counterpart looks at a claimed
    // reward instead.
    bool ShouldBeCompleted() const override { return !TestABUtils::CarnivalRevamp() && IsAnyTokenGeneratorUnlocked(); }
};
REGISTER(TutorialSelectRewardRotatingEventConditions);

// ShouldBeCompleted is constantly false, so nothing in the state of the event makes this tutorial
// count as done; only the start has a condition.
class TutorialFinalRewardRotatingEventConditions : public EventTutorialConditions {
    bool ShouldStart() const override { return !TestABUtils::CarnivalRevamp() && IsAtLiveQuestEvent(); }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialFinalRewardRotatingEventConditions);

class TutorialEventGeneratorUnlockedConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        return !TestABUtils::CarnivalRevamp() && IsAtLiveQuestEvent() && IsAnyTokenGeneratorUnlocked();
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialEventGeneratorUnlockedConditions);

// Due away from the event island, once there is an unlocked ride to put in a slot. Any assigned
// slot completes it, whichever ride is in it.
class TutorialSelectEventGeneratorConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        return !TestABUtils::CarnivalRevamp() && CheckBasicTutorialRequirements() && !IsOnEventIsland() &&
               IsAnyTokenGeneratorUnlocked();
    }

    bool ShouldBeCompleted() const override {
        return !TestABUtils::CarnivalRevamp() && _slotSystem->IsAnySlotAssigned();
    }
};
REGISTER(TutorialSelectEventGeneratorConditions);

// With the event's hub.

class TutorialEnterCarnivalRevampEventConditions : public EventTutorialConditions {
    // Adds one test to the older rule: a player to whom the event has already been introduced is
    // not shown it again.
    bool ShouldStart() const override {
        return TestABUtils::CarnivalRevamp() && CanEnterForTheFirstTime() && !_eventsUI->IsIntroduced();
    }

    bool ShouldBeCompleted() const override { return TestABUtils::CarnivalRevamp() && HasEntered(); }
};
REGISTER(TutorialEnterCarnivalRevampEventConditions);

class TutorialSelectRewardCarnivalRevampEventConditions : public EventTutorialConditions {
    bool ShouldStart() const override { return TestABUtils::CarnivalRevamp() && IsAtLiveQuestEvent() && HasTimeLeft(); }

    bool ShouldBeCompleted() const override {
        // Without an event there is no controller to ask for rewards, so hasEvent must be tested
        // before the lines below.
        if (!TestABUtils::CarnivalRevamp() || !_events->hasEvent()) {
            return false;
        }
        const auto& rewards = *_events->eventController()->Rewards;
        const auto track = rewards.GetRewards("Free");
        // Only the first reward of the track counts: claiming the second alone does not complete
        // the tutorial. IsEmpty comes first because an empty track has no First().
        return !track.IsEmpty() && rewards.IsRewardClaimed(track.First()->id);
    }
};
REGISTER(TutorialSelectRewardCarnivalRevampEventConditions);

class TutorialFreeLegendaryRideEventConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        // Starting asks for level 0 and completing for a level above 0, so one state of the ride
        // never answers yes to both. If the ride has no controller, both are false. FreeRide() is
        // tested before Model() for that reason.
        return TestABUtils::CarnivalRevamp() && IsHomeWithASlot() && FreeRide() && FreeRide()->Model()->Level() == 0;
    }

    bool ShouldBeCompleted() const override {
        return TestABUtils::CarnivalRevamp() && FreeRide() && FreeRide()->Model()->Level() > 0;
    }

    Ref<ITokenEntityController> FreeRide() const { return _tokenEntitySystem->Get(FREE_TOKEN_RIDE); }

    static constexpr const char* FREE_TOKEN_RIDE = "RETRO_COASTER";
};
REGISTER(TutorialFreeLegendaryRideEventConditions);

class TutorialAssignLegendaryRideEventConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        // Needs an unlocked ride and no assigned slot, so the first assignment both ends the
        // reason to start and completes it.
        return TestABUtils::CarnivalRevamp() && IsHomeWithASlot() && IsAnyTokenGeneratorUnlocked() &&
               !_slotSystem->IsAnySlotAssigned();
    }

    bool ShouldBeCompleted() const override {
        return TestABUtils::CarnivalRevamp() && _slotSystem->IsAnySlotAssigned();
    }
};
REGISTER(TutorialAssignLegendaryRideEventConditions);

// The season pass.

class TutorialDorodeDavurarConditions : public TutorialConditions {
public:
    static void Describe(Type<TutorialDorodeDavurarConditions>& type) { INJECT(_seasonPassSystem, _events); }

private:
    bool ShouldStart() const override {
        // hasEvent guards the controller that the rest of the line follows. With no event
        // isAtEvent is simply false and does not hold the tutorial back.
        const bool isAtEvent = _events->hasEvent() && IsOn(_events->eventController()->model->staticModel->islandID);
        return CheckBasicTutorialRequirements() && !isAtEvent && Pass() && Pass()->HasAnyUnclaimedRewards();
    }

    // One claimed reward is enough. Without a current pass this is false, as ShouldStart is too,
    // so the tutorial is neither due nor done.
    bool ShouldBeCompleted() const override { return Pass() && Pass()->HasClaimedAnyReward(); }

    Ref<ISeasonPassEventController> Pass() const { return _seasonPassSystem->GetCurrentSeasonPass(); }

    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<RotatingEventsService> _events;
};
REGISTER(TutorialDorodeDavurarConditions);

// Prestige.

class TutorialPrestigeEventConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        // Passes its own limit in place of the default: 4 * 3600 = 14400 seconds. With exactly 4
        // hours left it is not due. The points, by contrast, may equal the least: 10 will do.
        return IsAtLiveQuestEvent() && HasTimeLeft(SecondsForARestartToPay) &&
               _prestigeService->GetPrestigePointsForCurrentMoneyAccumulated() >= LeastPoints;
    }

    // Looks at the points already held, while ShouldStart looks at those that the money
    // accumulated so far would give.
    bool ShouldBeCompleted() const override { return _prestigeService->GetCurrentPrestigePoints() > 0; }

    static constexpr double LeastPoints = 10;
    static constexpr int SecondsForARestartToPay = 4 * 3600;
};
REGISTER(TutorialPrestigeEventConditions);

// Points alone do not make it due: the tutorial ETutorial::Prestige must have been completed as
// well. A player who holds points without it is passed over.
class TutorialPrestige2EventConditions : public EventTutorialConditions {
    bool ShouldStart() const override {
        return IsAtLiveQuestEvent() && _tutorialSystem->IsCompleted(ETutorial::Prestige) &&
               _prestigeService->GetCurrentPrestigePoints() > 0;
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialPrestige2EventConditions);

} // namespace game
