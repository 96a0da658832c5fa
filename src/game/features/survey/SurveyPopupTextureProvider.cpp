/*
 * Fetches a survey's banner files over HTTP, one routine for each file, and keeps the bytes by
 * file name. Initialize must come before LoadRaws, which reads the address, the survey id and the
 * file list from the config provider. Decoding waits until GetTextures is called.
 */
#include "game/features/survey/SurveyPopupTextureProvider.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/survey/GalvoraSurveyPopupConfigProvider.h"
#include "platform/device/Http.h"

namespace game {

void SurveyPopupTextureProvider::Initialize(const Ref<ISurveyPopupConfigProvider>& configProvider) {
    _configProvider = configProvider;
}

void SurveyPopupTextureProvider::LoadRaws() {
    const std::string folder = _configProvider->SurveyBaseUrl() + _configProvider->SurveyId() + "/";
    for (const std::string& fileName : _configProvider->SurveyBanners()) {
        StartRoutine(*this, Download(folder, fileName));
    }
}

List<Ref<Sprite>> SurveyPopupTextureProvider::GetTextures() const {
    List<Ref<Sprite>> textures;
    for (const auto& [fileName, bytes] : _raws) {
        // Decoding is repeated on each call, as no sprite is kept here.
        if (const Ref<Sprite> texture = Sprite::Decode(fileName, bytes)) {
            textures.Add(texture);
        }
    }
    return textures;
}

void SurveyPopupTextureProvider::Dispose() {
    // The routines stop before the map is cleared, or a late download could fill it again.
    StopAllRoutines(*this);
    _raws.Clear();
}

// Both strings come by value, because the coroutine still needs them after LoadRaws has returned.
Routine SurveyPopupTextureProvider::Download(std::string folder, std::string fileName) {
    const platform::HttpResponse response = co_await platform::Http::Get(folder + fileName);
    if (response.HasFailed()) {
        Debug::LogError("#Survey Popup# Some error ocurred while loading texture from " + folder +
                        ". Error: " + response.Error());
    } else {
        _raws.Set(fileName, response.body);
    }
}

} // namespace game
