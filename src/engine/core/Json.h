#pragma once

#include "engine/core/Error.h"
#include "engine/core/List.h"
#include "engine/core/Math.h"

#include <cstdint>
#include <string>
#include <string_view>

namespace engine {

class JsonError : public Error {
public:
    using Error::Error;
};

/// The text is not JSON.
class JsonReaderError : public JsonError {
public:
    using JsonError::JsonError;
};

/// The JSON does not fit the value that it is read into, or the value cannot be written.
class JsonMappingError : public JsonError {
public:
    using JsonError::JsonError;
};

struct JsonMember;

/// Any JSON value. Objects keep their members' order. Asking a value for what it is not throws a `JsonMappingError`.
class Json {
public:
    enum class Kind : uint8_t { Null, Bool, Integer, Real, Text, Array, Object };

    Json();
    Json(std::nullptr_t);
    Json(bool value);
    Json(int value);
    Json(int64_t value);
    Json(float value);
    Json(double value);
    Json(const char* value);
    Json(std::string value);
    Json(const void*) = delete;
    static Json MakeArray(List<Json> items = {});
    static Json MakeObject(std::initializer_list<JsonMember> members);
    static Json MakeObject();

    Json(const Json&);
    Json(Json&&) noexcept;
    Json& operator=(const Json&);
    Json& operator=(Json&&) noexcept;
    ~Json();

    /// Reads a text, in which comments and infinities are allowed. `source` names it in the error.
    static Json Parse(std::string_view text, std::string_view source = "JSON");

    /// The compact text. A real always has a decimal point or an exponent.
    std::string ToString() const;

    Kind GetKind() const { return _kind; }
    const char* KindName() const;
    bool IsNull() const { return _kind == Kind::Null; }
    bool IsNumber() const { return _kind == Kind::Integer || _kind == Kind::Real; }
    bool IsText() const { return _kind == Kind::Text; }
    bool IsArray() const { return _kind == Kind::Array; }
    bool IsObject() const { return _kind == Kind::Object; }

    /// The plain values convert among each other where that makes sense: "5" is 5, and 1 is true.
    bool AsBool() const;
    int AsInt() const;
    int64_t AsInt64() const;
    float AsFloat() const;
    double AsDouble() const;
    std::string AsText() const;

    /// Null counts as an empty array or object, and becomes one when it is added to.
    const List<Json>& Items() const;
    List<Json>& Items();
    Json& Add(Json item);

    const List<JsonMember>& Members() const;
    const Json* Find(std::string_view key) const;
    Json* Find(std::string_view key);
    bool Has(std::string_view key) const { return Find(key); }

    /// A member, or null when there is none.
    const Json& operator[](std::string_view key) const;
    Json& Set(std::string_view key, Json value);
    Json& GetOrAdd(std::string_view key);
    bool Remove(std::string_view key);

    /// The line of the text that it was read from, or 0.
    int Line() const { return _line; }

    bool operator==(const Json& other) const;

private:
    friend class JsonBuilder;

    void Require(Kind kind) const;
    [[noreturn]] void ThrowNot(const char* wanted) const;

    Kind _kind = Kind::Null;
    int _line = 0;
    int64_t _integer = 0;
    double _real = 0;
    std::string _text;
    List<Json> _items;
    List<JsonMember> _members;
};

struct JsonMember {
    std::string key;
    Json value;

    bool operator==(const JsonMember&) const = default;
};

// A value type gets a JSON form of its own by a pair of functions like these in its namespace.
// Besides their objects, these read what content files write: "1 2 3", [1, 2, 3], one number for all, "#FFF8EC".
Json WriteJson(const Vec2& value);
Json WriteJson(const Vec3& value);
Json WriteJson(const Vec4& value);
Json WriteJson(const Quat& value);
Json WriteJson(const Color& value);
Json WriteJson(const Rect& value);
void ReadJson(const Json& json, Vec2& value);
void ReadJson(const Json& json, Vec3& value);
void ReadJson(const Json& json, Vec4& value);
void ReadJson(const Json& json, Quat& value);
void ReadJson(const Json& json, Color& value);
void ReadJson(const Json& json, Rect& value);

} // namespace engine
