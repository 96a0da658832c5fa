/*
 * Chooses between the server's copy of the save and the one on the device when the game starts,
 * and writes the park back to both while it is played. Load or ServerLoad leaves the server's copy
 * in lastSaveModel; LoadMarketModel then reads the file, weighs the two and builds the park from
 * the winner, with the loser as a spare. Saving stays shut until OnTimeAwayCounted. After that,
 * requests from OnUpdate, pausing and outside callers meet in Save, which may put them off in
 * _dueSave, and Write sends the result to server and disk. Timestamps in server seconds decide
 * most contests between copies.
 */
#include "game/boot/saves/SaveSystem.h"

#include "engine/core/calendar/Moments.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/Claims.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/DeviceRecords.h"
#include "game/base/server/Errand.h"
#include "game/base/server/ErrorCodes.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/video/VideoEvents.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/GeneratorSaveModel.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveCalls.h"
#include "game/boot/saves/SaveDataEncoder.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/boot/saves/SaveReader.h"
#include "game/boot/saves/SaveService.h"
#include "game/features/videos/upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/model/MarketModel.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/device/Http.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

using platform::Preferences;

constexpr const char* LastServerSaveTimeKey = "LAST_SERVER_SAVE_TIME";

/// The server spreads the copies over this many levels of folders, named after the start of the user's id.
constexpr size_t ShardLevels = 4;

/// A killed game loses no more play than this.
constexpr double SecondsBetweenSaves = 60;

/// A save may be younger than the server's latest call, by which that measures how the clock was moved.
constexpr int MostSecondsAhead = 3600;

} // namespace

DESCRIBE(CallLoadData) {
    FIELDS(body);
}

DESCRIBE(SaveSystem) {
    INJECT(_restartManager, _serverTimeController, _jsonSystem, _messageBus, _serverSettings, _gameStaticModel,
           _container, _callFactory, _analyticsProvider, _userModel, _claims);
}

void SaveSystem::OnInject() {
    _localSaveEncoder = New<AESDataEncoder>();
}

// The claims are emptied first, so a missing or unreadable file leaves none behind. Just two
// fields are taken from the parsed text, without building a save model, so a file that
// LoadLocalSave would refuse for its content can still yield its claims.
void SaveSystem::ReadClaims() {
    _claims->Load({}, 0);
    try {
        if (const std::optional<std::string> content = platform::files::Read(SaveFile())) {
            const Json save = DeviceRecords::InStep(Json::Parse(DecodeSaveFile(*content)));
            _claims->Load(save["claims"].Items().Select(std::mem_fn(&Json::AsText)), save["timestamp"].AsInt());
        }
    } catch (const std::exception& error) {
        Log::Warning(fmt::format("The save's claims cannot be read: {}", error.what()));
    }
}

void SaveSystem::Load(const OnLoadSuccess& successCallback, const OnLoadError& errorCallback) {
    // An earlier download is stopped first, so that two of them do not compete to set
    // lastSaveModel.
    StopLoad();
    _loadRoutine = StartLastingRoutine(Download(successCallback, errorCallback));
}

// The callbacks are taken by value because the coroutine outlives the call that starts it:
// references would dangle once it resumes after the download.
Routine SaveSystem::Download(OnLoadSuccess successCallback, OnLoadError errorCallback) {
    const platform::HttpResponse response = co_await platform::Http::Get(GetLoadUrl());
    if (response.HasFailed()) {
        errorCallback(response.Error());
    } else if (TryTakeServerCopy(response.body)) {
        successCallback(lastSaveModel);
    } else {
        errorCallback(JSON_ERROR);
    }
}

// The part of the id after the entry point names the folders, each level one character longer.
// With entry point "ab" and id "ab1234" the path becomes "ab/user_data/1/12/123/1234/ab1234/" plus
// the data name. The std::min keeps substr from throwing when the id is shorter than the entry
// point.
std::string SaveSystem::GetLoadUrl() const {
    const std::string& userId = _userModel->id_user;
    const std::string& entryPoint = _serverSettings->EntryPoint();
    const std::string shardKey = userId.substr(std::min(entryPoint.size(), userId.size()));

    const bool isTestServer = _serverSettings->ServerType() == eSelectedServer::local;
    std::string url = _serverSettings->S3URL() + entryPoint + (isTestServer ? "/test_user_data/" : "/user_data/");
    for (size_t length = 1; length <= ShardLevels; ++length) {
        url += shardKey.substr(0, length) + "/";
    }
    return url + userId + "/" + SAVE_DATA_NAME;
}

