#pragma once

#include "game/Game.h"

namespace game {

/// Keeps, under one node, the one visual of a collection that is wanted now, such as a ride's present stage.
/// With the folder "rides" and the prefix "Wheel", the suffix "2" is the prefab "rides/Wheel_2".
class VisualCollectionLoader : public virtual Object {
public:
    using Factory = engine::Factory<VisualCollectionLoader>;

    struct Result {
        bool isNew = false;
        Ref<Node> instance; ///< Empty when there is no such visual.
    };

    static void Describe(Type<VisualCollectionLoader>& type);

    /// Adopts a visual that the node holds already.
    VisualCollectionLoader(std::string folder, std::string visualPrefix, const Ref<Node>& parent);

    /// Makes the visual of a suffix the one in the scene, in place of the one that was there.
    Result TryLoad(const std::string& suffix);
    bool IsCurrentVisualInScene(const std::string& suffix) const;
    Ref<Node> InstanceInScene() const { return _instanceInScene; }

    void Unload();
    void Dispose() { Unload(); }

private:
    std::string NameOf(const std::string& suffix) const;
    std::string AddressOf(const std::string& suffix) const;

    Inject<Container> container;
    std::string folderPath;
    std::string prefix;
    Weak<Node> containerInScene;
    Weak<Node> _instanceInScene;
};

/// The visuals that a folder of prefabs holds, as a common prefix and the names that follow it.
struct VisualFolderData {
    static void Describe(Type<VisualFolderData>& type);

    void OnFolderChanged(const std::string& path);
    void Refresh() { OnFolderChanged(folderPath); }
    static std::string FindPrefix(const List<std::string>& visuals);

    std::string folderPath;
    std::string visualsPrefix;
    Array<std::string> visualNames;
};

/// Binds the loader of visual collections.
struct VisualCollectionLoaderModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
