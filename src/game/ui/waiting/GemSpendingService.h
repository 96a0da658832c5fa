#pragma once

#include "game/Game.h"

namespace game {

class ICurrenciesSystem;
class IPremiumCurrencyController;
class PopupsSystem;
class SpendPremiumResourceAdapter;
class WaitingService;

/// Takes the player through a purchase for gems. With too few it offers more; otherwise it waits for the server behind
/// the waiting popup, and shows a refusal. While one purchase is under way, another is ignored and calls nothing back.
class GemSpendingService : public virtual Object {
public:
    /// Has the server charge the gems, and answers whether it did.
    using Payment = Action<const Action<bool>&>;

    static void Describe(Type<GemSpendingService>& type);

    /// Spends from the wallet. `context` says for analytics what is bought.
    void Spend(int price, const List<std::string>& context, const Action<>& onPaid, const Action<>& onNotPaid = {});

    /// The same, booked under the feature that `source` names.
    void SpendFor(const std::string& source, int price, const List<std::string>& context, const Action<>& onPaid,
                  const Action<>& onNotPaid = {});

    /// The same for what is charged in a way of its own, such as an article, a spin or a conversion.
    void Pay(int price, const Payment& payment, const Action<>& onPaid, const Action<>& onNotPaid = {});

private:
    IPremiumCurrencyController& Wallet() const;

    Inject<ICurrenciesSystem> _currencies;
    Inject<PopupsSystem> _popups;
    Inject<SpendPremiumResourceAdapter> _spendAdapter;
    Inject<WaitingService> _waitingService;
    bool _isPaying = false;
};

} // namespace game
