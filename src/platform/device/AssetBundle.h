#pragma once

#include "engine/core/Map.h"
#include "engine/core/Routine.h"

namespace platform {

/// A downloaded file of pictures: a JSON object that maps each lower-case name to a PNG or JPEG file in Base64.
/// Downloads are kept in the data folder under their hash, so each version is fetched once.
class AssetBundle final : public engine::Object {
public:
    struct Source {
        std::string url;
        std::string hash; ///< Hexadecimal.
        uint32_t crc = 0; ///< The file's CRC-32; 0 is not checked.
    };

    /// A bundle, or the reason why there is none.
    struct Result {
        engine::Ref<AssetBundle> bundle;
        std::string error;
    };

    static engine::RoutineOf<Result> Download(Source source);
    /// The same, but it blocks until the download has ended.
    static Result DownloadNow(const Source& source);

    explicit AssetBundle(engine::Map<std::string, std::string> files) : _files(std::move(files)) {}

    engine::List<std::string> GetAllAssetNames() const { return _files.Keys(); }
    /// The same object each time. Empty when the bundle has no such asset, or has been unloaded.
    engine::Ref<engine::Object> LoadAsset(const std::string& name);

    /// Frees the files, and on request also ends the assets that have been loaded from them.
    void Unload(bool alsoLoadedAssets);

private:
    engine::Map<std::string, std::string> _files;
    engine::Map<std::string, engine::Ref<engine::Object>> _loaded;
};

} // namespace platform
