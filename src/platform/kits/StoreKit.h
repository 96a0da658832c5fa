#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Map.h"

namespace platform {

/// What the store asks for a product.
struct StorePrice {
    std::string price; ///< As the buyer reads it.
    float priceValue = 0;
    std::string currencyCode;
};

/// The store's proof that a product was paid for.
struct Receipt {
    /// Nothing for a text that is no receipt.
    static std::optional<Receipt> Parse(const std::string& text);
    /// How a receipt names its buyer without giving the id away.
    static std::string AccountOf(const std::string& playerId);

    std::string ToString() const;

    std::string order; ///< No two payments share one.
    std::string sku;
    std::string account;
    engine::Map<std::string, std::string> payload; ///< What the game has asked to have kept with it.
};

/// How a payment ended.
struct Payment {
    enum class Status { Paid, Cancelled, Failed };

    Status status = Status::Failed;
    Receipt receipt;
};

/// The app store's kit. The desktop form takes no money: it asks in a dialog, and writes a receipt.
class StoreKit {
public:
    static StoreKit& Default();

    /// The desktop store has no catalogue of its own: it sells what the game lists, at a tier in whole dollars.
    void ListProduct(const std::string& sku, int dollars) { _dollarsBySku.Set(sku, dollars); }
    std::optional<StorePrice> FindPrice(const std::string& sku) const;

    /// Answers in a later frame.
    void Purchase(const std::string& sku, const std::string& playerId,
                  const engine::Map<std::string, std::string>& payload, const engine::Action<Payment>& onAnswer);

    /// A receipt is kept, across runs, from the payment until the game has delivered what it bought.
    engine::List<Receipt> UnfinishedReceipts(const std::string& playerId) const;
    void Finish(const std::string& order);

    bool isFailing = false;
    bool isStuck = false; ///< It neither asks the player nor answers, until this ends.

private:
    engine::Map<std::string, int> _dollarsBySku;
};

} // namespace platform