// Fetches the same data as Load, but through a server call, so failures arrive as error codes. An
// answer that came through but cannot be read is reported as ErrorDownloadingGameData.
void SaveSystem::ServerLoad(const OnLoadSuccess& successCallback, const OnServerLoadError& errorCallback) {
    const auto onAnswer = [this, successCallback, errorCallback](CallBase& call) {
        if (TryTakeServerCopy(call.As<CallLoadData>().body)) {
            successCallback(lastSaveModel);
        } else {
            errorCallback(ErrorCodes::ErrorDownloadingGameData);
        }
    };
    const Ref<CallLoadData> call = _callFactory->Create<CallLoadData>();
    call->SetDataName(SAVE_DATA_NAME);
    call->Call({this, onAnswer}, {this, [errorCallback](CallBase& failed) { errorCallback(failed.errorCode); }});
}

bool SaveSystem::TryTakeServerCopy(const std::string& text) {
    try {
        // The assignment happens after the whole text has been read, so a copy that throws leaves
        // the former lastSaveModel in place.
        lastSaveModel = DeserializeSaveModel(text, false);
        return true;
    } catch (const std::exception& error) {
        Log::Warning(fmt::format("The server's copy of the save cannot be read: {}", error.what()));
        return false;
    }
}

void SaveSystem::Initialize(GameplaySystem& gameplay, GalvoraGameStaticModelProvider& gameStaticModelProvider,
                            SaveService& saveService) {
    // With this down, Save returns at once and OnUpdate starts nothing, so a park that is still
    // being built cannot replace the stored one. OnTimeAwayCounted raises it again.
    _isParkWhole = false;
    _savingInServer = false;
    _hasLostSession = false;
    _dueSave.reset();
    _hasFocus = true;
    gameplaySystem = gameplay;
    _gameStaticModelProvider = gameStaticModelProvider;
    _saveService = saveService;
}

void SaveSystem::SubscribeToEvents() {
    // Dropping the old subscriptions first makes a repeated call harmless; otherwise each handler
    // would run twice for an event.
    UnSubscribeToEvents();
    _messageBus->Subscribe<VideoPlaybackStartedEvent>({this, [this] { _isVideoBeingPlayed = true; }});
    _messageBus->Subscribe<VideoPlaybackFinishedEvent>({this, [this] { _isVideoBeingPlayed = false; }});
    _messageBus->Subscribe<OnCallBaseOk>({this, &SaveSystem::OnCallAnswered});
    _isSubscribedToEvents = true;
}

void SaveSystem::UnSubscribeToEvents() {
    _messageBus->UnSubscribeAll(this);
    _isSubscribedToEvents = false;
}

void SaveSystem::OnCallAnswered(const OnCallBaseOk& event) {
    // Calls without a session parameter do not count. The time kept here is the latest that Write
    // lets a save claim once the session is lost.
    if (event.CallObject->callParameters.Has("session")) {
        _lastAnswerTime = _serverTimeController->GetServerTimestamp();
    }
}

std::filesystem::path SaveSystem::SaveFile() {
    return platform::Device::DataFolder() / "Save" / (std::string(SAVE_DATA_NAME) + ".bytes");
}

bool SaveSystem::IsLocalSaveAvailable() const {
    std::error_code unreachable; // A folder that cannot be read holds no save for this run.
    return std::filesystem::exists(SaveFile(), unreachable);
}

// Expects lastSaveModel to hold the server's copy, or nothing if none was taken. The start event
// goes out when neither copy exists, so it has to be decided before the initial model fills the
// place of the missing local one.
Ref<MarketModel> SaveSystem::LoadMarketModel(IParkModesSystem& parkModesSystem,
                                             GalvoraProgressGoalsAdapter& progressGoals,
                                             SaveModeConverter& saveModeConverter) {
    const Ref<MarketSaveModel> remote = lastSaveModel;
    Ref<MarketSaveModel> local = LoadLocalSave();
    if (!remote && !local) {
        progressGoals.SendStartEvent();
    }
    if (!local) {
        local = MarketSaveModel::CreateInitialModel(*_gameStaticModelProvider, parkModesSystem.CurrentMode());
        _messageBus->Notify(SaveModelCreatedEvent{local});
    }
    _messageBus->Notify(SaveModelLoadEvent{local});

    // Lost goods make the server's copy win whatever its mode or age, provided there is one. The
    // flag has to be read here, before the next line clears it.
    const bool isRemoteBetter = (remote && _claims->HasLostGoods()) || IsRemoteSaveBetter(remote, *local);
    _claims->SetHasLostGoods(false); // From here on, the park's own saves count.
    BackUpOldFormat(isRemoteBetter ? _serializedServerModel : _serializedLocalModel);
    lastSaveModel = isRemoteBetter ? remote : local;
    saveModeConverter.CheckAutoConvert(*lastSaveModel);
    // The losing copy goes along, so that a module that refuses its record can be given the one
    // from there.
    return LoadSaveModel(*lastSaveModel, isRemoteBetter ? local : remote);
}

