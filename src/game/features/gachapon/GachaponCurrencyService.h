/*
 * Gives the machine a narrow view of the ticket currency: read the balance, or add to it.
 */
#pragma once

#include "game/Game.h"

namespace game {

class ICurrenciesSystem;

/// The player's gachapon tickets.
class IGachaponCurrencyService : public virtual Object {
public:
    // GachaponUseCases checks and spends tickets under this same id, directly in the currencies
    // system, so both sides must keep using it.
    static constexpr const char* TicketsId = "gachapon_tickets";

    virtual int GachaponTickets() const = 0;
    /// For those that come with time.
    virtual void AddGachaponTickets(int amount) = 0;
};

class GachaponCurrencyService : public IGachaponCurrencyService {
public:
    static void Describe(Type<GachaponCurrencyService>& type);

    int GachaponTickets() const override;
    void AddGachaponTickets(int amount) override;

private:
    Inject<ICurrenciesSystem> _currenciesSystem;
};

} // namespace game
