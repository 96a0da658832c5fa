/*
 * Checks the parameters of a call for its handler, and keeps the registry that leads from a path
 * to a command. A feature's Commands object fills the registry when it is constructed, and Find
 * looks there for each call. The getters of Request refuse the call through RequireParameter when
 * a value does not fit, so a handler can use what they return without testing it again. Amount and
 * Count add their lower bounds to Integer.
 */
#include "backend/Commands.h"

#include "engine/core/Text.h"

namespace backend {
namespace {

/// A save has some 4,400.
constexpr int MostValues = 50'000;

constexpr int SecondsPerDay = 24 * 60 * 60;

// A static within a function is made at its first use, so features can register from their own
// files' static objects in whatever order those are constructed. The keys only view the paths,
// which must therefore outlive the registry, as literals do.
std::multimap<std::string_view, Command>& Registry() {
    static std::multimap<std::string_view, Command> commands;
    return commands;
}

void RequireParameter(bool isGood, const std::string& name, const char* wanted) {
    Require(isGood, Code::BadParameters, fmt::format("\"{}\" must be {}", name, wanted));
}

// Null is no object, so Object refuses a text that cannot be read with the same message as a value
// of the wrong kind.
Json ParseOrNull(const std::string& text) {
    try {
        return ParseSent(text);
    } catch (const JsonReaderError&) {
        return {};
    }
}

} // namespace

Json ParseSent(const std::string& text) {
    // Each value but the first follows one of these. Those within the texts count too, which are few.
    const auto precedesValue = [](char letter) { return letter == ',' || letter == '[' || letter == '{'; };
    // Counted before the parsing, so that an oversized text costs no memory for its values. [1,2]
    // has two such letters and three values, the array among them.
    if (std::count_if(text.begin(), text.end(), precedesValue) >= MostValues) {
        throw JsonReaderError("There are too many values");
    }
    return Json::Parse(text, "data");
}

std::string Request::Text(const std::string& name, size_t longestBytes) const {
    RequireParameter(parameters[name].IsText(), name, "a text");
    std::string text = parameters[name].AsText();
    RequireParameter(text.size() <= longestBytes, name, "shorter");
    return text;
}

int Request::Integer(const std::string& name) const {
    const Json& value = parameters[name];
    // Both kinds go through the same parser, so 5 and "5" give the same number.
    const std::optional<int> number = ParseInt(value.IsText() ? value.AsText() : value.ToString());
    RequireParameter(number.has_value(), name, "a whole number");
    return *number;
}

int Request::Amount(const std::string& name) const {
    const int amount = Integer(name);
    RequireParameter(amount >= 0, name, "at least 0");
    return amount;
}

int Request::Count(const std::string& name) const {
    const int count = Integer(name);
    RequireParameter(count >= 1, name, "at least 1");
    return count;
}

double Request::Number(const std::string& name) const {
    const Json& value = parameters[name];
    // Infinity is refused too, as it would spoil a handler's arithmetic.
    RequireParameter(value.IsNumber() && std::isfinite(value.AsDouble()), name, "a number");
    return value.AsDouble();
}

bool Request::Flag(const std::string& name) const {
    RequireParameter(!Has(name) || parameters[name].GetKind() == Json::Kind::Bool, name, "true or false");
    return FlagOf(parameters[name]);
}

Json Request::Object(const std::string& name) const {
    const Json& value = parameters[name];
    Json object = value.IsText() ? ParseOrNull(value.AsText()) : value;
    RequireParameter(object.IsObject(), name, "a JSON object");
    return object;
}

int Request::Today() const {
    // For now = 200,000 the remainder is 27,200, which gives 172,800, the start of the third day
    // since 1970.
    return now - now % SecondsPerDay;
}

Commands::Commands(std::initializer_list<Command> commands) {
    for (const Command& command : commands) {
        Registry().emplace(command.path, command);
    }
}

const Command* Commands::Find(std::string_view path) {
    // Tested here and not at the registration, which can run before main, where nothing could
    // catch the error.
    if (Registry().count(path) > 1) {
        throw Error("The command {} is registered twice", path);
    }
    const auto found = Registry().find(path);
    return found == Registry().end() ? nullptr : &found->second;
}

List<const Command*> Commands::All() {
    List<const Command*> commands;
    for (const auto& [path, command] : Registry()) {
        // The address stays good, since a multimap does not move its entries when others are
        // added.
        commands.Add(&command);
    }
    return commands;
}

} // namespace backend