Ref<MarketModel> SaveSystem::LoadSaveModel(MarketSaveModel& saveModel, const Ref<MarketSaveModel>& otherCopy) {
    // Write replaces lastSaveModel with every save, while this one stays at the loaded record,
    // from which SecondsSinceLoadedSave measures.
    LastLoadedSaveModel = saveModel;
    const Ref<MarketModel> market = _saveService->LoadSaveModel(saveModel, otherCopy);
    KeepDamagedFile(_saveService->refusedRecords);
    return market;
}

// A save stamped 1000 gives 600 when the server time is 1600, and 0 when the clock reads 900. A
// park without a loaded save, or with one never stamped, gives 0 instead of the whole time since
// 1970.
int SaveSystem::SecondsSinceLoadedSave() const {
    const int savedAt = LastLoadedSaveModel ? LastLoadedSaveModel->timestamp : 0;
    return savedAt > 0 ? std::max(_serverTimeController->GetServerTimestamp() - savedAt, 0) : 0;
}

// The flag must be raised before the call, or Save would return without writing.
void SaveSystem::OnTimeAwayCounted() {
    _isParkWhole = true;
    LocalSave();
}

bool SaveSystem::IsRemoteSaveBetter(const Ref<MarketSaveModel>& remote, const MarketSaveModel& local) {
    if (!remote) {
        return false;
    }
    // The fresh park that stands in for a lost file has never been saved, and must not outrank a real one by its mode.
    if (local.timestamp == 0) {
        return remote->timestamp > 0;
    }
    // The mode is weighed before the age: a remote INCREMENTAL save stamped 1000 beats a local
    // save of another mode stamped 2000, and a local INCREMENTAL one beats a newer remote of
    // another mode.
    if (remote->mode != local.mode) {
        return remote->mode == eParkModes::INCREMENTAL;
    }
    // On equal times the local copy stays.
    return remote->timestamp > local.timestamp;
}

// The text is empty unless the chosen copy was in the old format. It refers to one of the two
// members cleared below, so it has to be handed over before they are emptied.
void SaveSystem::BackUpOldFormat(const std::string& text) {
    if (!text.empty()) {
        SaveInServer(text, BACK_UP_DATA_NAME);
        _serializedLocalModel.clear();
        _serializedServerModel.clear();
    }
}

// Gives null both without a file and with one that cannot be used, including one that names
// unknown content. In the second case the file is moved aside, so that the next save does not
// overwrite it.
Ref<MarketSaveModel> SaveSystem::LoadLocalSave() {
    try {
        const std::optional<std::string> content = platform::files::Read(SaveFile());
        return content ? DeserializeSaveModel(DecodeSaveFile(*content), true) : nullptr;
    } catch (const std::exception& error) {
        Debug::LogError(fmt::format("Exception thrown from LoadLocalSave {}", error.what()));
        Log::Warning(fmt::format("The save cannot be read: {}", error.what()));
        KeepFileAside(platform::files::MoveAside);
        return nullptr;
    }
}

/// The park goes on with the rest, and will soon overwrite the file.
void SaveSystem::KeepDamagedFile(const List<std::string>& damagedRecords) {
    if (!damagedRecords.IsEmpty() && IsLocalSaveAvailable()) {
        Log::Warning("These records of the save cannot be read: " + Join(damagedRecords, ", "));
        // A copy is made here instead of moving the file, because the rest of it is still good and
        // must be found if the game stops before the next save.
        KeepFileAside(platform::files::CopyAside);
    }
}

