/*
 * Turns the text of a server variable into a typed value. Each getter first compares the declared
 * type through `IsOfType`, and those that parse then pass through `ParsedOr`, so a wrong type and
 * unreadable text both log a warning and give the caller's default. Images differ: the value is
 * only a path, and the sprite has to be handed over through `SetFinalImage` beforehand.
 */
#include "game/base/data/variables/GameVariableModel.h"

#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(GameVariableModel) {
    FIELD_AS(Name, "name");
    FIELD_AS(Type, "type");
    FIELD_AS(Value, "value");
}

template <class T>
T GameVariableModel::ParsedOr(const std::optional<T>& parsed, T defaultValue) const {
    if (!parsed) {
        Debug::LogWarning("Unable to parse server value for " + Name + ", returning provided default value.");
    }
    return parsed.value_or(defaultValue);
}

int64_t GameVariableModel::GetAsLong(int64_t defaultValue) const {
    if (!IsOfType(GameVariableType::TYPE_LONG, "int")) {
        return defaultValue;
    }
    // For a "long" variable, "12" gives 12 and "abc" gives the default.
    return ParsedOr(TryParseNumber<int64_t>(Value), defaultValue);
}

std::string GameVariableModel::GetAsString(const std::string& defaultValue) const {
    // Nothing is parsed, so an empty value is returned as it is and not replaced by the default.
    return IsOfType(GameVariableType::TYPE_STRING, "string") ? Value : defaultValue;
}

DateTime GameVariableModel::GetAsDateTime(DateTime defaultValue) const {
    if (!IsOfType(GameVariableType::TYPE_DATETIME, "DateTime")) {
        return defaultValue;
    }
    return ParsedOr(DateTime::ParseExact(Value, "yyyy-MM-dd HH:mm"), defaultValue);
}

double GameVariableModel::GetAsDouble(double defaultValue) const {
    if (!IsOfType(GameVariableType::TYPE_FLOAT, "double")) {
        return defaultValue;
    }
    return ParsedOr(TryParseNumber<double>(Value), defaultValue);
}

Ref<Sprite> GameVariableModel::GetAsSprite(const Ref<Sprite>& defaultValue) const {
    if (!IsOfType(GameVariableType::TYPE_IMAGE, "sprite")) {
        return defaultValue;
    }
    // Also the case when the picture is read before its download has finished.
    if (!_finalImage) {
        Debug::LogWarning("Unable to download image for " + Name + ", returning provided default value.");
        return defaultValue;
    }
    return _finalImage;
}

void GameVariableModel::SetFinalImage(const Ref<Sprite>& image) {
    _finalImage = image;
}

// `readAs` only words the warning. The decision rests on `typeName`, and case matters.
bool GameVariableModel::IsOfType(const char* typeName, const char* readAs) const {
    if (Type != typeName) {
        Debug::LogWarningFormat("Trying to read {} as an {} variable, it's of type {}. Returning default value", Name,
                                readAs, Type);
    }
    return Type == typeName;
}

} // namespace game
