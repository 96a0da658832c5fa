/*
 * Reads JSON text into a tree of values, writes the tree back, and converts between it and plain
 * or vector types. Parse lets the reader feed its tokens to JsonBuilder, which keeps the
 * containers still open on a stack and files each finished value into the one around it. ToString
 * walks the tree through Write, which calls itself for nested values. The As methods and the
 * ReadJson functions convert what they find and throw a JsonMappingError when it does not fit.
 * Null stands in for an empty array or object throughout.
 */
#include "engine/core/Json.h"

#include "engine/core/Text.h"

// The reader's stack starts as a null pointer and adds to it, which the sanitizer would stop at.
#pragma clang attribute push(__attribute__((no_sanitize("pointer-overflow"))), apply_to = function)
#include <rapidjson/error/en.h>
#include <rapidjson/memorystream.h>
#include <rapidjson/reader.h>
#pragma clang attribute pop

#include <cmath>

namespace engine {

/// Turns the reader's tokens into a value, and refuses nesting that would later overflow the stack.
class JsonBuilder : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, JsonBuilder> {
public:
    // Writing, copying and destroying a value recurse once per level. The check comes after the
    // push, so 128 open containers pass and the 129th stops the reader.
    static constexpr size_t DeepestNesting = 128;

    // The stream is held by reference and must be the very one that the reader consumes, because
    // its position gives each value its line.
    JsonBuilder(std::string_view text, const rapidjson::MemoryStream& stream) : _text(text), _stream(stream) {}

    bool Null() { return Put(Json()); }
    bool Bool(bool value) { return Put(value); }
    bool String(const char* text, rapidjson::SizeType length, bool) { return Put(std::string(text, length)); }
    bool StartArray() { return Open(Json::MakeArray()); }
    bool StartObject() { return Open(Json::MakeObject()); }
    bool EndArray(rapidjson::SizeType) { return Close(); }
    bool EndObject(rapidjson::SizeType) { return Close(); }

    bool Key(const char* text, rapidjson::SizeType length, bool) {
        // The null is a placeholder that Put replaces once the member's value is complete. A
        // repeated key adds another member.
        _open.back()._members.Add({std::string(text, length), Json()});
        return true;
    }

    /// Numbers are converted here, so that a real reads back to the very bits that it was written from.
    bool RawNumber(const char* digits, rapidjson::SizeType length, bool) {
        const std::string_view text(digits, length);
        // Integers are tried first, so 5 stays an integer and 1.5 becomes a real. Text that is
        // neither returns false, which makes the reader stop with an error.
        if (const std::optional<int64_t> integer = ParseInt64(text)) {
            return Put(*integer);
        }
        const std::optional<double> real = ParseDouble(text);
        return real && Put(*real);
    }

    int LineAt(size_t offset) {
        for (; _counted < std::min(offset, _text.size()); ++_counted) {
            _line += _text[_counted] == '\n';
        }
        return _line;
    }

    bool IsTooDeep() const { return _open.size() > DeepestNesting; }
    Json TakeResult() { return std::move(_result); }

private:
    bool Open(Json container) {
        // A container takes its line here, at the opening bracket, and Put later leaves it alone
        // as it is no longer 0.
        container._line = LineAt(_stream.Tell());
        _open.push_back(std::move(container));
        // On refusal the container stays on the stack, so that IsTooDeep still holds when Parse
        // picks the error message.
        return !IsTooDeep();
    }

    bool Close() {
        Json finished = std::move(_open.back());
        // The container must leave the stack before Put, which would otherwise file it into itself
        // instead of its parent.
        _open.pop_back();
        return Put(std::move(finished));
    }

    bool Put(Json value) {
        if (value._line == 0) {
            value._line = LineAt(_stream.Tell());
        }
        // With nothing open, the value is the whole document.
        if (_open.empty()) {
            _result = std::move(value);
        } else if (_open.back().IsArray()) {
            _open.back()._items.Add(std::move(value));
        } else {
            // The last member is the one that Key has just added for this value. Anything nested
            // in the value went to its own entry on the stack.
            _open.back()._members.Last().value = std::move(value);
        }
        return true;
    }

