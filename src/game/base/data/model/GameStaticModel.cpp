/*
 * Finds the text of the game's data bundle, verifies it and reads it into a target object. A
 * bundle is sought first among the packaged assets and then in the copy saved from the last
 * download; either counts only if its MD5 equals the requested checksum. When both fail, the
 * caller hands in downloaded text, which is saved only after it has been read successfully. The
 * saved copy is spread over two preferences and a file, so its parts are checked against each
 * other on the way back.
 */
#include "game/base/data/model/GameStaticModel.h"

#include "engine/core/Content.h"
#include "game/base/server/CallSecuritySigner.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr const char* PackagedBundlesFolder = "data_bundles";
// These names are also on the users' devices: after a change the saved copy is no longer found and
// the tables must be downloaded again.
constexpr const char* CachedNameKey = "gdbn";
constexpr const char* CachedCrcKey = "gdc";
constexpr const char* CachedContentFile = "tables.json";

/// Under which earlier versions kept the content among the preferences.
constexpr const char* OldCachedContentKey = "gdf";

/// On a full disk the tables are good for this run, and are downloaded again for the next.
void CacheContent(const std::string& content) {
    Guarded("The downloaded tables", [&] {
        platform::files::WriteAtomically(platform::Device::DataFolder() / CachedContentFile, content);
        // Deleted only once the file is written, since a failed write leaves the guarded block
        // first. Deleting it also keeps the old text from overwriting a newer file in
        // `CachedContent`.
        Preferences::DeleteKey(OldCachedContentKey);
    });
}

std::string CachedContent() {
    if (Preferences::HasKey(OldCachedContentKey)) {
        // Moves the old copy into the file, which is then read like any other.
        CacheContent(Preferences::GetString(OldCachedContentKey));
    }
    // A missing file gives an empty text, which `ReadCachedBundle` then puts to the checksum test.
    return platform::files::Read(platform::Device::DataFolder() / CachedContentFile).value_or("");
}

} // namespace

DESCRIBE(GameStaticModel) {
    INJECT(_serverSettings, _securitySigner, _analyticsProvider);
}

bool GameStaticModel::UseBundleInCache(Object& target, const std::string& bundleName, const std::string& crc) {
    std::optional<std::string> content = ReadPackagedBundle(bundleName, crc);
    if (!content) {
        content = ReadCachedBundle(bundleName, crc);
    }
    return content && Set(target, *content);
}

bool GameStaticModel::SetAndSave(Object& target, const std::string& bundleName, const std::string& crc,
                                 const std::string& content) {
    if (!Set(target, content)) {
        return false;
    }
    Preferences::SetString(CachedNameKey, bundleName);
    // Taken from the text itself, so the copy is found again only for a request with the checksum
    // of what was really stored.
    Preferences::SetString(CachedCrcKey, _securitySigner->Md5(content));
    CacheContent(content);
    return true;
}

List<Ref<QuestStaticModel>> GameStaticModel::GetAllQuests() const {
    return quests.Values();
}

void GameStaticModel::SendMissingDefinitionError(const std::string& elementType, const std::string& templateId) const {
    const std::string message = fmt::format("Missing static of type {0} with id {1}", elementType, templateId);
    _analyticsProvider->SendEvent(ErrorEvent("MISSING_STATIC", ErrorEvent::ESeverity::Critical, message));
    Log::Error(message);
}

bool GameStaticModel::Set(Object& target, const std::string& content) {
    try {
        // The tables are the root of the JSON when the target is this model; for another target
        // they lie under "gameData", and the root is read into it.
        const Json bundle = Json::Parse(content, "data bundle");
        // An error page can be valid JSON too, and would leave the tables empty.
        if (!(&target == this ? bundle : bundle["gameData"]).IsObject()) {
            throw Error("The text holds no game data");
        }
        ReadObject(bundle, target);
        return true;
    } catch (const std::exception& error) {
        Log::Error(std::string("UNABLE TO DESERIALIZE GAME STATIC DATA CONTENT. FORCING RELOAD. ") + error.what());
        return false;
    }
}

std::optional<std::string> GameStaticModel::ReadPackagedBundle(const std::string& bundleName,
                                                               const std::string& crc) const {
    const bool isEnciphered = _serverSettings->encryptedBundle();
    // For bundle "data" and checksum "abc" the asset is "data-abc", with the suffix before the
    // dash when enciphered.
    const std::string assetName = bundleName + (isEnciphered ? CoreServerSettings::ENCRYPTED_BUNDLE_URL_SUFFIX : "");
    const std::optional<std::string> path = Content::Find(PackagedBundlesFolder, assetName + "-" + crc, ".txt");
    if (!path) {
        return std::nullopt;
    }
    const std::string text = Content::ReadText(*path);
    const std::string content = isEnciphered ? _serverSettings->Decrypt(text) : text;
    // The checksum is that of the plain text, so it is compared after deciphering.
    return _securitySigner->Md5(content) == crc ? std::optional(content) : std::nullopt;
}

std::optional<std::string> GameStaticModel::ReadCachedBundle(const std::string& bundleName,
                                                             const std::string& crc) const {
    // The cheap test comes first, so that a copy of another bundle costs no file read and no
    // hashing.
    if (Preferences::GetString(CachedNameKey) != bundleName || Preferences::GetString(CachedCrcKey) != crc) {
        return std::nullopt;
    }
    const std::string content = CachedContent();
    // The file can lag behind the preferences, for instance when its write failed on a full disk;
    // hashing it again turns that into a miss.
    return _securitySigner->Md5(content) == crc ? std::optional(content) : std::nullopt;
}

} // namespace game
