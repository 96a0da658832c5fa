#pragma once

#include "engine/scene/Scene.h"
#include "game/base/kernel/utils/ColorLibrary.h"

namespace game {

/// Binds the colours that code asks for by key.
class DIColorLibraryInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIColorLibraryInstaller>& type);

    void InstallBindings(Container& container) override { container.Bind<IColorLibrary>().ToInstance(colorLibrary); }

private:
    Ref<ColorLibrary> colorLibrary;
};

} // namespace game
