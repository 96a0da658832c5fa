#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IActiveMinigameWidgetUIModel;
class IComingSoonMinigameWidgetUIModel;
class IMinigameRankingListWidgetUIModel;
class IMinigamesUIService;
class IWeekdayEventsComingService;
class IWeekdayEventsSystem;
class MinigameEventController;

/// The minigames that run, and the one that comes next.
class IArcadeCenterMenuUIModel : public virtual Object {
public:
    virtual List<Ref<IActiveMinigameWidgetUIModel>> ActiveMinigames() const = 0;
    /// Without a schedule ahead, it shows the arcade itself.
    virtual Ref<IComingSoonMinigameWidgetUIModel> ComingSoonModel() const = 0;
    /// In seconds.
    virtual int NextMinigameTimeLeft() const = 0;
    /// The template of the first event that is not over, if there is one.
    virtual std::string InfoMinigameId() const = 0;
    virtual bool HasRanking() const = 0;
    virtual Ref<IMinigameRankingListWidgetUIModel> RankingList() const = 0;
};

class ArcadeCenterMenuUIModel : public IArcadeCenterMenuUIModel {
public:
    static void Describe(Type<ArcadeCenterMenuUIModel>& type);

    List<Ref<IActiveMinigameWidgetUIModel>> ActiveMinigames() const override;
    Ref<IComingSoonMinigameWidgetUIModel> ComingSoonModel() const override;
    int NextMinigameTimeLeft() const override;
    std::string InfoMinigameId() const override;
    bool HasRanking() const override { return false; }
    Ref<IMinigameRankingListWidgetUIModel> RankingList() const override;

private:
    List<Ref<MinigameEventController>> OpenEvents() const;

    Inject<Container> _container;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IWeekdayEventsComingService> _comingService;
};

/// Serves the arcade.
class IArcadeCenterMenuUIService : public virtual Object {
public:
    virtual Ref<IArcadeCenterMenuUIModel> GetMenuUIModel() const = 0;
    /// Closes all menus, and opens the minigame's.
    virtual void PlayMinigame(const std::string& minigameId) = 0;
};

class ArcadeCenterMenuUIService : public IArcadeCenterMenuUIService {
public:
    static void Describe(Type<ArcadeCenterMenuUIService>& type);

    Ref<IArcadeCenterMenuUIModel> GetMenuUIModel() const override;
    void PlayMinigame(const std::string& minigameId) override;

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IMinigamesUIService> _minigamesUIService;
};

} // namespace game
