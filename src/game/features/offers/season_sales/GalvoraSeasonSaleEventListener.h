#pragma once

#include "game/features/offers/season_sales/SeasonSaleSystem.h"

namespace game {

class GalvoraUISystem;

/// Has the menus follow the season sales.
class GalvoraSeasonSaleEventListener : public ISeasonSaleEventListener {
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