void SaveSystem::KeepFileAside(std::filesystem::path (*keep)(const std::filesystem::path&)) {
    try {
        Log::Warning("The save is kept as " + keep(SaveFile()).string());
    } catch (const std::exception& error) {
        Log::Warning(fmt::format("The save cannot be kept: {}", error.what()));
    }
}

/// A save that was written without the cipher stays readable.
std::string SaveSystem::DecodeSaveFile(const std::string& content) const {
    // A failed decoding is taken to mean plain text. Content that is neither passes through here
    // and fails at parsing, where the callers catch it.
    try {
        return _localSaveEncoder->DecodeData(content);
    } catch (const std::exception&) {
        return content;
    }
}

/// The clock may have been moved since the save was written.
std::string SaveSystem::InPresentTimes(const std::string& text) const {
    const Json written = Json::Parse(text);
    Json save = DeviceRecords::InStep(written);
    // A server that has lost the player cannot know that the clock was moved.
    const Json* time = save.Find("timestamp");
    const int now = _serverTimeController->GetServerTimestamp();
    // Without a numeric timestamp, or without a plausible present time to compare it with, nothing
    // is shifted.
    const bool isTold = time && time->IsNumber() && moments::IsMoment(now);
    const int secondsAhead = isTold ? time->AsInt() - now : 0;
    // A save stamped 10000 read at 5000 is 5000 seconds ahead, more than the 3600 allowed, and is
    // set back by 5000. One stamped 8000 is 3000 ahead and keeps its times.
    if (secondsAhead > MostSecondsAhead) {
        save = moments::SetBack(save, secondsAhead);
    }
    return save == written ? text : save.ToString();
}

// Reads both formats: a text that yields no islands is tried again as the old SaveModel, and one
// without zones either is an error, not an empty park. The reader gets lastSaveModel just for the
// local file, which is why the server's copy has to be taken first.
Ref<MarketSaveModel> SaveSystem::DeserializeSaveModel(const std::string& stored, bool local) {
    const std::string text = InPresentTimes(stored);
    SaveReader reader(local ? lastSaveModel : nullptr);
    const Ref<MarketSaveModel> save = reader.Read(text);
    if (!save->islands.IsEmpty()) {
        if (save->upgradeAds) {
            // The one record that counts days: it belongs to the day of its save, which may have been moved.
            save->upgradeAds->daySaved = DateTime::FromUnixSeconds(save->timestamp).DayOfYear();
        }
        // This comes before the damaged file is copied: a local save with unknown content throws
        // here and is moved aside whole by LoadLocalSave. For the server's copy the list is left
        // empty, as there is no file of it to keep.
        RequireKnownContent(*save);
        KeepDamagedFile(local ? reader.DamagedRecords() : List<std::string>());
        return save;
    }
    // The text is kept beside the converted model until BackUpOldFormat sends the one that was
    // chosen.
    const Ref<SaveModel> old = _jsonSystem->DeserializeObject<SaveModel>(text);
    if (old->zones.IsEmpty()) {
        throw Error("The save holds no park");
    }
    (local ? _serializedLocalModel : _serializedServerModel) = text;
    return MarketSaveModel::CreateFromOld(*old);
}

/// A zone that the tables no longer have is dropped on loading, so only the known ones count here.
void SaveSystem::RequireKnownContent(const MarketSaveModel& save) {
    // The park, which has a provider of its own, does not exist yet.
    const auto tables = _container->Create<GalvoraGameStaticModelProvider>();
    const auto require = [this](bool isKnown, const std::string& id) {
        if (!isKnown) {
            // The flag is set before throwing because the callers catch the error and carry on; it
            // is what remains of the finding.
            _hasMetForeignSave = true;
            throw Error("The save names '{}', which this game does not have", id);
        }
    };
    for (const auto& [islandId, island] : save.islands) {
        const Ref<IslandStaticModel> record = tables->GetIslandStaticModel(island->id);
        // An unknown island refuses the whole save, and has to do so before its record is used
        // below. An unknown zone is passed over, but a known zone with an unknown template refuses
        // the save as well.
        require(record != nullptr, island->id);
        for (const auto& [zoneId, zone] : island->zones) {
            if (record->Zones().Contains(zoneId)) {
                require(tables->GetGeneratorStaticModel(zone->templateId) != nullptr, zone->templateId);
            }
        }
    }
}

