#pragma once

#include "game/park/currencies/eResource.h"

namespace game {

/// Converts between the kinds of resources and their static ids, and writes their icons into rich text.
struct ResourceUtils {
    static constexpr const char* SPRITE_ASSET_FORMAT = "<sprite=\"{0}\" index=0>";
    static constexpr const char* SPRITE_ASSET_AMOUNT_FORMAT = "<sprite=\"{0}\" index=0> {1}";

    /// Ignores case. An id that names no kind gives `MONEY`: where that would be wrong, ask `IsResource` first.
    static eResource ToResource(const std::string& id);
    static bool IsResource(const std::string& id);

    /// The kind's name in lower case.
    static std::string ToStaticId(eResource resource);

    /// The gachapon's tickets are not among them.
    static bool IsMinigameTicket(eResource resource);

    static std::string ToSpriteAsset(eResource resource);

    /// The icon and then the amount in short form; the colour covers the prefix too.
    static std::string ToSpriteAssetAmount(eResource resource, double amount, const std::string& amountPrefix = {},
                                           std::optional<Color> amountColor = {});
};

} // namespace game
