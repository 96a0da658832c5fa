/*
 * Turns a bundle's JSON into named pictures, taken from a cache in the data folder or else from
 * the network. Both download methods look in the cache first, and on a miss pass the response
 * through the same unpacking and storing step. Unpacking decodes the Base64 of all entries at
 * once, while a picture is decoded when it is first asked for.
 */
#include "platform/device/AssetBundle.h"

#include "engine/core/Engine.h"
#include "engine/core/Json.h"
#include "engine/core/Text.h"
#include "engine/render/sprites/Sprite.h"
#include "platform/device/Crypto.h"
#include "platform/device/Files.h"
#include "platform/device/Http.h"

namespace platform {
namespace {

using namespace engine;

constexpr const char* CacheFolder = "bundles";
constexpr const char* HexDigits = "0123456789abcdef";

// Works with the lowest bit first, hence the reflected polynomial and the shift to the right. The
// register starts as all ones and is inverted at the end, so empty input gives 0.
uint32_t Crc32(std::string_view bytes) {
    constexpr uint32_t Polynomial = 0xEDB88320;
    uint32_t crc = ~0u;
    for (const char byte : bytes) {
        crc ^= static_cast<uint8_t>(byte);
        for (int bit = 0; bit < 8; ++bit) {
            crc = (crc >> 1) ^ ((crc & 1) != 0 ? Polynomial : 0);
        }
    }
    return ~crc;
}

/// Nothing when the run has no data folder, or the hash names no version.
std::optional<std::filesystem::path> CachePathOf(const AssetBundle::Source& source) {
    const std::filesystem::path dataFolder = Engine::Current().Options().dataFolder;
    // Hexadecimal digits hold no slash or dot, so the hash stays a single name inside the cache
    // folder. Capital digits do not pass, which leaves such a bundle uncached.
    const bool isHexadecimal = source.hash.find_first_not_of(HexDigits) == std::string::npos;
    // Zeros alone name no version, nor does an empty hash, where the search finds nothing either.
    const bool isBlank = source.hash.find_first_not_of('0') == std::string::npos;
    if (dataFolder.empty() || !isHexadecimal || isBlank) {
        return std::nullopt;
    }
    return dataFolder / CacheFolder / source.hash;
}

AssetBundle::Result Unpack(const AssetBundle::Source& source, const std::string& bytes) {
    if (source.crc != 0 && Crc32(bytes) != source.crc) {
        return {.error = "The bundle's checksum is wrong"};
    }
    try {
        const Json root = Json::Parse(bytes);
        Map<std::string, std::string> files;
        for (const auto& [name, file] : root.Members()) {
            files.Set(ToLower(name), crypto::FromBase64(file.AsText()));
        }
        return {.bundle = New<AssetBundle>(std::move(files))};
    } catch (const std::exception& error) {
        return {.error = error.what()};
    }
}

Ref<AssetBundle> FindInCache(const AssetBundle::Source& source) {
    const auto path = CachePathOf(source);
    const auto bytes = path ? files::Read(*path) : std::nullopt;
    // A cached file that does not unpack gives a null bundle, so the caller downloads it again.
    return bytes ? Unpack(source, *bytes).bundle : nullptr;
}

AssetBundle::Result Receive(const AssetBundle::Source& source, const HttpResponse& response) {
    if (response.HasFailed()) {
        return {.error = response.Error()};
    }
    AssetBundle::Result result = Unpack(source, response.body);
    // Stored only after it has unpacked, so a broken response does not enter the cache.
    if (const auto path = CachePathOf(source); path && result.bundle) {
        files::WriteAtomically(*path, response.body);
    }
    return result;
}

} // namespace

RoutineOf<AssetBundle::Result> AssetBundle::Download(Source source) {
    if (const Ref<AssetBundle> cached = FindInCache(source)) {
        co_return Result{.bundle = cached};
    }
    const HttpResponse response = co_await Http::Get(source.url);
    co_return Receive(source, response);
}

AssetBundle::Result AssetBundle::DownloadNow(const Source& source) {
    if (const Ref<AssetBundle> cached = FindInCache(source)) {
        return {.bundle = cached};
    }
    return Receive(source, Http::GetNow(source.url));
}

Ref<Object> AssetBundle::LoadAsset(const std::string& name) {
    // Unpacking has put the stored names in lower case too, so capitals in the request do not
    // matter.
    const std::string key = ToLower(name);
    if (!_files.Contains(key)) {
        return nullptr;
    }
    return _loaded.Contains(key) ? _loaded.At(key) : _loaded.Set(key, Sprite::Decode(key, _files.At(key)));
}

void AssetBundle::Unload(bool alsoLoadedAssets) {
    for (const auto& [name, asset] : _loaded) {
        if (alsoLoadedAssets && asset) {
            Retire(*asset);
        }
    }
    _loaded.Clear();
    _files.Clear();
}

} // namespace platform
