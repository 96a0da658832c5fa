#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The names of the types that a variable can have.
struct GameVariableType {
    static constexpr const char* TYPE_LONG = "long";
    static constexpr const char* TYPE_STRING = "string";
    static constexpr const char* TYPE_DATETIME = "datetime";
    static constexpr const char* TYPE_FLOAT = "float";
    static constexpr const char* TYPE_IMAGE = "image";
};

/// A named value from the server, by which the game is tuned without a new release.
class GameVariableModel : public virtual Object {
public:
    static void Describe(engine::Type<GameVariableModel>& type);

    // Each answers the default when the variable is of another type or cannot be read.
    int64_t GetAsLong(int64_t defaultValue = 0) const;
    std::string GetAsString(const std::string& defaultValue = {}) const;
    DateTime GetAsDateTime(DateTime defaultValue = {}) const;
    double GetAsDouble(double defaultValue = 0) const;
    Ref<Sprite> GetAsSprite(const Ref<Sprite>& defaultValue = {}) const;

    void SetFinalImage(const Ref<Sprite>& image);

    std::string Name;
    std::string Type;
    std::string Value; ///< For an image, its path on the server.

private:
    bool IsOfType(const char* typeName, const char* readAs) const;

    template <class T>
    T ParsedOr(const std::optional<T>& parsed, T defaultValue) const;

    Ref<Sprite> _finalImage;
};

} // namespace game
