#pragma once

#include <functional>
#include <string>

namespace platform {

/// Small values that outlast the run, in one file of the data folder; a run without that folder only remembers them.
/// A key holds one kind of value: asked for another kind, it gives the fallback.
///
/// Changes reach the disk at the end of their frame, all together, so a kill at any moment leaves a whole store.
class Preferences {
public:
    /// Reads the file, which otherwise waits for the first use. Throws when it is there and cannot be read.
    static void Load();

    static bool HasKey(const std::string& key);

    static int GetInt(const std::string& key, int fallback = 0);
    static float GetFloat(const std::string& key, float fallback = 0);
    static std::string GetString(const std::string& key, const std::string& fallback = {});
    /// A bool is stored as the integer 1 or 0.
    static bool GetBool(const std::string& key, bool fallback = false);

    static void SetInt(const std::string& key, int value);
    static void SetFloat(const std::string& key, float value);
    static void SetString(const std::string& key, const std::string& value);
    static void SetBool(const std::string& key, bool value);

    static void DeleteKey(const std::string& key);
    static void DeleteKeys(const std::function<bool(const std::string& key)>& isUnwanted);

    /// Moves all times among the values; see `engine::moments`.
    static void SetMomentsBack(int seconds);

    /// Writes the changes now.
    static void Save();
};

} // namespace platform
