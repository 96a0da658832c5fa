/*
 * Finds a culture by the currency code and formats the price with it; without decimals the price
 * is rounded to whole units.
 */
#include "game/base/kernel/format/CurrencyConversor.h"

#include "engine/core/locale/Format.h"

namespace game {

std::string CurrencyConversor::ToString(std::string_view currencyCode, float originalValue, bool showDecimals) {
    const std::optional<Culture> culture = Culture::OfCurrency(currencyCode);
    if (!culture) {
        return "FAIL";
    }
    return ToUpperInvariant(Format(*culture, showDecimals ? "{0:C}" : "{0:C0}", originalValue));
}

} // namespace game
