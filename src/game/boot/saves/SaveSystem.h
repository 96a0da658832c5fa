#pragma once

#include "game/Game.h"

#include <filesystem>

namespace game {

class CallFactory;
class Claims;
class CoreServerSettings;
class GalvoraGameStaticModelProvider;
class GalvoraProgressGoalsAdapter;
class GameplaySystem;
class IAnalyticsProvider;
class IJsonSystem;
class IMessageBus;
class IParkModesSystem;
class ISaveDataEncoder;
class MarketGameStaticModel;
class MarketModel;
class MarketSaveModel;
class RestartManager;
class SaveModeConverter;
class SaveService;
class ServerTimeController;
class UserModel;
struct OnCallBaseOk;

/// Decides when the park is saved, writes it to the device and to the server, and chooses between the two at the start.
class SaveSystem : public Component {
public:
    using OnLoadSuccess = Action<Ref<MarketSaveModel>>;
    using OnLoadError = Action<std::string>;
    using OnServerLoadError = Action<int>;

    static constexpr const char* JSON_ERROR = "JSON";
    static constexpr const char* SAVE_DATA_NAME = "Save";
    static constexpr const char* BACK_UP_DATA_NAME = "Backup_main";
    /// What the splash is told when the only copies are foreign ones. No server uses this code.
    static constexpr int ForeignSaveErrorCode = -2;

    static void Describe(Type<SaveSystem>& type);
    void OnInject() override;

    // During the boot: what the file holds of the server's goods, and fetching the server's copy.

    void ReadClaims();

    /// Downloads it as a file. The error is `JSON_ERROR` when it came but cannot be read.
    void Load(const OnLoadSuccess& successCallback, const OnLoadError& errorCallback);
    void StopLoad() { _loadRoutine.Stop(); }
    std::string GetLoadUrl() const;

    /// Asks for it with a call instead.
    void ServerLoad(const OnLoadSuccess& successCallback, const OnServerLoadError& errorCallback);

    // When the park starts. Nothing is saved until `OnTimeAwayCounted`.

    void Initialize(GameplaySystem& gameplay, GalvoraGameStaticModelProvider& gameStaticModelProvider,
                    SaveService& saveService);
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    bool IsLocalSaveAvailable() const;
    bool IsNewUser() const { return !lastSaveModel && !IsLocalSaveAvailable(); }

    /// Builds the park from the better of the two copies, or afresh when there is neither.
    Ref<MarketModel> LoadMarketModel(IParkModesSystem& parkModesSystem, GalvoraProgressGoalsAdapter& progressGoals,
                                     SaveModeConverter& saveModeConverter);
    Ref<MarketModel> LoadSaveModel(MarketSaveModel& saveModel, const Ref<MarketSaveModel>& otherCopy = nullptr);
    static bool IsRemoteSaveBetter(const Ref<MarketSaveModel>& remote, const MarketSaveModel& local);

    /// A file that cannot be read counts as none, and is moved aside so that nothing overwrites it. Of one that is
    /// damaged in places, the rest is used (see `SaveReader`), and a copy is kept.
    Ref<MarketSaveModel> LoadLocalSave();

    /// A copy was whole, but names an island or a ride that the tables lack.
    bool HasMetForeignSave() const { return _hasMetForeignSave; }

    /// Converts a save of the one-island format. Throws for a text that is no save of this game.
    Ref<MarketSaveModel> DeserializeSaveModel(const std::string& text, bool local);

    /// The time away, for the timers that catch up after a load. Never negative, and 0 for a fresh park.
    int SecondsSinceLoadedSave() const;

    /// The park is loaded and has earned what it made without the player, if anything. It is saved at once: a save says
    /// that the player was there until then, so one without those earnings would lose them.
    void OnTimeAwayCounted();

    // While it runs. It saves by itself once a minute, and after every call that has paid or charged the player. A save
    // is always a state on which the park and the server agree: while an answer is being acted on, it waits.

