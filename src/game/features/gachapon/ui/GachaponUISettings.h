#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// One of the gachapon's balls.
class GachaponBallUISettings : public virtual Object {
public:
    static void Describe(Type<GachaponBallUISettings>& type);

    Ref<Sprite> ballIcon;
};

/// The icon of a resource that the gachapon gives.
class GachaponResourceUISettings : public virtual Object {
public:
    static void Describe(Type<GachaponResourceUISettings>& type);

    std::string id;
    Ref<Sprite> icon;
};

/// The looks of the gachapon.
class GachaponUISettings : public virtual Object {
public:
    static void Describe(Type<GachaponUISettings>& type);

    /// The first match, or nothing.
    Ref<GachaponResourceUISettings> FindResourceSettings(const std::string& resourceId) const;
    Ref<GachaponBallUISettings> GetRandomBallSettings() const;

    Array<Ref<GachaponBallUISettings>> ballSettings;
    Array<Ref<GachaponResourceUISettings>> resourceSettings;
};

} // namespace game
