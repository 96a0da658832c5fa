#pragma once

#include "game/Game.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"

namespace game {

class GalvoraUISystem;

/// What the game does when a season sale opens, runs and ends.
class IGameSeasonSaleEventListener : public virtual Object {
public:
    virtual void OnSeasonSaleShow(const Ref<SeasonSaleModel>& sale) = 0;
    virtual void OnSeasonSaleHide(const Ref<SeasonSaleModel>& sale) = 0;
    virtual void OnSeasonSaleRefresh(const Ref<SeasonSaleModel>& sale) = 0;
};

/// Has the menus follow the season sales.
class GalvoraSeasonSaleEventListener : public IGameSeasonSaleEventListener {
public:
    static void Describe(Type<GalvoraSeasonSaleEventListener>& type);

    void OnSeasonSaleShow(const Ref<SeasonSaleModel>& sale) override;
    void OnSeasonSaleHide(const Ref<SeasonSaleModel>& sale) override;
    void OnSeasonSaleRefresh(const Ref<SeasonSaleModel>& sale) override;

    /// While one is, the server's sale steps back.
    bool IsAnySaleActive() const { return !_activeSaleId.empty(); }

private:
    Inject<GalvoraUISystem> _uiSystem;
    std::string _activeSaleId;
};

} // namespace game
