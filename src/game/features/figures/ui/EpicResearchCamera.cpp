/*
 * Stages one research figure at a time for a camera whose target texture others can fetch. Show
 * removes the last figure, switches on the base of the current island, then loads the figure into
 * the container of its tier, paints it and plays the container's clip. Hide switches the node off
 * and destroys the figure. Initialize has to come first, as it prepares the bases that Show looks
 * up.
 */
#include "game/features/figures/ui/EpicResearchCamera.h"

#include "engine/render/Material.h"
#include "engine/scene/Assets.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr const char* FigureFolder = "Galvora/Figures3D/";

/// The part of a figure that takes the tier's shadow material.
constexpr const char* ShadowName = "Shadow";

Ref<Node> LoadFigure(const std::string& id) {
    const std::string exact = FigureFolder + id;
    const std::string lowerCase = FigureFolder + ToLower(id);
    // The id is tried as written and then in lower case, so a prefab is found under either
    // spelling.
    for (const std::string& address : {exact, lowerCase}) {
        if (Assets::HasPrefab(address)) {
            return Assets::Load<Node>(address);
        }
    }
    Debug::LogErrorFormat("The research {} has no figure at {} or {}", id, exact, lowerCase);
    return nullptr;
}

} // namespace

DESCRIBE(ResearchBase) {
    FIELDS(_id, _base);
}

DESCRIBE(EpicResearchCamera) {
    INJECT(_marketSystem, _premiumResearchSystem);
    FIELDS(_epicResearchCamera, _researchBases, _toonMaterialColor, _toonMaterialGrey, _tierContainers,
           _tierContainersRenderers, _shadowColorMaterials, _shadowGreyMaterials);
}

void EpicResearchCamera::Initialize() {
    _researchBases.Initialize();
    // No base equals null, so this hides them all until Show picks one.
    ShowBase(nullptr);
}

void EpicResearchCamera::Show(const std::string& epicResearchID, bool isGreyScale) {
    // Removing the old figure first lets Show be called again without a Hide in between.
    Clean();
    GetNode().SetActive(true);
    const std::string& islandId = _marketSystem->Model()->currentIslandId;
    // An island without a base of its own uses the default one, so the list must hold an entry for
    // it.
    ShowBase(_researchBases.GetValue(_researchBases.Contains(islandId) ? islandId : DEFAULT_ISLAND_ID)._base);
    SetFigure(epicResearchID, isGreyScale);
}

void EpicResearchCamera::Hide() {
    GetNode().SetActive(false);
    Clean();
}

Ref<RenderTexture> EpicResearchCamera::GetRenderTexture() const {
    return _epicResearchCamera ? _epicResearchCamera->TargetTexture() : nullptr;
}

void EpicResearchCamera::ShowBase(const Ref<Node>& shown) {
    for (const ResearchBase& base : _researchBases.Values()) {
        base._base->SetActive(base._base == shown);
    }
}

void EpicResearchCamera::SetFigure(const std::string& epicResearchID, bool isGreyScale) {
    const Ref<Node> prefab = LoadFigure(epicResearchID);
    // Without a prefab the base is still shown, but the containers stay as they were and nothing
    // is played.
    if (!prefab) {
        return;
    }
    const int researchTier = _premiumResearchSystem->GetResearchStaticModel(epicResearchID)->tier;
    // Keeps the tier a valid index: with three containers, tier 5 uses index 2 and a negative tier
    // uses 0.
    const int tier = Clamp(researchTier, 0, _tierContainers.Count() - 1);
    const Ref<ClipPlayer> container = _tierContainers[tier];
    for (const Ref<ClipPlayer>& candidate : _tierContainers) {
        candidate->GetNode().SetActive(candidate == container);
    }

    _figure = Instantiate(prefab, container->GetNode());
    // Position and scale saved in the prefab are overridden so the figure sits at the container's
    // origin; its rotation is kept.
    _figure->SetLocalPosition({0, 0, 0});
    _figure->SetLocalScale({1, 1, 1});
    // Has to follow the instantiation, because Paint walks through the renderers of the current
    // figure.
    Paint(tier, isGreyScale);
    container->Play();
}

void EpicResearchCamera::Paint(int tier, bool isGreyScale) {
    const Ref<Material> toon = isGreyScale ? _toonMaterialGrey : _toonMaterialColor;
    const Ref<Material> shadow = ArrayUtils::SafeGet(isGreyScale ? _shadowGreyMaterials : _shadowColorMaterials, tier);
    for (const Ref<MeshRenderer>& renderer : _figure->GetComponentsInChildren<MeshRenderer>()) {
        renderer->SetMaterial(renderer->GetNode().Name() == ShadowName ? shadow : toon);
    }
    // The container is painted to match the figure. Its renderer shares the tier's index, so both
    // lists must be kept in the same order and length.
    _tierContainersRenderers[tier]->SetMaterial(toon);
}

void EpicResearchCamera::Clean() {
    // The member is emptied before the node is destroyed, so a second Clean finds nothing to do.
    if (const Ref<Node> figure = std::exchange(_figure, nullptr)) {
        Destroy(*figure);
    }
}

} // namespace game
