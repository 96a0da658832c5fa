#pragma once

#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/weekday_events/WeekdayEventController.h"

namespace game {

class ICurrenciesSystem;
class IMinigameController;
class IMinigamesSystem;
class IMinigamesTicketsService;
class MinigamePersistentData;

/// What the save keeps of an event with a minigame.
class MinigameEventPersistentModel : public WeekdayEventPersistentModel {
public:
    static void Describe(Type<MinigameEventPersistentModel>& type);

    Ref<MinigamePersistentData> minigame;
};

/// A weekday event that is played as a minigame, which lives as long as the event does.
class MinigameEventController : public WeekdayEventController {
public:
    static constexpr const char* POINTS_X2_PREMIUM = "minigame_points_x2";

    static void Describe(Type<MinigameEventController>& type);

    using WeekdayEventController::WeekdayEventController;

    bool HasPointsX2() const;
    /// Empty until the event has started or been loaded.
    Ref<IMinigameController> MinigameController() const;
    void AddProgress(double points, const std::optional<ManagerEventPointsData>& details = {}) override;
    double PointsInPlay() const override;

protected:
    Ref<WeekdayEventPersistentModel> GeneratePersistentDataInternal() const override;
    void LoadPersistentDataInternal(const Ref<WeekdayEventPersistentModel>& record, bool isSameEvent) override;
    void StartEventInternal() override;
    void FinishEventInternal() override;

private:
    double Multiplied(double points) const { return HasPointsX2() ? points + points : points; }
    void CreateMinigame(const Ref<MinigamePersistentData>& record);

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IMinigamesTicketsService> _ticketsService;
    Ref<IMinigameController> _minigameController;
};

} // namespace game
