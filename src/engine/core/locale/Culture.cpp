/*
 * Answers through ICU how a language and region writes numbers, money and its own name. Names,
 * language names and currency codes are first resolved to a language with a region, from which
 * Named builds a culture and copies ICU's separators into it. LocaleOf later turns the name back
 * into an ICU locale for each question, so FormatMoney follows the name and ignores changes to the
 * two separator fields.
 */
#include "engine/core/locale/Culture.h"

#include <unicode/dcfmtsym.h>
#include <unicode/locid.h>
#include <unicode/numfmt.h>
#include <unicode/ucurr.h>

#include <map>
#include <memory>
#include <stdexcept>

namespace engine {
namespace {

constexpr std::string_view DefaultCultureName = "en-US";
constexpr char16_t NoBreakSpace = u'\u00A0';
constexpr char16_t NarrowNoBreakSpace = u'\u202F';

std::string ToUtf8(const icu::UnicodeString& text) {
    std::string utf8;
    return text.toUTF8String(utf8);
}

/// Few fonts have the narrow space that French sets between digit groups.
std::string ToShownText(icu::UnicodeString text) {
    return ToUtf8(text.findAndReplace(icu::UnicodeString(NarrowNoBreakSpace), icu::UnicodeString(NoBreakSpace)));
}

// ICU fills in what is missing, so "de" becomes de-Latn-DE, while a region already given stays.
// The script is then dropped: "zh-Hant" ends as zh-TW.
icu::Locale WithUsualRegion(icu::Locale locale) {
    UErrorCode status = U_ZERO_ERROR;
    locale.addLikelySubtags(status);
    return {locale.getLanguage(), locale.getCountry()};
}

/// Every culture writes the digits 0 to 9, whatever its script.
icu::Locale LocaleOf(const Culture& culture) {
    UErrorCode status = U_ZERO_ERROR;
    icu::Locale locale(culture.name.empty() ? "en" : culture.name.c_str());
    locale.setKeywordValue("numbers", "latn", status);
    return locale;
}

std::string CurrencyOf(const icu::Locale& locale) {
    UErrorCode status = U_ZERO_ERROR;
    // Room for a three-letter code and its closing null.
    char16_t code[4] = {};
    ucurr_forLocale(locale.getName(), code, std::size(code), &status);
    return U_SUCCESS(status) ? ToUtf8(code) : "";
}

/// A currency's code begins with its home region, and that region's main language stands for it.
icu::Locale HomeOfCurrency(const std::string& code) {
    // The first two letters of "EUR" give "EU", which is no country, so such shared codes are
    // mapped to one region instead.
    static const std::map<std::string, const char*> shared = {{"EUR", "DE"}, {"XAF", "CM"}, {"XCD", "AG"},
                                                              {"XOF", "SN"}, {"XPF", "PF"}, {"ANG", "CW"}};
    const auto found = shared.find(code);
    const std::string region = found == shared.end() ? code.substr(0, 2) : found->second;
    return WithUsualRegion(icu::Locale("und", region.c_str()));
}

Culture& CurrentCulture() {
    // Current() hands out a reference to this one object, so a culture held by reference changes
    // with the next SetCurrent. Copy it to keep it. The default separators already suit English
    // (US).
    static Culture current{std::string(DefaultCultureName)};
    return current;
}

} // namespace

const Culture& Culture::Invariant() {
    static const Culture invariant;
    return invariant;
}

const Culture& Culture::Current() {
    return CurrentCulture();
}

void Culture::SetCurrent(Culture culture) {
    CurrentCulture() = std::move(culture);
}

Culture Culture::Named(std::string_view name) {
    const icu::Locale locale = WithUsualRegion(icu::Locale(std::string(name).c_str()));
    // No region means that ICU could not place the language.
    if (*locale.getCountry() == '\0') {
        return {std::string(DefaultCultureName)};
    }
    Culture culture{std::string(locale.getLanguage()) + "-" + locale.getCountry()};
    UErrorCode status = U_ZERO_ERROR;
    const icu::DecimalFormatSymbols symbols(LocaleOf(culture), status);
    // On failure the culture keeps the default "," and ".".
    if (U_SUCCESS(status)) {
        culture.groupSeparator = ToShownText(symbols.getSymbol(icu::DecimalFormatSymbols::kGroupingSeparatorSymbol));
        culture.decimalSeparator = ToShownText(symbols.getSymbol(icu::DecimalFormatSymbols::kDecimalSeparatorSymbol));
    }
    return culture;
}

std::optional<Culture> Culture::OfLanguageNamed(std::string_view englishName) {
    for (const char* const* code = icu::Locale::getISOLanguages(); *code; ++code) {
        // The language name depends on the culture's name alone, so a bare culture is enough to
        // compare with.
        if (Culture{*code}.EnglishLanguageName() == englishName) {
            return Named(*code);
        }
    }
    return std::nullopt;
}

std::optional<Culture> Culture::OfCurrency(std::string_view currencyCode) {
    const std::string code = ToUpperInvariant(currencyCode);
    const icu::Locale home = HomeOfCurrency(code);
    // Confirms the guess by asking which currency the region pays in. "JPY" leads to JP and back
    // to JPY, but "DEM" leads to DE, which pays in EUR, and so gives nothing.
    if (code.empty() || CurrencyOf(home) != code) {
        return std::nullopt;
    }
    return Named(home.getName());
}

std::string Culture::LanguageCode() const {
    return LocaleOf(*this).getLanguage();
}

std::string Culture::EnglishLanguageName() const {
    icu::UnicodeString englishName;
    return ToUtf8(LocaleOf(*this).getDisplayLanguage(icu::Locale::getUS(), englishName));
}

std::string Culture::FormatMoney(double amount, std::optional<int> decimals) const {
    UErrorCode status = U_ZERO_ERROR;
    const std::unique_ptr<icu::NumberFormat> format(icu::NumberFormat::createCurrencyInstance(LocaleOf(*this), status));
    if (U_FAILURE(status)) {
        throw std::runtime_error("The culture \"" + name + "\" has no way to write money");
    }
    // ICU rounds halves to the even digit by default. With two decimals 0.125 would become 0.12,
    // where this gives 0.13.
    format->setRoundingMode(icu::NumberFormat::kRoundHalfUp);
    if (decimals) {
        format->setMinimumFractionDigits(*decimals);
        format->setMaximumFractionDigits(*decimals);
    }
    icu::UnicodeString text;
    return ToShownText(format->format(amount, text));
}

std::string ToUpperInvariant(std::string_view text) {
    // The root locale keeps "i" and "I" a pair; Turkish rules would give a dotted capital.
    return ToUtf8(icu::UnicodeString::fromUTF8(text).toUpper(icu::Locale::getRoot()));
}

std::string ToLowerInvariant(std::string_view text) {
    return ToUtf8(icu::UnicodeString::fromUTF8(text).toLower(icu::Locale::getRoot()));
}

} // namespace engine
