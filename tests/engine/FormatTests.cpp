/*
 * Checks both directions between values and text: patterns that print numbers, templates that
 * place arguments, and the parser that reads numbers back. A culture supplies the separators and
 * the currency's form; the pattern table runs with the invariant one.
 */
#include "engine/core/locale/Format.h"

using namespace engine;

TEST(Format, FollowsNumberPatterns) {
    // Halves go away from zero, so 2.5 prints as 3, and rounding follows the decimal digits: 1.005
    // gives 1.01 although the nearest double lies slightly below it. A negative that rounds to
    // zero loses its sign, as -0.001 does.
    const struct {
        FormatArgument number;
        const char* pattern;
        const char* text;
    } cases[] = {
        {1234567.891, "N2", "1,234,567.89"},
        {99.999, "N0", "100"},
        {999.999999f, "N2", "1,000.00"},
        {2.5, "N0", "3"},
        {1.005, "F2", "1.01"},
        {-0.001, "N2", "0.00"},
        {-1234, "N0", "-1,234"},
        {0.6, "N0", "1"},
        {0.06, "F1", "0.1"},
        {7, "D3", "007"},
        {10, "X2", "0A"},
        {5, "00", "05"},
        {0, "#0", "0"},
        {1.5, "0.##", "1.5"},
        {2.0, "0.##", "2"},
        {0.125f, "0%", "13%"},
        {1250, "#,0", "1,250"},
        {1234.5, "#,0.00", "1,234.50"},
        {3, "x0.#", "x3"},
        {-3, "+0;-0", "-3"},
        {1234.5, "E2", "1.23E+003"},
        {0.1f, "", "0.1"},
        {1e15, "", "1E+15"},
        {0.00001, "", "1E-05"},
        {1200.0, "", "1200"},
        {INFINITY, "N2", "Infinity"},
        {0.256, "P1", "25.6 %"},
    };
    for (const auto& [number, pattern, text] : cases) {
        EXPECT_EQ(FormatNumber(number, pattern, Culture::Invariant()), text) << pattern;
    }
}

TEST(Format, FillsPlacesAndRefusesBrokenOnes) {
    EXPECT_EQ(Format("{1} {{{0:N1}}} {2}|{1,-4}|{1,4}", 1234.56, "ab", true), "ab {1,234.6} True|ab  |  ab");
    EXPECT_EQ(Format(Culture::Named("de"), "{0:N2}", 1234567.5), "1.234.567,50");
    // One argument is passed, so "{1}" points past the end. The last case asks for a huge width,
    // which must be refused and not padded.
    for (const char* broken : {"{1}", "{0", "}", "{}", "{x}", "{0,99999999}"}) {
        EXPECT_THROW(Format(broken, 1), FormatError) << broken;
    }
}

TEST(Format, ParsesNumbersByCulture) {
    EXPECT_EQ(TryParseNumber<double>(" +1,234.5e1 "), 12345.0);
    EXPECT_EQ(TryParseNumber<float>("1.234,5", Culture::Named("de")), 1234.5f);
    // An int takes neither a fraction nor group separators here, and 2147483648 is one more than
    // it can hold.
    for (const char* bad : {"", " ", "1.5", "1,000", "2147483648", "+-1", "12a"}) {
        EXPECT_FALSE(TryParseNumber<int>(bad)) << bad;
    }
}

TEST(Culture, IsFoundByLanguageAndByCurrency) {
    EXPECT_EQ(Culture::OfLanguageNamed("Spanish")->name, "es-ES");
    EXPECT_FALSE(Culture::OfLanguageNamed("ChineseSimplified"));
    EXPECT_EQ(Format(*Culture::OfCurrency("usd"), "{0:C} {0:C0}", 1234.5f), "$1,234.50 $1,235");
    EXPECT_EQ(Format(*Culture::OfCurrency("EUR"), "{0:C}", 4.99f), "4,99\u00A0€");
    EXPECT_FALSE(Culture::OfCurrency(""));
    EXPECT_FALSE(Culture::OfCurrency("USX"));
}
