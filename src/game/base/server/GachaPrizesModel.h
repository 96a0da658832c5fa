#pragma once

#include "game/Game.h"

namespace game {

enum class GachaType {
    NONE,
    RESOURCES,
    ITEMS,
    CHARACTERS,
    SKINS,
    RESEARCH,
    GENERATOR_MANAGER,
    COLLECTIBLE,
    tokenEntity,
    SEASON_PASS_PREMIUM_PASS,
    SEASON_PASS_ELITE_PASS,
    RESOURCE = RESOURCES,
    ITEM = ITEMS,
};
ENUM_NAMES(GachaType, NONE, RESOURCES, ITEMS, CHARACTERS, SKINS, RESEARCH, GENERATOR_MANAGER, COLLECTIBLE, tokenEntity,
           SEASON_PASS_PREMIUM_PASS, SEASON_PASS_ELITE_PASS, RESOURCE, ITEM);

/// One prize of a server reply.
class GachaPrizesModel : public virtual Object {
public:
    static void Describe(engine::Type<GachaPrizesModel>& type);

    GachaPrizesModel() = default;
    GachaPrizesModel(std::string type, std::string json, double value, bool highlight = false,
                     Array<std::string> itemsCreated = {}, Array<std::string> charactersCreated = {});

    /// `NONE` when `type` names no kind.
    GachaType Type() const;
    void SetType(GachaType kind) { type = EnumName(kind); }

    std::string type;
    std::string json; ///< The id of what was won.
    double value = 0;

    // What the game has paid for the part of the prize that the player had no use for.
    std::string convertibleResourceId;
    double convertibleResourceAmount = 0;
    int extraTokens = 0;

    bool highlight = false;
    Array<std::string> items_created;
    Array<std::string> characters_created;
};

using GachaPrizes = Array<Ref<GachaPrizesModel>>;

} // namespace game
