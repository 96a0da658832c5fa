/*
 * Registers a player or logs one in, and lets the call succeed only when the game's tables are in
 * place. After a good reply, OnTerminatedOk stores the session and the time, then tries three
 * sources in order: the bundle at hand, a download of it, and a CallGameDataRefresh. The path that
 * works ends in Finish, which runs the derived FinishedOk and then the base's completion; if the
 * last source fails, the call ends as a fatal error. The names of unanswered logins stay in the
 * preferences, across runs, until a login succeeds.
 */
#include "game/base/server/calls/LoginCalls.h"

#include "engine/core/locale/Localization.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/Claims.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/DeviceRecords.h"
#include "game/base/server/GenericDownloader.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "platform/device/Crypto.h"
#include "platform/device/Device.h"
#include "platform/device/HttpTransport.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

using platform::Device;
using platform::Preferences;

constexpr int BundleDownloadTries = 3;

/// The names of the latest logins to which no answer has come, also in earlier runs.
constexpr const char* UnansweredLoginsKey = "UnansweredLogins";
constexpr int MostUnansweredLogins = 20;
// Written as hex, a name has 32 characters.
constexpr size_t LoginNameBytes = 16;

/// A bundle that cannot be opened is not a fault of the game: there are other ways to the tables.
template <class Attempt>
bool Succeeds(Attempt attempt) {
    // An exception counts as a failed attempt, so the caller goes on to the next source instead of
    // breaking off the login.
    try {
        return attempt();
    } catch (const std::exception& error) {
        Log::Warning(std::string("The game data bundle cannot be used: ") + error.what());
        return false;
    }
}

} // namespace

DESCRIBE(GameDataBundle) {
    FIELDS(bundleName, crc);
}

DESCRIBE(CallUserRegisterLoginBase) {
    INJECT(_staticModel, _player, _userController, _downloader, _callFactory);
    FIELDS(gameDataBundle, session, time_reference, seconds_set_back, invalid_nicks, chat_history);
}

CallUserRegisterLoginBase::CallUserRegisterLoginBase(std::string command)
    : CallBase(std::move(command), Session::None, FillsPlayerAndDynamicData | FillsGameData | FillsRankingData) {}

void CallUserRegisterLoginBase::Call(CallAction actionOnOk, CallAction actionOnFail) {
    AddName();
    AddParameter("seconds_set_back", DeviceRecords::SecondsSetBack());
    CallBase::Call(std::move(actionOnOk), std::move(actionOnFail));
}

/// A copy of a login can arrive long after its answer, or after a later login. By the names the server knows it, and
/// leaves the session alone that the game has by then.
void CallUserRegisterLoginBase::AddName() {
    // Read before this login's own name is added, so that earlier_logins lists just the ones
    // before it.
    List<std::string> unanswered = SplitWords(Preferences::GetString(UnansweredLoginsKey), ",");
    AddParameter("earlier_logins", ToJson(unanswered));
    unanswered.Add(platform::crypto::ToHex(platform::crypto::SecretBytes(LoginNameBytes)));
    AddParameter("login", unanswered.Last());
    // With 20 names stored, this login's makes 21 and the oldest is dropped. The parameter was
    // built before the cut, so it still carries all 20 earlier names.
    if (unanswered.Count() > MostUnansweredLogins) {
        unanswered.RemoveAt(0);
    }
    // Saved before the request goes out, so that the next login can name this one even if the app
    // ends while waiting.
    Preferences::SetString(UnansweredLoginsKey, Join(unanswered, ","));
}

void CallUserRegisterLoginBase::SetOrigin(const std::optional<std::string>& country) {
    // Keeps the part of the language's enum name that stands before the first underscore.
    AddParameter("lang", Split(EnumName(Localization::CurrentLanguage()), '_').First());
    AddParameter("country", ToJson(country));
    // Without an advertising id, the device's model is sent in its place.
    AddParameter("IDFA", Device::AdvertisingId().value_or(Device::Model()));
    AddParameter("IDFV", Device::UniqueId());
}

void CallUserRegisterLoginBase::SetChats(const List<std::string>& chatIds) {
    AddParameter("chats", ToJson(chatIds).ToString());
}

