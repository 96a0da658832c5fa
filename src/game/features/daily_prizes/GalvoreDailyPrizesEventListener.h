/*
 * Declares the listener that DailyPrizesSystem calls when a claim ends. It gets its collaborators
 * by injection and keeps no state of its own between calls.
 */
#pragma once

#include "game/features/daily_prizes/DailyPrizesSystem.h"

namespace game {

class DailyPrizesMenuUseCases;
class GachaPrizesModel;
class GemsProgressUseCases;
class LocalGachaPrizeModelService;
class MarketGameDynamicModel;

/// Adds a claimed day's prizes to the park, and reports its gems.
class GalvoreDailyPrizesEventListener : public IDailyPrizesEventListener {
public:
    static void Describe(Type<GalvoreDailyPrizesEventListener>& type);

    void OnDailyPrizeClaimed(const std::string& id, const List<Ref<GachaPrizesModel>>& prizes) override;
    void OnDailyPrizeClaimFailed(const std::string& id) override;

private:
    // Called once for each gems prize, so a claim with two of them makes two reports.
    void ReportGems(const std::string& id, int amount);

    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<DailyPrizesMenuUseCases> _popupUseCases;
    Inject<LocalGachaPrizeModelService> _localGachaPrizeModelService;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;
};

} // namespace game
