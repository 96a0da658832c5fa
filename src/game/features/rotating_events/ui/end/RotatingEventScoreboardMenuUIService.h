#pragma once

#include "game/features/rotating_events/ui/ranking/PrizeInfoPopupWidget.h"

namespace game {

class GalvoraUISystem;
class IPrizeUIModel;
class IRotatingEventScoreboardMenuUIModel;
class RotatingEventsUIService;

/// The ways out of the scoreboard. Each ends the event for the player.
class IRotatingEventScoreboardMenuUIService : public IPrizeInfoSource {
public:
    virtual Ref<IRotatingEventScoreboardMenuUIModel> GetMenuUIModel() const = 0;

    /// With a choice to make, the claim is left to the menu of that choice.
    virtual void ClaimRankingRewards(const std::string& eventId, bool needsToSelect) = 0;
    virtual void ContinueWithoutRewards() = 0;
};

/// Hands on to the end of the event.
class RotatingEventScoreboardMenuUIService : public IRotatingEventScoreboardMenuUIService {
public:
    static void Describe(Type<RotatingEventScoreboardMenuUIService>& type);

    Ref<IRotatingEventScoreboardMenuUIModel> GetMenuUIModel() const override;
    Ref<IPrizeInfoPopupWidgetUIModel> GetPrizeInfoModel(const Ref<IPrizeUIModel>& prize) const override;
    void ClaimRankingRewards(const std::string& eventId, bool needsToSelect) override;
    void ContinueWithoutRewards() override;

private:
    Inject<Container> _diContainer;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

} // namespace game
