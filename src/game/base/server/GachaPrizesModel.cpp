/*
 * Describes and builds one prize, whose kind is stored as text and read as an enum on request.
 */
#include "game/base/server/GachaPrizesModel.h"

#include "game/base/kernel/format/StringExtensions.h"

namespace game {

DESCRIBE(GachaPrizesModel) {
    FIELDS(type, json, value, convertibleResourceId, convertibleResourceAmount, extraTokens, highlight, items_created,
           characters_created);
}

GachaPrizesModel::GachaPrizesModel(std::string type, std::string json, double value, bool highlight,
                                   Array<std::string> itemsCreated, Array<std::string> charactersCreated)
    : type(std::move(type)),
      json(std::move(json)),
      value(value),
      highlight(highlight),
      items_created(std::move(itemsCreated)),
      characters_created(std::move(charactersCreated)) {}

GachaType GachaPrizesModel::Type() const {
    // Worked out anew at each call, so it follows changes to the public `type`. "ITEM" and "ITEMS"
    // give equal values.
    return ToEnum(type, GachaType::NONE);
}

} // namespace game
