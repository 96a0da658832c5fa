#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class CallFactory;
class IGameStaticModel;
class ServerTimeController;
class UserController;

/// Converts between the kinds of prizes and their ids in the game's data.
struct GachaUtils {
    static std::string ToStaticId(GachaType type) { return ToLower(EnumName(type)); }

    /// Ignores case; `NONE` for an id that names no kind.
    static GachaType ToGachaType(const std::string& typeId);
};

/// Launches spins. The server charges the price and draws the prizes.
class GachaSpinSystem : public virtual Object {
public:
    using OnSpinSuccess = Action<const GachaPrizes&>;
    using OnSpinError = Action<int>;

    static void Describe(Type<GachaSpinSystem>& type);

    /// A spin that is unknown, not running or too dear is refused at once, with its error code.
    void LaunchSpin(const std::string& spinId, const OnSpinSuccess& onSuccess = {}, const OnSpinError& onError = {});
    void CallSpinErrorCallback(int errorCode, const OnSpinError& onError) const { onError(errorCode); }

private:
    std::optional<int> FindRefusal(const std::string& spinId) const;

    Inject<IGameStaticModel> _staticModel;
    Inject<UserController> _userController;
    Inject<ServerTimeController> _serverTime;
    Inject<CallFactory> _callFactory;
};

/// Binds the spins.
struct DIGachaInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
