#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace engine {

/// How one language in one region writes numbers and money. A culture is a value: copy it and change it freely.
struct Culture {
    /// "en-US"; empty for the invariant culture.
    std::string name;
    std::string groupSeparator = ",";
    std::string decimalSeparator = ".";

    /// For texts that programs read: the same on every device.
    static const Culture& Invariant();
    /// For texts that the player reads. English (US) until the app sets the device's, so that tests see one culture.
    static const Culture& Current();
    static void SetCurrent(Culture culture);

    /// By "de-AT", or by "de" for the language in its usual region. An unknown language writes as English does.
    static Culture Named(std::string_view name);
    /// The culture of the language with exactly this English name ("German"), in its usual region.
    static std::optional<Culture> OfLanguageNamed(std::string_view englishName);
    /// A fixed culture that pays in this ISO 4217 currency ("EUR", in either case).
    static std::optional<Culture> OfCurrency(std::string_view currencyCode);

    /// "de" for "de-AT".
    std::string LanguageCode() const;
    /// "German" for "de-AT".
    std::string EnglishLanguageName() const;

    /// An amount of the region's currency, by default with that currency's usual decimals. The pattern "C" does this.
    std::string FormatMoney(double amount, std::optional<int> decimals = std::nullopt) const;
};

/// Upper and lower case for all of Unicode, the same in every culture.
std::string ToUpperInvariant(std::string_view text);
std::string ToLowerInvariant(std::string_view text);

} // namespace engine
