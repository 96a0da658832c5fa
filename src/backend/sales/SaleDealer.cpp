/*
 * Finds the current sale from the time alone: the seconds since 1970 are cut into turns of equal
 * length, and the number of the turn picks from the tier's list. The only thing remembered is when
 * the player last bought each sale.
 */
#include "backend/sales/SaleDealer.h"

namespace backend {
namespace {

constexpr int HourSeconds = 3600;

/// When the player last bought each sale.
Json& Purchases(Request& request) {
    return request.GetPlayer().Notes("sales");
}

Json CurrentSales(Request& request) {
    const Json& tier = request.tables["saleTiers"][SaleDealer::Tier];
    const List<Json>& turns = tier["sales"].Items();
    const int turnSeconds = IntOf(tier["rotation_hours"]) * HourSeconds;
    // Also keeps the divisions below from dividing by zero.
    if (turns.IsEmpty() || turnSeconds < 1) {
        return Json::MakeObject();
    }

    // With 24 hours a turn lasts 86400 s, so at 200000 this is turn 2, from 172800 to 259200. Of
    // two entries it picks the first, as 2 % 2 is 0.
    const int turn = request.now / turnSeconds;
    const int start = turn * turnSeconds;
    const std::string id = turns[turn % turns.Count()].AsText();
    const Json& sale = request.tables["sales"][id];
    // A purchase at 180000 hides the sale until that turn ends. In a later turn the start lies
    // after the purchase, and the sale is offered again.
    if (sale.IsNull() || IntOf(Purchases(request)[id]) >= start) {
        return Json::MakeObject();
    }
    return Json::MakeObject({{id, Json::MakeObject({{"id", id},
                                                    {"in_app", TextOf(sale["in_app"])},
                                                    {"start_time", start},
                                                    {"end_time", start + turnSeconds},
                                                    {"sale_description", TextOf(sale["sale_description"])},
                                                    {"visible", true}})}});
}

} // namespace

void SaleDealer::Deal(Request& request) {
    const Json sales = CurrentSales(request);
    request.GetPlayer().EditWhole("sales") = sales;
    request.reply.Set("noSales", sales.Members().IsEmpty());
}

void SaleDealer::EndBought(Request& request, const std::string& saleId) {
    // Must come before Deal, which reads this time to leave the sale out.
    Purchases(request).Set(saleId, request.now);
    Deal(request);
}

} // namespace backend
