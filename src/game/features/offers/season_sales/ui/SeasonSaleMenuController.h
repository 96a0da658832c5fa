#pragma once

#include "engine/scene/Assets.h"
#include "game/Game.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/eSeasonSale.h"

namespace game {

class GalvoraUISystem;
class MarketMenu;

/// The menu that shows one season's sale.
struct SeasonSaleMenuSetup {
    static void Describe(Type<SeasonSaleMenuSetup>& type);

    eSeasonSale assignedSale = eSeasonSale::NONE;
    std::string assignedMenu;
};

/// Of two entries for one season the first counts.
class SeasonSaleMenuSettings : public virtual Object {
public:
    static void Describe(Type<SeasonSaleMenuSettings>& type);

    List<SeasonSaleMenuSetup> setup;
};

/// Remembers the season sale that runs, and opens the menu of its kind.
class SeasonSaleMenuController : public virtual Object {
public:
    static void Describe(Type<SeasonSaleMenuController>& type);

    static eSeasonSale GetValueFromString(const std::string& visualId) { return SeasonOf(visualId); }
    bool DoesMenuExist(const SeasonSaleModel& sale) const;
    /// A sale without a menu changes nothing.
    void SetModel(const Ref<SeasonSaleModel>& sale);
    bool HasSaleToShow() const;
    void ShowCurrentSaleMenu();
    void RefreshMenuTimer();

    bool IsSaleMenuVisible(const std::string& visualId) const;
    /// Closes that season's menu if it is open.
    void HideSaleMenu(const std::string& visualId);

private:
    /// -1 for a season without a menu.
    int GetSeasonSaleMenuIndex(eSeasonSale kind) const;
    bool IsIndexValid(int index) const { return _settings->setup.HasIndex(index); }
    Ref<MarketMenu> FindVisibleMenu(const std::string& visualId) const;

    Inject<GalvoraUISystem> _uiSystem;
    Ref<SeasonSaleMenuSettings> _settings = Assets::Settings<SeasonSaleMenuSettings>();
    int _currentMenuIndex = -1;
    eSeasonSale _currentSale = eSeasonSale::NONE;
    Ref<SeasonSaleModel> _currentSaleModel;
};

} // namespace game
