// When the tutorials of the arcade and its games are due. Only the scene names these classes.

#include "game/features/minigames/GenericDifficultySubController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/tutorials/conditions/TutorialConditions.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// What the tutorials of the arcade ask.
class MinigameTutorialConditions : public TutorialConditions {
public:
    // The arcade conditions derived from this class have no Describe of their own and use the
    // systems injected here.
    static void Describe(Type<MinigameTutorialConditions>& type) {
        INJECT(_minigamesSystem, _weekdayEventsSystem, _minigameUseCases);
    }

protected:
    /// Empty unless that game is being played.
    template <class Game>
    Ref<Game> Playing() const {
        // The cast is what tells the games apart: with another game running, or none, the result
        // is empty, so callers test it before use.
        return _minigamesSystem->PlayingMinigame().As<Game>();
    }

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<WeekdayEventMinigameUseCases> _minigameUseCases;
};
REGISTER(MinigameTutorialConditions);

class TutorialArcadeCenterConditions : public MinigameTutorialConditions {
    bool ShouldStart() const override {
        // Both halves are needed, since the search runs over weekday events of other kinds too,
        // and over ones that are not active.
        const auto isRunningGame = [](const IWeekdayEventController& event) {
            return WeekdayEventMinigameUseCases::IsMinigameEvent(&event) && event.IsActive();
        };
        // The system is asked whether it is available before it is searched. One running event is
        // enough.
        return CheckBasicTutorialRequirements() && _weekdayEventsSystem->IsSystemAvailable() &&
               !_weekdayEventsSystem->Find(isRunningGame).IsEmpty();
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialArcadeCenterConditions);

class TutorialMinigameEventPrizeConditions : public MinigameTutorialConditions {
    bool ShouldStart() const override {
        // A game that the player has left counts as played until it is unloaded.
        if (!IsIdle() || !_weekdayEventsSystem->IsSystemAvailable() || !_minigamesSystem->PlayingMinigame() ||
            !_uiSystem->FindVisibleMenu<MinigameMenu>()) {
            // Being idle, an available system, a game and its visible menu are all required. This
            // early exit also ensures that the lookup below is given a game.
            return false;
        }
        const auto event = _minigameUseCases->GetWeekdayEventControllerForMinigame(_minigamesSystem->PlayingMinigame());
        // The game may have no event of its own, hence the null test. The tutorial becomes due
        // with the first claimed reward.
        return event && event->HasAnyRewardClaimed();
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialMinigameEventPrizeConditions);

class TutorialMinigameDucksConditions : public MinigameTutorialConditions {
    bool ShouldStart() const override {
        const auto game = Playing<DucksMinigameController>();
        // Waits until there are bullets to shoot with, so the player can act on what is explained.
        // The game is tested first because it may be empty.
        return IsIdle() && game && game->HasBullets();
    }

    // Can be true only while this game is being played, because the discovered slots are read from
    // the running game and not from a saved record.
    bool ShouldBeCompleted() const override {
        const auto game = Playing<DucksMinigameController>();
        return game && game->HasAnyDiscoveredSlot();
    }
};
REGISTER(TutorialMinigameDucksConditions);

// Due whenever the game is being played with balls left. Nothing in the game's state counts as
// completion, unlike in the ducks and pirates tutorials.
class TutorialMinigamePachinkoConditions : public MinigameTutorialConditions {
    bool ShouldStart() const override {
        const auto game = Playing<PachinkoMinigameController>();
        return IsIdle() && game && game->HasBalls();
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialMinigamePachinkoConditions);

class TutorialMinigamePiratesConditions : public MinigameTutorialConditions {
    bool ShouldStart() const override {
        const auto game = Playing<PiratesMinigameController>();
        // Keys play the part here that bullets and balls play in the other two games: without any,
        // the tutorial holds back.
        return IsIdle() && game && game->HasKeys();
    }

    bool ShouldBeCompleted() const override {
        const auto game = Playing<PiratesMinigameController>();
        // A difficulty index above 0 shows that the player has moved on: at index 0 the tutorial
        // is open, at 1 it is done. As with the ducks, this can be seen only while the game is
        // being played.
        return game && game->DifficultySubController().DifficultyIndex() > 0;
    }
};
REGISTER(TutorialMinigamePiratesConditions);

} // namespace game
