/*
 * Sells the listed products through a dialog and keeps the receipts of paid ones in the
 * preferences. `Purchase` looks up the price and prepares the receipt, but stores it only when the
 * dialog reports a payment. The receipt then stays until `Finish` removes it, so a game that
 * stopped before delivering finds it again through `UnfinishedReceipts`.
 */
#include "platform/kits/StoreKit.h"

#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "platform/device/Crypto.h"
#include "platform/device/Preferences.h"
#include "platform/kits/KitLog.h"
#include "platform/kits/KitScreens.h"

namespace platform {

using namespace engine;

namespace {

constexpr const char* ReceiptsKey = "store_receipts";
constexpr size_t OrderBytes = 8;

/// They are kept one to a line.
List<Receipt> KeptReceipts() {
    List<Receipt> receipts;
    for (const std::string& line : SplitWords(Preferences::GetString(ReceiptsKey), "\n")) {
        // A line that does not parse is skipped, and is gone for good after the next `Keep`.
        if (const std::optional<Receipt> receipt = Receipt::Parse(line)) {
            receipts.Add(*receipt);
        }
    }
    return receipts;
}

// Overwrites the whole list, so callers read it first and hand back everything that is to stay. A
// receipt's text must contain no line break, which would split it in two.
void Keep(const List<Receipt>& receipts) {
    Preferences::SetString(ReceiptsKey, Join(receipts.Select(std::mem_fn(&Receipt::ToString)), "\n"));
    Preferences::Save();
}

} // namespace

std::optional<Receipt> Receipt::Parse(const std::string& text) {
    try {
        const Json json = Json::Parse(text);
        Receipt receipt{json["order"].AsText(), json["sku"].AsText(), json["account"].AsText(), {}};
        for (const auto& [name, value] : json["payload"].Members()) {
            receipt.payload.Set(name, value.AsText());
        }
        return receipt;
    } catch (const JsonError&) {
        // Only a `JsonError` counts as an unreadable text; other exceptions pass on to the caller.
        return std::nullopt;
    }
}

std::string Receipt::AccountOf(const std::string& playerId) {
    return crypto::ToHex(crypto::Sha256(playerId));
}

std::string Receipt::ToString() const {
    Json json =
        Json::MakeObject({{"order", order}, {"sku", sku}, {"account", account}, {"payload", Json::MakeObject()}});
    for (const auto& [name, value] : payload) {
        json.GetOrAdd("payload").Set(name, value);
    }
    return json.ToString();
}

StoreKit& StoreKit::Default() {
    return PerRun<StoreKit>();
}

/// Like every store, it asks a cent less than the round amount.
std::optional<StorePrice> StoreKit::FindPrice(const std::string& sku) const {
    const int dollars = _dollarsBySku.GetOr(sku);
    if (dollars < 1) {
        return std::nullopt;
    }
    // A tier of 5 gives "$4.99" and 4.99, a tier of 1 gives "$0.99".
    return StorePrice{fmt::format("${}.99", dollars - 1), static_cast<float>(dollars - 0.01), "USD"};
}

void StoreKit::Purchase(const std::string& sku, const std::string& playerId,
                        const Map<std::string, std::string>& payload, const Action<Payment>& onAnswer) {
    KitLog::Write("store.Purchase", {sku});
    const std::optional<StorePrice> price = FindPrice(sku);
    if (isFailing || !price) {
        // The empty braces make a `Payment` with its default status, `Failed`, for an unlisted
        // product as well.
        RunInKit(isStuck, [onAnswer] { onAnswer({}); });
        return;
    }

    const Receipt receipt{crypto::ToHex(crypto::SecretBytes(OrderBytes)), sku, Receipt::AccountOf(playerId), payload};
    const auto onChoice = [receipt, onAnswer](bool isPaid) {
        if (!isPaid) {
            onAnswer({.status = Payment::Status::Cancelled});
            return;
        }
        // Saved before the game hears of the payment; the other way round, a crash during delivery
        // would lose the proof of it.
        List<Receipt> receipts = KeptReceipts();
        receipts.Add(receipt);
        Keep(receipts);
        onAnswer({Payment::Status::Paid, receipt});
    };
    // The figure is copied, since `price` is gone by the time a later frame opens the dialog.
    RunInKit(isStuck, [onChoice, figure = price->price] {
        KitDialog::Show("StoreDialog", Unowned(onChoice)).SetFigure(figure);
    });
}

List<Receipt> StoreKit::UnfinishedReceipts(const std::string& playerId) const {
    const std::string account = Receipt::AccountOf(playerId);
    return KeptReceipts().Where([&](const Receipt& receipt) { return receipt.account == account; });
}

void StoreKit::Finish(const std::string& order) {
    KitLog::Write("store.Finish");
    // An order that is not kept matches nothing, so finishing it twice removes no other receipt.
    Keep(KeptReceipts().Where([&](const Receipt& receipt) { return receipt.order != order; }));
}

} // namespace platform