    /// Writes the file, and sends the server its copy when that is due or forced. Throws nothing.
    void Save(bool forceServerSave = false);

    /// Saves the record that the park is about to be loaded from again. The old park can no longer overwrite it.
    void SaveReset(MarketSaveModel& saveModel);

    /// Only the file: for the moment before a video or a restart takes over.
    void LocalSave();

    /// False when only the server may have it.
    bool IsLastSaveOnDevice() const { return _failure == eFailure::None; }
    /// True once, also over a restart, when saves no longer reach the device.
    bool HasNewFailure() const { return _failure == eFailure::New; }
    void OnFailureMentioned() { _failure = eFailure::Mentioned; }

    /// Another device may have gone on with the park since the server's last answer. From now on that is the time of
    /// every save, so that what the other has saved wins.
    void OnSessionLost() { _hasLostSession = true; }
    Ref<MarketSaveModel> GenerateSaveModel();
    void ApplicationPauseSave();

    Ref<MarketSaveModel> lastSaveModel;       ///< The last one that was written, fetched or chosen.
    Ref<MarketSaveModel> LastLoadedSaveModel; ///< The one that the running park was built from.

protected:
    void OnAppPause(bool isPaused) override;
    void OnAppQuit() override;

private:
    /// What becomes of the server's copy.
    enum class eCopy { Stays, WhenDue, Forced };
    enum class eFailure { None, New, Mentioned };

    static std::filesystem::path SaveFile();
    void OnUpdate() override;
    void OnCallAnswered(const OnCallBaseOk& event);

    Routine Download(OnLoadSuccess successCallback, OnLoadError errorCallback);
    bool TryTakeServerCopy(const std::string& text);
    std::string DecodeSaveFile(const std::string& content) const;
    std::string InPresentTimes(const std::string& text) const;
    void RequireKnownContent(const MarketSaveModel& save);
    void BackUpOldFormat(const std::string& text);
    void KeepDamagedFile(const List<std::string>& damagedRecords);
    static void KeepFileAside(std::filesystem::path (*keep)(const std::filesystem::path&));

    void Save(eCopy copy);
    bool MustWaitForAnswer() const;
    void Write(MarketSaveModel& saveModel, eCopy copy);
    bool CheckCanSave();
    bool Refuse(const char* reason);
    void TrySaveInServer(const std::string& text);
    void SaveInServer(const std::string& text, const std::string& dataName);
    void SaveInDevice(const std::string& text);
    void ReportSaveError(const std::exception& error);

    Inject<RestartManager> _restartManager;
    Inject<ServerTimeController> _serverTimeController;
    Inject<IJsonSystem> _jsonSystem;
    Inject<IMessageBus> _messageBus;
    Inject<CoreServerSettings> _serverSettings;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<Container> _container;
    Inject<CallFactory> _callFactory;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<UserModel> _userModel;
    Inject<Claims> _claims;

    Weak<GameplaySystem> gameplaySystem;
    Weak<GalvoraGameStaticModelProvider> _gameStaticModelProvider;
    Weak<SaveService> _saveService;
    Ref<ISaveDataEncoder> _localSaveEncoder;

    // The texts of saves in the one-island format, until one has been backed up.
    std::string _serializedLocalModel;
    std::string _serializedServerModel;

    RoutineHandle _loadRoutine;
    std::optional<eCopy> _dueSave;
    double _lastSaveTime = 0;
    double _nextTryTime = 0; ///< After a save that has thrown.
    int _lastAnswerTime = 0;
    bool _isLeaving = false;
    bool _hasLostSession = false;
    bool _hasMetForeignSave = false;
    bool _isParkWhole = false;
    bool _savingInServer = false;
    bool _isSubscribedToEvents = false;
    bool _isVideoBeingPlayed = false;
    bool _hasFocus = true;
    eFailure _failure = eFailure::None;
};

} // namespace game
