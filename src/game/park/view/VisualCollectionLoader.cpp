#include "game/park/view/VisualCollectionLoader.h"

#include "engine/core/Content.h"
#include "engine/scene/Assets.h"
#include "game/base/kernel/diagnostics/Debug.h"

#include <filesystem>

namespace game {

namespace {

/// Puts a separator between the two, unless the first is empty or ends with one.
std::string Joined(const std::string& first, char separator, const std::string& second) {
    return first.empty() || first.ends_with(separator) ? first + second : first + separator + second;
}

} // namespace

DESCRIBE(VisualCollectionLoader) {
    INJECT_OPTIONAL(container);
}

VisualCollectionLoader::VisualCollectionLoader(std::string folder, std::string visualPrefix, const Ref<Node>& parent)
    : folderPath(std::move(folder)),
      prefix(std::move(visualPrefix)),
      containerInScene(parent),
      _instanceInScene(parent->Children().FindOrDefault([&](const Ref<Node>& child) {
          // One that has just been unloaded stays, inactive, until the end of the frame.
          return child->IsActiveSelf() && Contains(child->Name(), prefix);
      })) {}

VisualCollectionLoader::Result VisualCollectionLoader::TryLoad(const std::string& suffix) {
    if (IsCurrentVisualInScene(suffix)) {
        return {false, _instanceInScene};
    }
    Unload();

    const std::string address = AddressOf(suffix);
    if (!Assets::HasPrefab(address)) {
        Debug::LogError("No visual was found for the key " + address);
        return {};
    }
    const bool isLoaded = Guarded(address, [&] {
        _instanceInScene = Instantiate(Assets::Load<Node>(address), containerInScene, container);
        _instanceInScene->SetLocalPosition({});
        _instanceInScene->SetLocalRotation(NoRotation);
        _instanceInScene->SetName(NameOf(suffix));
    });
    return {isLoaded, _instanceInScene};
}

bool VisualCollectionLoader::IsCurrentVisualInScene(const std::string& suffix) const {
    return _instanceInScene && _instanceInScene->Name() == NameOf(suffix);
}

void VisualCollectionLoader::Unload() {
    if (const Ref<Node> instance = std::exchange(_instanceInScene, nullptr)) {
        instance->SetActive(false);
        Destroy(*instance);
    }
}

std::string VisualCollectionLoader::NameOf(const std::string& suffix) const {
    return Joined(prefix, '_', suffix);
}

std::string VisualCollectionLoader::AddressOf(const std::string& suffix) const {
    return Joined(folderPath, '/', NameOf(suffix));
}

DESCRIBE(VisualFolderData) {
    FIELDS(folderPath, visualsPrefix, visualNames);
}

void VisualFolderData::OnFolderChanged(const std::string& path) {
    const List<std::string> visuals = Content::Files("prefabs/" + path, ".xml").Select([](const std::string& file) {
        return std::filesystem::path(file).stem().string();
    });
    visualsPrefix = FindPrefix(visuals);
    visualNames = visuals.Select([&](const std::string& name) { return Replace(name, visualsPrefix, ""); });
}

std::string VisualFolderData::FindPrefix(const List<std::string>& visuals) {
    if (visuals.IsEmpty()) {
        return {};
    }
    std::string common = visuals.First();
    if (visuals.Count() == 1) {
        return common.substr(0, common.rfind('_') + 1);
    }
    for (const std::string& name : visuals) {
        common.erase(std::ranges::mismatch(common, name).in1, common.end());
    }
    // "Park_01" and "Park_02" share a zero that belongs to their numbers.
    if (common.ends_with('0')) {
        common.pop_back();
    }
    return common;
}

void VisualCollectionLoaderModuleInstaller::InstallBindings(Container& container) {
    container.Bind<VisualCollectionLoader::Factory>();
}

} // namespace game
