/*
 * Replaces the content of the game's table files with empty objects and provides one small file of
 * sample rows instead. It has to run before the tables are read, since it changes only what later
 * reads find.
 */
#pragma once

#include "engine/core/Content.h"

namespace support {

/// Hides the game's tables behind a few rows, so that tests of the server do not change with the game's balance.
inline void UseSampleTables() {
    // Emptying comes first, so that the sample file provided below keeps its rows even if it is
    // among the files listed here.
    for (const std::string& file : engine::Content::Files("tables", ".json")) {
        engine::Content::Provide(file, "{}");
    }
    // Some rows are there for the refusals. "BROKEN" names an item that the items lack, "OVER" has
    // an end date long past, and "OFF" has no active flag. "WARPS" and "BOX" are their complete
    // counterparts.
    engine::Content::Provide("tables/sample.json", R"({
        "config": {"config": {"required_version": 0.1}},
        "resources": {"money": {"id": "money", "initial": 7}, "gems": {"id": "gems", "premium": true, "initial": 50}},
        "items": {"WARP": {"id": "WARP"}},
        "inGames": {
            "WARPS": {"resource": "gems", "amount": 20, "item": "WARP", "item_amount": 2, "gacha": "-"},
            "BROKEN": {"resource": "gems", "amount": 5, "item": "NO_SUCH_ITEM"}
        },
        "spins": {
            "BOX": {"active": true, "end_date": 4000000000, "resource": "gems", "amount": 30, "gacha": "BOX"},
            "OVER": {"active": true, "end_date": 1000, "gacha": "BOX"},
            "OFF": {"end_date": 4000000000, "gacha": "BOX"}
        },
        "premiumResearches": {"SPEED": {"tier": 1, "max_level": 3, "prices": [[1, 2, 4]]}},
        "conversors": {"TOKENS": {"sink_resource_id": "gems", "earn_resource_id": "PREMIUM_RESEARCH_TIER_1",
                                  "earn_amount_intervals": [1, 11], "sink_resource_per_amount_intervals": [5, 20]}},
        "rouletteRewards": {"PURSE": {"type": "Gems", "internal_id": "gems", "amount": 2.5}},
        "server": {
            "rules": {"investor": {"min_gems": 3, "max_gems": 3, "claims_per_day": 1}},
            "gifts": {"welcome": {"WARP": 1}},
            "abTests": {"colours": {"red": {"colour": "red"}}},
            "gachaCategories": {"TOKENS": [{"type": "RESEARCH", "json": "SPEED"}]},
            "gachas": {"BOX": [{"id": "A", "weight": 1, "force_total": 0,
                                "prizes": [{"category": "TOKENS", "qty": 1, "force_qty": "4"}]}]}
        }})");
}

} // namespace support