void SaveSystem::OnUpdate() {
    if (_claims->IsSaveDue() || Time::SinceStart() - _lastSaveTime > SecondsBetweenSaves) {
        // The std::max relies on eCopy being ordered from Stays up to Forced, so a waiting request
        // can be strengthened but not weakened.
        _dueSave = std::max(_dueSave.value_or(eCopy::Stays), eCopy::WhenDue);
    }
    // These conditions cover those of CheckCanSave. A due save thus waits quietly, where calling
    // Save regardless would send a refusal event on every update.
    const bool isPlaying = gameplaySystem && _isParkWhole && _hasFocus && !gameplaySystem->IsChangingIsland() &&
                           !_restartManager->IsDoingRestart;
    if (_dueSave && isPlaying && Time::SinceStart() >= _nextTryTime && !Errand::IsUnderWay(eErrand::Answer)) {
        Save(*_dueSave);
    }
}

void SaveSystem::Save(bool forceServerSave) {
    Save(forceServerSave ? eCopy::Forced : eCopy::WhenDue);
}

// Skips CheckCanSave and asks for no server copy, though SaveInDevice still turns to the server if
// the file cannot be written.
void SaveSystem::LocalSave() {
    Save(eCopy::Stays);
}

void SaveSystem::Save(eCopy copy) {
    if (!gameplaySystem || !_isParkWhole) {
        return;
    }
    if (MustWaitForAnswer()) {
        // The request is kept, not lost: OnUpdate repeats it, with the strongest copy asked for
        // meanwhile, once the answer has been dealt with.
        _dueSave = std::max(_dueSave.value_or(copy), copy);
        return;
    }
    try {
        const Ref<MarketSaveModel> save = GenerateSaveModel();
        if (save && (copy == eCopy::Stays || CheckCanSave())) {
            Write(*save, copy);
        }
    } catch (const std::exception& error) {
        // The request stays in _dueSave after a failure, so without this pause OnUpdate would try
        // and report again on every update. A direct call to Save is not held back by it.
        _nextTryTime = Time::SinceStart() + SecondsBetweenSaves;
        ReportSaveError(error);
    }
}

/// A player who leaves may not come back, and then only what has been answered and not yet acted on is in the way.
bool SaveSystem::MustWaitForAnswer() const {
    return Errand::IsUnderWay(eErrand::Answer) && (!_isLeaving || _claims->IsSaveDue());
}

// Stores the given record in place of the live park. Saving is then shut, so that the park still
// in memory cannot overwrite the reset one. Needs gameplaySystem to be set, as CheckCanSave uses
// it unchecked.
void SaveSystem::SaveReset(MarketSaveModel& saveModel) {
    if (CheckCanSave()) {
        Write(saveModel, eCopy::Forced);
    }
    _isParkWhole = false;
}

void SaveSystem::Write(MarketSaveModel& saveModel, eCopy copy) {
    // The claims must be in the record before it is serialized and before SaveInServer reads them
    // from lastSaveModel, so that the text sent and the claims confirmed later agree.
    saveModel.claims = _claims->Kept();
    saveModel.secondsSetBack = DeviceRecords::SecondsSetBack();
    if (_hasLostSession) {
        // If the last session call was answered at 4200, a save made at 5000 is stamped 4200.
        // IsRemoteSaveBetter then gives no weight to play after the session was lost.
        saveModel.timestamp = std::min(saveModel.timestamp, _lastAnswerTime);
    }
    lastSaveModel = saveModel;
    const std::string text = _jsonSystem->SerializeObject(saveModel);
    if (copy == eCopy::Forced) {
        SaveInServer(text, SAVE_DATA_NAME);
    } else if (copy == eCopy::WhenDue) {
        TrySaveInServer(text);
    }
    SaveInDevice(text);
    _claims->OnSaved();
    // Reached when nothing above has thrown, so a request whose serialization fails remains due.
    _dueSave.reset();
    _lastSaveTime = Time::SinceStart();
}

Ref<MarketSaveModel> SaveSystem::GenerateSaveModel() {
    return _saveService->GenerateSaveModel();
}

bool SaveSystem::CheckCanSave() {
    if (gameplaySystem->IsChangingIsland()) {
        Log::Info("SAVING DURING GameplaySystem is changing island");
        return Refuse("AVOID SAVE WHILE CHANGING ISLAND");
    }
    if (_restartManager->IsDoingRestart) {
        Log::Info("SAVING DURING restart");
        return Refuse("AVOID SAVE BY RESTART");
    }
    // Refuse reports the reason and returns false, so the event is sent just when the focus is
    // missing.
    return _hasFocus || Refuse("AVOID SAVE BY NOT FOCUSED");
}

