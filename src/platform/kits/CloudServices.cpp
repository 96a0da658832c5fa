#include "platform/kits/CloudServices.h"

#include "engine/core/Engine.h"

namespace platform {

CloudServices& CloudServices::Default() {
    return engine::PerRun<CloudServices>();
}

void CloudServices::CheckDependencies(const engine::Action<Status>& onChecked) {
    engine::Engine::Current().Post([this, onChecked] { onChecked(status); });
}

} // namespace platform