    std::string_view _text;
    const rapidjson::MemoryStream& _stream;
    // The containers not yet closed, outermost first.
    std::vector<Json> _open;
    Json _result;
    size_t _counted = 0;
    int _line = 1;
};

namespace {

void WriteEscaped(char letter, std::string& out) {
    constexpr std::string_view Escaped = "\"\\\b\f\n\r\t";
    constexpr std::string_view Escapes = "\"\\bfnrt";
    // The two strings match by position: a line feed is at index 4 in the first, and index 4 in
    // the second is the n of its escape.
    if (const size_t escape = Escaped.find(letter); escape != std::string_view::npos) {
        out += {'\\', Escapes[escape]};
    } else {
        out += fmt::format("\\u{:04x}", static_cast<int>(letter));
    }
}

void WriteQuoted(std::string_view text, std::string& out) {
    const auto mustBeEscaped = [](char letter) {
        // The cast keeps the bytes of non-ASCII characters, which are negative where char is
        // signed, from counting as control characters. They are written unchanged.
        return letter == '"' || letter == '\\' || static_cast<unsigned char>(letter) < ' ';
    };
    out += '"';
    for (auto rest = text.begin(); rest != text.end();) {
        const auto escaped = std::find_if(rest, text.end(), mustBeEscaped);
        // Everything up to the next special character is copied in one go, and just that character
        // is escaped.
        out.append(rest, escaped);
        rest = escaped;
        if (rest != text.end()) {
            WriteEscaped(*rest++, out);
        }
    }
    out += '"';
}

/// A whole real keeps its point, so that it is read back as a real.
void WriteReal(const Json& real, std::string& out) {
    const std::string text = real.AsText();
    // The text 3 becomes 3.0, while 1e+20 contains a letter and stays as it is. Without the point,
    // ParseInt64 would claim the number on the way back.
    const bool looksWhole = text.find_first_not_of("-0123456789") == std::string::npos;
    out += looksWhole ? text + ".0" : text;
}

void Write(const Json& json, std::string& out);

void WriteArray(const Json& array, std::string& out) {
    const char* separator = "";
    out += '[';
    for (const Json& item : array.Items()) {
        // The exchange gives an empty text for the first item and a comma from then on.
        out += std::exchange(separator, ",");
        Write(item, out);
    }
    out += ']';
}

void WriteObject(const Json& object, std::string& out) {
    const char* separator = "";
    out += '{';
    for (const auto& [key, value] : object.Members()) {
        out += std::exchange(separator, ",");
        WriteQuoted(key, out);
        out += ':';
        Write(value, out);
    }
    out += '}';
}

void Write(const Json& json, std::string& out) {
    switch (json.GetKind()) {
    case Json::Kind::Null:
        out += "null";
        break;
    case Json::Kind::Bool:
        out += json.AsBool() ? "true" : "false";
        break;
    case Json::Kind::Integer:
        out += json.AsText();
        break;
    case Json::Kind::Real:
        WriteReal(json, out);
        break;
    case Json::Kind::Text:
        WriteQuoted(json.AsText(), out);
        break;
    case Json::Kind::Array:
        WriteArray(json, out);
        break;
    case Json::Kind::Object:
        WriteObject(json, out);
        break;
    }
}

Json WriteFloats(std::span<const char* const> keys, std::initializer_list<float> values) {
    Json json = Json::MakeObject();
    for (size_t index = 0; index < values.size(); ++index) {
        // There may be more keys than values, as when Vec2 uses the first two axes, but not fewer.
        // Each float goes through the float constructor and so keeps its short form.
        json.Set(keys[index], values.begin()[index]);
    }
    return json;
}

/// Reads from an object by key, or from an array or a text in order; a single number goes to all.
void ReadFloats(const Json& json, std::span<const char* const> keys, std::initializer_list<float*> values) {
    if (json.IsObject()) {
        for (size_t index = 0; index < values.size(); ++index) {
            // An absent key leaves its value as the caller had it, so a partial object changes
            // just the parts that it names.
            if (const Json* member = json.Find(keys[index])) {
                *values.begin()[index] = member->AsFloat();
            }
        }
        return;
    }
    // A plain number also takes the text route: 5 becomes the single word "5" and then goes to all
    // the values.
    const List<Json> numbers =
        json.IsArray() ? json.Items() : SplitWords(json.AsText()).Select([](const auto& word) { return Json(word); });
    // For a Vec3, "2" gives 2, 2, 2 and "1 2 3" fills it in order, while "1 2" is refused. A
    // colour given as an array needs four numbers or one.
    if (numbers.size() != 1 && numbers.size() != values.size()) {
        throw JsonMappingError("Expected {} numbers, got {}", values.size(), json.ToString());
    }
    for (size_t index = 0; index < values.size(); ++index) {
        *values.begin()[index] = numbers[numbers.size() == 1 ? 0 : index].AsFloat();
    }
}

// The order matters as well as the names, since arrays and texts are read by position.
constexpr const char* Axes[] = {"x", "y", "z", "w"};
constexpr const char* Channels[] = {"r", "g", "b", "a"};
constexpr const char* RectKeys[] = {"x", "y", "width", "height"};

} // namespace

Json::Json() = default;
Json::Json(std::nullptr_t) {}
Json::Json(bool value) : _kind(Kind::Bool), _integer(value) {}
Json::Json(int value) : _kind(Kind::Integer), _integer(value) {}
Json::Json(int64_t value) : _kind(Kind::Integer), _integer(value) {}
Json::Json(double value) : _kind(Kind::Real), _real(value) {}
Json::Json(const char* value) : Json(std::string(value)) {}
Json::Json(std::string value) : _kind(Kind::Text), _text(std::move(value)) {}

// By way of its own shortest text, so that 0.1f is written as 0.1.
Json::Json(float value) : Json(ParseDouble(ToText(value)).value_or(value)) {}

Json::Json(const Json&) = default;
Json::Json(Json&&) noexcept = default;
Json& Json::operator=(Json&&) noexcept = default;
Json::~Json() = default;

Json& Json::operator=(const Json& other) {
    return *this = Json(other); // `other` may be a part of this value.
}

Json Json::MakeArray(List<Json> items) {
    Json json;
    json._kind = Kind::Array;
    json._items = std::move(items);
    return json;
}

Json Json::MakeObject() {
    Json json;
    json._kind = Kind::Object;
    return json;
}

Json Json::MakeObject(std::initializer_list<JsonMember> members) {
    Json json = MakeObject();
    json._members = members;
    return json;
}

Json Json::Parse(std::string_view text, std::string_view source) {
    // The last flag hands numbers over as raw text, which brings them to RawNumber instead of the
    // reader's own conversion.
    constexpr unsigned Flags =
        rapidjson::kParseCommentsFlag | rapidjson::kParseNanAndInfFlag | rapidjson::kParseNumbersAsStringsFlag;
    rapidjson::MemoryStream stream(text.data(), text.size());
    JsonBuilder builder(text, stream);
    const rapidjson::ParseResult result = rapidjson::Reader().Parse<Flags>(stream, builder);
    if (result.IsError()) {
        // A handler that returns false gives the reader a mere termination code, so excessive
        // depth is asked for first to get a message that says why.
        throw JsonReaderError("{}:{}: {} (at byte {})", source, builder.LineAt(result.Offset()),
                              builder.IsTooDeep() ? "Nested too deeply." : rapidjson::GetParseError_En(result.Code()),
                              result.Offset());
    }
    return builder.TakeResult();
}

std::string Json::ToString() const {
    std::string text;
    Write(*this, text);
    return text;
}

const char* Json::KindName() const {
    // The order must follow the Kind enumeration, whose value is the index.
    constexpr const char* Names[] = {"Null", "Boolean", "Integer", "Float", "String", "Array", "Object"};
    return Names[static_cast<int>(_kind)];
}

bool Json::AsBool() const {
    if (_kind == Kind::Bool || IsNumber()) {
        // The field that the kind does not use stays 0, so testing both serves all three kinds: a
        // real 0.5 is true by its second half.
        return _integer != 0 || _real != 0;
    }
    const std::optional<bool> parsed = ParseBool(_text);
    if (!parsed) {
        ThrowNot("true or false");
    }
    return *parsed;
}

int Json::AsInt() const {
    const int64_t value = AsInt64();
    // A value that changes in the cast does not fit: 3000000000 is refused instead of wrapping
    // round to a negative number.
    if (value != static_cast<int>(value)) {
        ThrowNot("a 32-bit integer");
    }
    return static_cast<int>(value);
}

int64_t Json::AsInt64() const {
    if (_kind == Kind::Integer || _kind == Kind::Bool) {
        return _integer;
    }
    // Converting a real outside the 64-bit range would be undefined, so the bound is checked
    // first. NaN fails the comparison too. A real within it is rounded, so 2.6 gives 3.
    if (_kind == Kind::Real && std::abs(_real) < 0x1p63) {
        return ToInt64(Round(_real));
    }
    const std::optional<int64_t> parsed = ParseInt64(_text);
    if (!parsed) {
        ThrowNot("an integer");
    }
    return *parsed;
}

float Json::AsFloat() const {
    return static_cast<float>(AsDouble());
}

double Json::AsDouble() const {
    if (IsNumber()) {
        return _kind == Kind::Real ? _real : static_cast<double>(_integer);
    }
    const std::optional<double> parsed = ParseDouble(_text);
    if (!parsed) {
        ThrowNot("a number");
    }
    return *parsed;
}

std::string Json::AsText() const {
    switch (_kind) {
    case Kind::Null:
    case Kind::Text:
        return _text;
    case Kind::Bool:
        // These are capitalized, unlike JSON's own words, which is why Write spells out booleans
        // itself.
        return _integer ? "True" : "False";
    case Kind::Integer:
        return std::to_string(_integer);
    case Kind::Real:
        return ToText(_real);
    default:
        ThrowNot("a text");
    }
}

const List<Json>& Json::Items() const {
    Require(Kind::Array);
    return _items;
}

List<Json>& Json::Items() {
    Require(Kind::Array);
    // Require lets through an array or null, so this changes nothing but a null, which becomes an
    // array even if no item is added afterwards.
    _kind = Kind::Array;
    return _items;
}

Json& Json::Add(Json item) {
    return Items().Add(std::move(item));
}

const List<JsonMember>& Json::Members() const {
    Require(Kind::Object);
    return _members;
}

Json* Json::Find(std::string_view key) {
    // The kind is not checked: other kinds have no members and give a null pointer. The Quat
    // reader relies on this when it asks an array or a text for "w".
    const int index = _members.FindIndex([&](const JsonMember& member) { return member.key == key; });
    return index >= 0 ? &_members[index].value : nullptr;
}

const Json* Json::Find(std::string_view key) const {
    // Casting const away is sound because the other overload changes nothing itself.
    return const_cast<Json*>(this)->Find(key);
}

const Json& Json::operator[](std::string_view key) const {
    // One shared null serves all misses, so lookups can be chained: json["a"]["b"] is null when
    // "a" is absent.
    static const Json absent;
    const Json* member = Find(key);
    return member ? *member : absent;
}

Json& Json::Set(std::string_view key, Json value) {
    // An existing member is overwritten in its place, so the order of the members is kept.
    return GetOrAdd(key) = std::move(value);
}

Json& Json::GetOrAdd(std::string_view key) {
    Require(Kind::Object);
    _kind = Kind::Object;
    Json* member = Find(key);
    return member ? *member : _members.Add({std::string(key), Json()}).value;
}

bool Json::Remove(std::string_view key) {
    // Removes repeated members with this key too, and returns false if there was none.
    return _members.RemoveAll([&](const JsonMember& member) { return member.key == key; }) > 0;
}

bool Json::operator==(const Json& other) const {
    // An integer and a real compare as doubles, so 1 equals 1.0. Two integers take the path below
    // and compare exactly.
    if (IsNumber() && other.IsNumber() && _kind != other._kind) {
        return AsDouble() == other.AsDouble();
    }
    // The line is left out, so equal values from different places in a text are equal.
    return _kind == other._kind && _integer == other._integer && _real == other._real && _text == other._text &&
           _items == other._items && _members == other._members;
}

void Json::Require(Kind kind) const {
    // Null passes, which lets callers treat it as an empty container.
    if (_kind != kind && !IsNull()) {
        ThrowNot(kind == Kind::Array ? "an array" : "an object");
    }
}

/// Faults are logged and kept, so the message shows no more than the start of a long text.
void Json::ThrowNot(const char* wanted) const {
    constexpr size_t MostShownBytes = 200;
    // Arrays and objects are shown by kind name alone, which avoids writing out a whole tree for
    // one message.
    std::string shown = IsArray() || IsObject() ? KindName() : ToString();
    if (shown.size() > MostShownBytes) {
        size_t end = MostShownBytes;
        // UTF-8 continuation bytes begin with the bits 10. If a two-byte character fills bytes 199
        // and 200, the cut moves back to 199 and drops it whole. Index 200 exists, as the text is
        // longer than that.
        while ((shown[end] & 0xC0) == 0x80) { // Within a character.
            --end;
        }
        shown = shown.substr(0, end) + "...";
    }
    throw JsonMappingError("Expected {}, got {}", wanted, shown);
}

Json WriteJson(const Vec2& value) {
    return WriteFloats(Axes, {value.x, value.y});
}

Json WriteJson(const Vec3& value) {
    return WriteFloats(Axes, {value.x, value.y, value.z});
}

Json WriteJson(const Vec4& value) {
    return WriteFloats(Axes, {value.x, value.y, value.z, value.w});
}

Json WriteJson(const Quat& value) {
    return WriteFloats(Axes, {value.x, value.y, value.z, value.w});
}

Json WriteJson(const Color& value) {
    return WriteFloats(Channels, {value.r, value.g, value.b, value.a});
}

Json WriteJson(const Rect& value) {
    return WriteFloats(RectKeys, {value.x, value.y, value.width, value.height});
}

void ReadJson(const Json& json, Vec2& value) {
    ReadFloats(json, Axes, {&value.x, &value.y});
}

void ReadJson(const Json& json, Vec3& value) {
    ReadFloats(json, Axes, {&value.x, &value.y, &value.z});
}

void ReadJson(const Json& json, Vec4& value) {
    ReadFloats(json, Axes, {&value.x, &value.y, &value.z, &value.w});
}

void ReadJson(const Json& json, Quat& value) {
    // With a "w" it is a quaternion; otherwise the numbers are angles about the axes. A text or an
    // array of four numbers is therefore refused, as the angles are read as a Vec3.
    if (json.Has("w")) {
        ReadFloats(json, Axes, {&value.x, &value.y, &value.z, &value.w});
        return;
    }
    // Starts at zero, so that {"y": 90} turns about one axis and leaves the others at 0.
    Vec3 degrees{};
    ReadJson(json, degrees);
    value = FromEuler(degrees);
}

void ReadJson(const Json& json, Color& value) {
    // A text goes to the colour parser as a whole and is not split into numbers as it is for the
    // vectors.
    if (!json.IsText()) {
        ReadFloats(json, Channels, {&value.r, &value.g, &value.b, &value.a});
        return;
    }
    const std::optional<Color> color = Color::Parse(json.AsText());
    if (!color) {
        throw JsonMappingError("Expected a colour such as #FFF8EC, got {}", json.ToString());
    }
    value = *color;
}

void ReadJson(const Json& json, Rect& value) {
    // An array or a text gives x, y, width and height in that order, so "0 0 100 50" is 100 wide
    // and 50 high.
    ReadFloats(json, RectKeys, {&value.x, &value.y, &value.width, &value.height});
}

} // namespace engine