// The base's OnTerminatedOk is left to Finish, because the tables may still have to be downloaded
// and the caller must not hear of success before they are there.
void CallUserRegisterLoginBase::OnTerminatedOk() {
    Preferences::DeleteKey(UnansweredLoginsKey);
    // Must precede the search for tables, since the fallback CallGameDataRefresh is made with
    // Session::WhenMade.
    _serverSettings->SetSession(session);
    _serverTimeController->SetServerReferenceTime(time_reference);
    DeviceRecords::Follow(seconds_set_back);
    _staticModel->SetInvalidNicks(invalid_nicks);
    if (TryUseBundleInCache()) {
        Finish();
        return;
    }

    const char* suffix = _serverSettings->encryptedBundle() ? CoreServerSettings::ENCRYPTED_BUNDLE_URL_SUFFIX : "";
    _downloader->DownloadText(_serverSettings->S3URL() + gameDataBundle.bundleName + suffix, BundleDownloadTries, 0,
                              {this, &CallUserRegisterLoginBase::OnBundleDownloaded},
                              {this, &CallUserRegisterLoginBase::RefreshGameData});
}

bool CallUserRegisterLoginBase::TryUseBundleInCache() {
    // The static model receives this call itself, so a copy keeps the name and the checksum steady
    // whatever happens to the call's fields.
    const GameDataBundle bundle = gameDataBundle;
    return Succeeds([&] { return _staticModel->UseBundleInCache(*this, bundle.bundleName, bundle.crc); });
}

void CallUserRegisterLoginBase::OnBundleDownloaded(const std::string& text) {
    const GameDataBundle bundle = gameDataBundle;
    const bool isApplied = Succeeds([&] {
        const std::string content = _serverSettings->encryptedBundle() ? _serverSettings->Decrypt(text) : text;
        return _staticModel->SetAndSave(*this, bundle.bundleName, bundle.crc, content);
    });
    if (isApplied) {
        Finish();
    } else {
        // The download itself went well, so Ok is passed on. If the refresh fails too, the log
        // shows that status although it was the content that could not be used.
        RefreshGameData(platform::HttpResponse::Ok);
    }
}

void CallUserRegisterLoginBase::RefreshGameData(int downloadStatus) {
    const Ref<CallGameDataRefresh> refresh = _callFactory->Create<CallGameDataRefresh>();
    refresh->SetIdUser(_player->id_user);
    refresh->Call({this, &CallUserRegisterLoginBase::Finish},
                  {this, [this, downloadStatus] { OnGameDataUnavailable(downloadStatus); }});
}

void CallUserRegisterLoginBase::OnGameDataUnavailable(int downloadStatus) {
    Log::Error(
        fmt::format("FATAL ERROR: Unable to download gameData bundle {}{} error code {} and unable to get from server",
                    _serverSettings->S3URL(), gameDataBundle.bundleName, downloadStatus));
    // The login's own reply succeeded, so the failure is written into the call before
    // OnTerminatedFail runs.
    result = RESULT_FATAL_ERROR;
    errorCode = ErrorCodes::ErrorDownloadingGameData;
    OnTerminatedFail();
}

void CallUserRegisterLoginBase::Finish() {
    // Runs first, so that the player is set up and shown before the base completes the call.
    FinishedOk();
    CallBase::OnTerminatedOk();
}

void CallUserRegister::OnInject() {
    AddParameter("device", Device::Name() + " " + Device::Model());
}

void CallUserRegister::FinishedOk() {
    _staticModel->SetLocalUserId(_player->id_user);
    _player->isfirstSessionOfDay = true;
    _userController->Show(_player);
}

DESCRIBE(CallUserLogin) {
    FIELDS(first_session_of_day, save_has_lost_goods);
}

void CallUserLogin::OnInject() {
    AddParameter("id_user", _staticModel->LocalUserId());
    AddParameter("ads_viewed", VideoAdSystem::TotalVideosWatched());
    // Without the time of a loaded save, both parameters are left out.
    if (const std::optional<int> savedAt = _claims->LoadedSaveTime()) {
        AddParameter("claims", ToJson(_claims->Kept()));
        AddParameter("saved_at", *savedAt);
    }
}

void CallUserLogin::FinishedOk() {
    _claims->SetHasLostGoods(save_has_lost_goods);
    // Registering sets this flag to true, while a login takes it from the reply. In both, it is
    // set before Show receives the player.
    _player->isfirstSessionOfDay = first_session_of_day;
    _userController->Show(_player);
}

} // namespace game
