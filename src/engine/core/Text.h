#pragma once

#include "engine/core/List.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// Small operations on UTF-8 texts that do not depend on the culture. Case is that of ASCII letters.
namespace engine {

std::string ToLower(std::string_view text);
std::string ToUpper(std::string_view text);
bool EqualsIgnoreCase(std::string_view a, std::string_view b);
bool Contains(std::string_view text, std::string_view piece);
std::string Trim(std::string_view text);
std::string Replace(std::string_view text, std::string_view from, std::string_view to);

/// Keeps empty pieces, so an empty text gives one.
List<std::string> Split(std::string_view text, char separator);

/// Splits at any of the separators, trims the pieces and drops the empty ones.
List<std::string> SplitWords(std::string_view text, std::string_view separators = " \t\r\n");
std::string Join(const List<std::string>& pieces, std::string_view separator);

/// The number that the whole text spells, blanks around it aside.
std::optional<int> ParseInt(std::string_view text);
std::optional<int64_t> ParseInt64(std::string_view text);
std::optional<float> ParseFloat(std::string_view text);
std::optional<double> ParseDouble(std::string_view text);
std::optional<bool> ParseBool(std::string_view text);

/// The shortest text that reads back as the same number: "5", "0.1", "1E+21", "Infinity".
std::string ToText(float value);
std::string ToText(double value);

} // namespace engine
