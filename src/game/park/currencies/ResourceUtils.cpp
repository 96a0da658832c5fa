/*
 * Parses static ids into resource kinds, and builds ids and rich-text tags from the kinds, all by
 * way of the enum's names. Renaming an enum value therefore changes its id and its sprite.
 */
#include "game/park/currencies/ResourceUtils.h"

#include "engine/core/locale/Format.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

eResource ResourceUtils::ToResource(const std::string& id) {
    return ParseEnum<eResource>(ToUpper(Trim(id))).value_or(eResource::MONEY);
}

bool ResourceUtils::IsResource(const std::string& id) {
    // Trims and upper-cases just as ToResource does, so an id accepted here is one that it parses
    // without its fallback.
    return ParseEnum<eResource>(ToUpper(Trim(id))).has_value();
}

std::string ResourceUtils::ToStaticId(eResource resource) {
    return ToLower(EnumName(resource));
}

bool ResourceUtils::IsMinigameTicket(eResource resource) {
    // Goes by the name, so a new kind with TICKETS in it counts without a change here.
    return resource != eResource::GACHAPON_TICKETS && Contains(EnumName(resource), "TICKETS");
}

std::string ResourceUtils::ToSpriteAsset(eResource resource) {
    return Format(SPRITE_ASSET_FORMAT, ToStaticId(resource));
}

std::string ResourceUtils::ToSpriteAssetAmount(eResource resource, double amount, const std::string& amountPrefix,
                                               std::optional<Color> amountColor) {
    std::string text = amountPrefix + NumberUtils::ToReadableValue(amount);
    if (amountColor) {
        // Only the text is wrapped; the icon is put in front of the colour tag below.
        text = Format("<color=#{0}>{1}</color>", amountColor->ToHex(), text);
    }
    return Format(SPRITE_ASSET_AMOUNT_FORMAT, ToStaticId(resource), text);
}

} // namespace game
