#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class ISurveyPopupConfigProvider;

/// Downloads a survey's banners in the background. One that fails is logged, and is missing.
class ISurveyPopupTextureProvider : public virtual Object {
public:
    virtual void Initialize(const Ref<ISurveyPopupConfigProvider>& configProvider) = 0;
    virtual void LoadRaws() = 0;
    /// The files that have arrived, by name.
    virtual const Map<std::string, std::string>& Raws() const = 0;
    /// With two there is a choice.
    bool Ready() const { return Raws().Count() > 1; }
    /// Each is named after its file. A file that is no picture is left out.
    virtual List<Ref<Sprite>> GetTextures() const = 0;
    virtual void Dispose() = 0;
};

class SurveyPopupTextureProvider : public ISurveyPopupTextureProvider {
public:
    void Initialize(const Ref<ISurveyPopupConfigProvider>& configProvider) override;
    void LoadRaws() override;
    const Map<std::string, std::string>& Raws() const override { return _raws; }
    List<Ref<Sprite>> GetTextures() const override;
    void Dispose() override;

private:
    Routine Download(std::string folder, std::string fileName);

    Ref<ISurveyPopupConfigProvider> _configProvider;
    Map<std::string, std::string> _raws;
};

} // namespace game
