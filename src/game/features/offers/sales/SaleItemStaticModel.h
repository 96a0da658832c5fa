/*
 * Models an item of a sale whose kind is stored as text and turned into an enum on demand. Type()
 * does the parsing, and the predicates build on it, so they follow the text in `type` without a
 * cached copy.
 */
#pragma once

#include "game/Game.h"

namespace game {

enum class SaleItemType {
    none,
    noads,
    manager,
    qualityseal,
    gems,
    booster,
    timewarp,
    bus_booster,
    premium_generator,
    noads_temporal,
    generator_manager,
    discovery_points,
    gachapon_tickets,
    money,
    generator_manager_gacha,
    generator_manager_bundle
};
// Repeats the enumerators above; the two lists have to be kept in step.
ENUM_NAMES(SaleItemType, none, noads, manager, qualityseal, gems, booster, timewarp, bus_booster, premium_generator,
           noads_temporal, generator_manager, discovery_points, gachapon_tickets, money, generator_manager_gacha,
           generator_manager_bundle);

/// One thing that a sale can hold.
class SaleItemStaticModel : public virtual Object {
public:
    // Needs the qualified name, because the method Type() hides the template inside this class.
    static void Describe(engine::Type<SaleItemStaticModel>& type);

    // Text that names no enumerator gives `none`, so both predicates are then false.
    SaleItemType Type() const { return ParseEnum<SaleItemType>(type).value_or(SaleItemType::none); }
    bool IsResource() const;
    bool IsBooster() const { return Type() == SaleItemType::booster; }

    std::string id;
    std::string type;
    std::string icon;
    std::string icon_mini;
    std::string prefab;
    std::string prefab_shop;
    std::string prefab_sequential;
    bool is_small = false;
    std::string park;
};

} // namespace game
