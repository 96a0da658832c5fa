#pragma once

#include "game/features/offers/sales/ui/SaleButtons.h"

namespace game {

class GalvoraUISystem;
class MarketMenu;

/// Which menu shows each season's sale.
class SeasonSaleMenuSettings : public virtual Object {
public:
    static void Describe(Type<SeasonSaleMenuSettings>& type);

    Map<eSeasonSale, std::string> menus;
};

/// Remembers the season sale that runs, and opens the menu of its kind.
class SeasonSaleMenuController : public virtual Object {
public:
    static void Describe(Type<SeasonSaleMenuController>& type);

    static eSeasonSale GetValueFromString(const std::string& visualId);
    static bool DoesMenuExist(const SeasonSaleModel& sale);

    /// A sale without a menu changes nothing.
    void SetModel(const Ref<SeasonSaleModel>& sale);
    bool HasSaleToShow() const;
    void ShowCurrentSaleMenu();

    /// Empty unless it is visible.
    Ref<MarketMenu> FindVisibleMenu(const std::string& visualId) const;
    void RefreshMenuTimer();

private:
    static std::string MenuNameOf(const std::string& visualId);

    Inject<GalvoraUISystem> _uiSystem;
    Ref<SeasonSaleModel> _currentSaleModel;
};

/// The season sale that was last shown or hidden, for the shop.
class ISeasonSaleUIService : public virtual Object {
public:
    virtual Ref<SeasonSaleModel> SaleModel() const = 0;
    virtual void SetSale(const Ref<SeasonSaleModel>& sale) = 0;
    virtual bool IsSaleActive() const = 0;
};

} // namespace game
