#pragma once

#include "engine/animation/ClipPlayer.h"
#include "engine/render/Camera.h"
#include "engine/render/MeshRenderer.h"
#include "game/base/kernel/collections/SerializableDictionary.h"

namespace game {

class MarketSystem;
class PremiumResearchSystem;

/// The scenery that figures stand in on one island.
struct ResearchBase {
    static void Describe(Type<ResearchBase>& type);

    const std::string& Id() const { return _id; }

    std::string _id;
    Ref<Node> _base;
};

/// Films the figure of a premium research on its pedestal, for a menu to show.
class EpicResearchCamera : public Component {
public:
    static constexpr const char* DEFAULT_ISLAND_ID = "main";

    static void Describe(Type<EpicResearchCamera>& type);

    void Initialize();
    void Show(const std::string& epicResearchID, bool isGreyScale);
    void Hide();
    Ref<RenderTexture> GetRenderTexture() const;

private:
    void ShowBase(const Ref<Node>& shown);
    void SetFigure(const std::string& epicResearchID, bool isGreyScale);
    void Paint(int tier, bool isGreyScale);
    void Clean();

    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Ref<Camera> _epicResearchCamera;
    SerializableDictionary<std::string, ResearchBase> _researchBases;
    Ref<Material> _toonMaterialColor;
    Ref<Material> _toonMaterialGrey;

    // One for each tier.
    Array<Ref<ClipPlayer>> _tierContainers;
    Array<Ref<MeshRenderer>> _tierContainersRenderers;
    Array<Ref<Material>> _shadowColorMaterials;
    Array<Ref<Material>> _shadowGreyMaterials;

    Ref<Node> _figure;
};

} // namespace game
