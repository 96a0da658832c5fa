#include "platform/kits/SocialKit.h"

#include "engine/core/Engine.h"
#include "engine/core/JsonMapper.h"
#include "engine/core/Log.h"

namespace platform {

using namespace engine;

namespace {

struct KitState {
    bool isInitialized = false;
};

} // namespace

void SocialKit::Initialize(const Action<>& onDone) {
    Engine::Current().Post([onDone] {
        PerRun<KitState>().isInitialized = true;
        onDone();
    });
}

bool SocialKit::IsInitialized() {
    return PerRun<KitState>().isInitialized;
}

void SocialKit::ActivateApp() {
    Log::Info("Social kit: the app is active");
}

void SocialKit::LogAppEvent(const std::string& name, std::optional<float> valueToSum,
                            const Map<std::string, std::string>& parameters) {
    Log::Info(fmt::format("Social kit: {} {} {}", name, ToJson(valueToSum).ToString(), ToJson(parameters).ToString()));
}

} // namespace platform
