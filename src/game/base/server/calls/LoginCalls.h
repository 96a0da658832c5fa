#pragma once

// The two ways into the game, and the call that they fall back on for the game's tables.

#include "game/base/server/CallBase.h"

namespace game {

class CallFactory;
class IGameStaticModel;
class IGenericDownloader;
class UserController;
class UserModel;

/// Names the bundle of tables that the game must hold.
struct GameDataBundle {
    static void Describe(Type<GameDataBundle>& type);

    std::string bundleName;
    std::string crc; ///< The MD5 of its plain text.
};

/// What registering and logging in share. They succeed only once the tables are there: from the app or the cache,
/// from a download, or from a `CallGameDataRefresh`.
class CallUserRegisterLoginBase : public CallBase {
public:
    static void Describe(Type<CallUserRegisterLoginBase>& type);

    void Call(CallAction actionOnOk = {}, CallAction actionOnFail = {}) override;

    /// Sets the language, the country and the device's ids.
    void SetOrigin(const std::optional<std::string>& country);
    void SetChats(const List<std::string>& chatIds);

    GameDataBundle gameDataBundle;
    std::string session;
    int time_reference = 0;
    int seconds_set_back = 0; ///< See `DeviceRecords`.
    Array<std::string> invalid_nicks;
    Map<std::string, Array<std::string>> chat_history;

protected:
    explicit CallUserRegisterLoginBase(std::string command);

    bool ShouldSendBiGameEvents() const override { return false; }
    void OnTerminatedOk() override;

    /// The tables are there, and the caller is about to hear of it.
    virtual void FinishedOk() {}

    Inject<IGameStaticModel> _staticModel;
    Inject<UserModel> _player;
    Inject<UserController> _userController;

private:
    void AddName();
    bool TryUseBundleInCache();
    void OnBundleDownloaded(const std::string& text);
    void RefreshGameData(int downloadStatus);
    void OnGameDataUnavailable(int downloadStatus);
    void Finish();

    Inject<IGenericDownloader> _downloader;
    Inject<CallFactory> _callFactory;
};

/// Makes this device a new player.
class CallUserRegister : public CallUserRegisterLoginBase {
public:
    CallUserRegister() : CallUserRegisterLoginBase("User/Register") {}
    void OnInject() override;

    void SetAppsFlyerId(const std::string& id) { AddParameter("appsflyer_id", id); }
    void SetSocialNetworkId(const std::string& id) { AddParameter("socialNetworkId", id); }
    void SetSocialNetwork(const std::string& name) { AddParameter("socialNetwork", name); }

protected:
    void FinishedOk() override;
};

/// Starts a session for the player whose id this device has stored.
class CallUserLogin : public CallUserRegisterLoginBase {
public:
    static void Describe(Type<CallUserLogin>& type);
    CallUserLogin() : CallUserRegisterLoginBase("User/Login") {}
    void OnInject() override;

    void SetIgnoreSessionIncrease(bool ignores) { AddParameter("ignore_session_increase", ignores); }

    bool first_session_of_day = false;
    bool save_has_lost_goods = false; ///< See `Claims`.

protected:
    void FinishedOk() override;
};

/// Fetches the game's tables in a reply, for when their bundle cannot be downloaded.
class CallGameDataRefresh : public CallBase {
public:
    CallGameDataRefresh() : CallBase("GameData/Refresh", Session::WhenMade, FillsGameData) {}

    void SetIdUser(const std::string& idUser) { AddParameter("id_user", idUser); }
};

} // namespace game