bool SaveSystem::Refuse(const char* reason) {
    _analyticsProvider->SendEvent(
        ErrorEvent(reason, ErrorEvent::ESeverity::Warning, "trace: " + Error(reason).Trace()));
    return false;
}

void SaveSystem::TrySaveInServer(const std::string& text) {
    const int secondsSinceLast =
        _serverTimeController->GetServerTimestamp() - Preferences::GetInt(LastServerSaveTimeKey);
    // After the clock was set back, the server's old copy would outrank every new save until it is replaced.
    const bool wasClockSetBack = secondsSinceLast < 0;
    if (wasClockSetBack || secondsSinceLast >= _gameStaticModel->GetConfiguration()->min_save_in_server_delay) {
        SaveInServer(text, SAVE_DATA_NAME);
    }
}

// One upload runs at a time, and a call during it returns without queueing its text. Either
// callback opens the way for the next.
void SaveSystem::SaveInServer(const std::string& text, const std::string& dataName) {
    if (_savingInServer) {
        return;
    }
    const int dataTime = _serverTimeController->GetServerTimestamp();
    // Copied now because another Write may replace lastSaveModel before the answer comes.
    // Confirming the newer claims would count some that the stored text does not hold.
    const List<std::string> claims = lastSaveModel ? List<std::string>(lastSaveModel->claims) : List<std::string>();
    const auto onStored = [this, dataName, dataTime, claims] {
        if (dataName == SAVE_DATA_NAME) {
            _claims->OnSavedByServer(claims);
            // The std::max keeps a late answer from moving the time backwards.
            _userModel->data_save_time = std::max(_userModel->data_save_time, dataTime);
        }
        Preferences::SetInt(LastServerSaveTimeKey, _serverTimeController->GetServerTimestamp());
        _savingInServer = false;
    };
    const auto onFailed = [this](CallBase& call) {
        Debug::LogError(fmt::format("#Save# Error saving game in server.  Error: {}", call.errorCode));
        _savingInServer = false;
    };

    const Ref<CallSaveData> call = _callFactory->Create<CallSaveData>();
    call->SetDataTime(dataTime);
    call->SetDataName(dataName);
    call->SetBody(text);
    // Raised before the call, since a callback that ran at once would otherwise clear it too early
    // and leave it set for good.
    _savingInServer = true;
    call->Call({this, onStored}, {this, onFailed});
}

/// On a full or locked disk the game goes on, and the server's copy stands in for the file.
void SaveSystem::SaveInDevice(const std::string& text) {
    try {
        platform::files::WriteAtomically(SaveFile(), _localSaveEncoder->EncodeData(text));
        _failure = eFailure::None;
    } catch (const std::exception& error) {
        // The std::max keeps a state that has already gone past New from falling back to it with
        // each further failure; a successful write returns it to None.
        _failure = std::max(_failure, eFailure::New);
        ReportSaveError(error);
        // If Write has just started an upload of this same text, this call returns at once.
        SaveInServer(text, SAVE_DATA_NAME);
    }
}

void SaveSystem::ReportSaveError(const std::exception& error) {
    Faults::Report("Error Saving!!!!!", error);
    _analyticsProvider->SendEvent(ErrorEvent("CATCH SAVE", ErrorEvent::ESeverity::Debug,
                                             fmt::format("GetSaveModel null catched! Exception {}", error.what())));
}

void SaveSystem::ApplicationPauseSave() {
    _userModel->data_save_time = std::max(_userModel->data_save_time, 1);
    // Held up just for this one save, during which MustWaitForAnswer is less strict.
    _isLeaving = true;
    // A video that takes over the screen can pause the game too, so the server's copy is then sent
    // only when due instead of being forced.
    Save(!_isVideoBeingPlayed);
    _isLeaving = false;
}

void SaveSystem::OnAppPause(bool isPaused) {
    if (isPaused) {
        ApplicationPauseSave();
    }
    // Changed after saving, because CheckCanSave refuses a save without focus.
    _hasFocus = !isPaused;
}

void SaveSystem::OnAppQuit() {
    // Without focus the pause has already saved, so quitting does not do it again.
    if (_hasFocus) {
        OnAppPause(true);
    }
}

} // namespace game
