/*
 * Keeps one JSON object in memory for the run and serves the typed getters and setters from it.
 * The object is made on first use, from the main file or, failing that, from the spare. Changes
 * only raise a flag; the Cleanup phase of a frame, or an explicit save, writes the main file when
 * the flag is up. The spare is written only as the run ends, after the main file.
 */
#include "platform/device/Preferences.h"

#include "engine/core/Engine.h"
#include "engine/core/Json.h"
#include "engine/core/Log.h"
#include "engine/core/Output.h"
#include "engine/core/calendar/Moments.h"
#include "platform/device/Files.h"

namespace platform {
namespace {

using namespace engine;

constexpr const char* FileName = "preferences.json";

/// The store as the last run left it. It holds the player's id, which one damaged file must not take away.
constexpr const char* SpareFileName = "preferences.spare.json";

class Store : public EngineService {
public:
    Store() {
        const std::filesystem::path folder = Engine::Current().Options().dataFolder;
        if (!folder.empty()) {
            _file = folder / FileName;
            _spareFile = folder / SpareFileName;
            if (!TryLoad(_file)) {
                // Values that came from the spare count as a change, so the next save writes the
                // main file anew.
                _hasChanges = TryLoad(_spareFile);
            }
        }
    }

    /// What is changed while the run is being taken down is kept too.
    ~Store() override {
        // An exception must not leave a destructor. When the main write throws, the spare is not
        // touched and keeps its earlier contents.
        try {
            Write();
            WriteSpare();
        } catch (const std::exception& error) {
            PrintLine(stderr, error.what());
        }
    }

    void OnPhase(FramePhase phase) override {
        if (phase == FramePhase::Cleanup) {
            Save();
        }
    }

    const Json& Values() const { return _values; }

    const Json* Find(const std::string& key, Json::Kind kind) const {
        const Json* value = _values.Find(key);
        return value && value->GetKind() == kind ? value : nullptr;
    }

    void Set(const std::string& key, Json value) {
        // Setting an equal value again causes no write. A value of another kind is not found here,
        // so it replaces the old one and counts as a change.
        if (const Json* old = Find(key, value.GetKind()); !old || *old != value) {
            _values.Set(key, std::move(value));
            _hasChanges = true;
        }
    }

    // The flag is combined, not assigned, so removing an absent key cannot cancel a change that
    // still waits to be written.
    void Remove(const std::string& key) { _hasChanges |= _values.Remove(key); }

    void RemoveAll(const std::function<bool(const std::string&)>& isUnwanted) {
        for (const std::string& key : _values.Members().Select(std::mem_fn(&JsonMember::key)).Where(isUnwanted)) {
            Remove(key);
        }
    }

    void SetMomentsBack(int seconds) {
        _values = moments::SetBack(_values, seconds);
        _hasChanges = true;
    }

    void Save() {
        Guarded("preferences", [this] { Write(); });
    }

private:
    /// False for a file that is missing or damaged. A damaged one is moved aside.
    bool TryLoad(const std::filesystem::path& file) {
        // The read stands outside the try, so an error it throws goes to the caller and the file
        // stays where it is. Only text that was read but does not parse, or is not an object, gets
        // the file moved aside.
        const std::optional<std::string> text = files::Read(file);
        if (!text) {
            return false;
        }
        try {
            Json stored = Json::Parse(*text, file.filename().string());
            if (!stored.IsObject()) {
                throw Error("{} holds no preferences", file.filename().string());
            }
            _values = std::move(stored);
            return true;
        } catch (const std::runtime_error& error) {
            Log::Warning(fmt::format("{}. The file is kept as {}", error.what(), files::MoveAside(file).string()));
            return false;
        }
    }

    /// A write that fails is tried again with the next change, not in every frame.
    void Write() {
        // The flag falls before the write starts, so a write that throws leaves it down. It also
        // falls in a run without a data folder, where nothing is written.
        if (std::exchange(_hasChanges, false) && !_file.empty()) {
            files::WriteAtomically(_file, _values.ToString());
        }
    }

    void WriteSpare() const {
        // The comparison is with the spare on disk, not with the flag, because the flag is already
        // down after the main write. A missing spare compares as different and is created.
        if (const std::string text = _values.ToString(); !_spareFile.empty() && files::Read(_spareFile) != text) {
            files::WriteAtomically(_spareFile, text);
        }
    }

    std::filesystem::path _file;
    std::filesystem::path _spareFile;
    Json _values = Json::MakeObject();
    bool _hasChanges = false;
};

} // namespace

void Preferences::Load() {
    PerRun<Store>();
}

bool Preferences::HasKey(const std::string& key) {
    return PerRun<Store>().Values().Has(key);
}

int Preferences::GetInt(const std::string& key, int fallback) {
    const Json* value = PerRun<Store>().Find(key, Json::Kind::Integer);
    return value ? value->AsInt() : fallback;
}

float Preferences::GetFloat(const std::string& key, float fallback) {
    const Json* value = PerRun<Store>().Find(key, Json::Kind::Real);
    return value ? value->AsFloat() : fallback;
}

std::string Preferences::GetString(const std::string& key, const std::string& fallback) {
    const Json* value = PerRun<Store>().Find(key, Json::Kind::Text);
    return value ? value->AsText() : fallback;
}

bool Preferences::GetBool(const std::string& key, bool fallback) {
    // The fallback passes through as 1 or 0, and a stored integer other than 0 reads as true.
    return GetInt(key, fallback) != 0;
}

void Preferences::SetInt(const std::string& key, int value) {
    PerRun<Store>().Set(key, value);
}

void Preferences::SetFloat(const std::string& key, float value) {
    PerRun<Store>().Set(key, value);
}

void Preferences::SetString(const std::string& key, const std::string& value) {
    PerRun<Store>().Set(key, value);
}

void Preferences::SetBool(const std::string& key, bool value) {
    SetInt(key, value);
}

void Preferences::DeleteKey(const std::string& key) {
    PerRun<Store>().Remove(key);
}

void Preferences::DeleteKeys(const std::function<bool(const std::string& key)>& isUnwanted) {
    PerRun<Store>().RemoveAll(isUnwanted);
}

void Preferences::SetMomentsBack(int seconds) {
    PerRun<Store>().SetMomentsBack(seconds);
}

void Preferences::Save() {
    PerRun<Store>().Save();
}

} // namespace platform
