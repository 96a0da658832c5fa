#pragma once

#include "game/Game.h"

namespace game {

class IGameStaticModel;

/// The nicks that the server refuses.
class INickMenuUIModel : public virtual Object {
public:
    /// Each is a pattern between slashes, followed by a flag: "/admin/i".
    virtual Array<std::string> InvalidNicks() const = 0;

    /// An entry that is too short to hold a pattern, or whose pattern cannot be read, refuses nothing.
    bool IsValidNick(const std::string& nick, std::string& invalidPattern) const;
};

/// Those that came with the login.
class NickMenuUIModel : public INickMenuUIModel {
public:
    static void Describe(Type<NickMenuUIModel>& type);

    Array<std::string> InvalidNicks() const override;

private:
    Inject<IGameStaticModel> _staticModel;
};

} // namespace game
