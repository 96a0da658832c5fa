#include "engine/input/Input.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/assets/FromBundleProvider.h"
#include "game/base/services/assets/IAssetProvider.h"

namespace game {

enum class eTestAsset { TestCube, TestSphere, TestCapsule };
ENUM_NAMES(eTestAsset, TestCube, TestSphere, TestCapsule);

/// A developer's exercise for the bundles: it copies an asset every few seconds. The key 1 releases what a scene has
/// loaded, and the key 2 the latest copy's asset.
class AtlasBundleTester : public Component {
public:
    static void Describe(Type<AtlasBundleTester>& type);

protected:
    void OnEnable() override {
        Input::SetWantsText(true);
        Input::TextTyped().Add({this, &AtlasBundleTester::OnTyped});
    }

    void OnDisable() override {
        Input::SetWantsText(false);
        Input::TextTyped().RemoveAllOf(this);
    }

private:
    void OnUpdate() override {
        time += Time::DeltaTime();
        if (time <= maxTime) {
            return;
        }
        time = 0;
        const Ref<Node> copy = Instantiate(assetProvider->ProvideResourceByName<Node>(EnumName(asset)));
        copy->SetParent(parent, Keep::World);
        gos.Add(copy);
    }

    void OnTyped(const std::string& text) {
        if (text == "1") {
            bus->Notify(ExitSceneEvent{});
        } else if (text == "2" && !gos.IsEmpty()) {
            assetProvider->UnloadResource(gos.TakeLast()->Name());
        }
    }

    Inject<IAssetProvider> assetProvider;
    Inject<IMessageBus> bus;
    float maxTime = 5; ///< In seconds.
    Ref<Node> parent;
    eTestAsset asset = eTestAsset::TestCube;
    float time = 0;
    List<Ref<Node>> gos;
};

DESCRIBE(AtlasBundleTester) {
    INJECT(assetProvider, bus);
    FIELDS(maxTime, parent, asset);
}

} // namespace game
