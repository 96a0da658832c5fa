/*
 * Turns a sale record, its window and its last purchase into an open or closed state.
 */
#include "game/features/offers/season_sales/SeasonSaleModel.h"

#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"

namespace game {

DESCRIBE(SeasonSalePersistentModel) {
    FIELDS(id, lastPurchaseTimestamp);
}

SeasonSaleModel::SeasonSaleModel(const SeasonSaleStaticModel& record)
    : id(record.id),
      visual_id(record.visual_id),
      inApps(record.in_apps),
      repeatable(record.repeatable),
      discount(record.discount),
      excludeParameters(record.exclude_parameters) {}

void SeasonSaleModel::SetSaleState(int now) {
    // 0 means never bought. With a window from 200, a purchase at 100 blocks a one-time sale but
    // not a repeatable one; at 250 it blocks both.
    const bool canBeBought = lastPurchasedTimestamp == 0 || (repeatable && lastPurchasedTimestamp <= startTimestamp);
    isActive = canBeBought && startTimestamp < now && now < finishTimestamp;
    remainingTime = isActive ? finishTimestamp - now : 0;
}

} // namespace game
