#include "game/features/minigames/pirates/views/PirateChestDarkeners.h"

#include "engine/render/Material.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/render/text/WorldLabel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/Tools.h"

namespace game {
namespace {

template <class T>
Ref<T> Find(const Component& darkener, const char* what) {
    const Ref<T> found = darkener.GetComponent<T>();
    if (!found) {
        Debug::LogErrorFormat("No {} found on {}", what, darkener.GetNode().Name());
    }
    return found;
}

} // namespace

DESCRIBE(PirateChestColorDarkener) {
    FIELDS(_darkenFactor);
}

Color PirateChestColorDarkener::ColorWhen(bool darkened) const {
    return darkened ? Darken(_defaultColor, _darkenFactor) : _defaultColor;
}

REGISTER(PirateChestImageDarkener);

void PirateChestImageDarkener::Initialize() {
    _image = Find<SpriteRenderer>(*this, "image");
    if (_image) {
        _defaultColor = _image->GetColor();
    }
}

void PirateChestImageDarkener::SetDarkened(bool darkened) {
    if (_image) {
        _image->SetColor(ColorWhen(darkened));
    }
}

REGISTER(PirateChestLabelDarkener);

void PirateChestLabelDarkener::Initialize() {
    _text = Find<WorldLabel>(*this, "label");
    if (_text) {
        _defaultColor = _text->GetColor();
    }
}

void PirateChestLabelDarkener::SetDarkened(bool darkened) {
    if (_text) {
        _text->SetColor(ColorWhen(darkened));
    }
}

REGISTER(PirateChestParticleSystemStartColorDarkener);

void PirateChestParticleSystemStartColorDarkener::Initialize() {
    _particleSystem = Find<ParticleSystem>(*this, "particle system");
    if (_particleSystem) {
        _defaultColor = _particleSystem->StartColor();
    }
}

void PirateChestParticleSystemStartColorDarkener::SetDarkened(bool darkened) {
    if (_particleSystem) {
        _particleSystem->SetStartColor(ColorWhen(darkened));
    }
}

DESCRIBE(PirateChestMaterialDarkener) {
    FIELDS(_darkenedMaterial);
    OPTIONAL_FIELDS(_defaultMaterial);
}

Ref<Material> PirateChestMaterialDarkener::MaterialWhen(bool darkened) const {
    return darkened ? _darkenedMaterial : _defaultMaterial;
}

REGISTER(PirateChestParticleSystemMaterialDarkener);

void PirateChestParticleSystemMaterialDarkener::Initialize() {
    _particleSystem = Find<ParticleSystem>(*this, "particle system");
    if (_particleSystem) {
        _defaultMaterial = _particleSystem->GetMaterial();
    }
}

void PirateChestParticleSystemMaterialDarkener::SetDarkened(bool darkened) {
    if (_particleSystem) {
        _particleSystem->SetMaterial(MaterialWhen(darkened));
    }
}

REGISTER(PirateChestSingleMeshDarkener);

void PirateChestSingleMeshDarkener::Initialize() {
    _mesh = Find<MeshRenderer>(*this, "mesh");
    if (_mesh) {
        _defaultMaterial = _mesh->GetMaterial();
    }
}

void PirateChestSingleMeshDarkener::SetDarkened(bool darkened) {
    if (_mesh) {
        _mesh->SetMaterial(MaterialWhen(darkened));
    }
}

REGISTER(PirateChestChildrenMeshDarkener);

void PirateChestChildrenMeshDarkener::Initialize() {
    _meshes = GetNode().GetComponentsInChildren<MeshRenderer>(Inactive::Include);
}

void PirateChestChildrenMeshDarkener::SetDarkened(bool darkened) {
    for (const Ref<MeshRenderer>& mesh : _meshes) {
        mesh->SetMaterial(MaterialWhen(darkened));
    }
}

} // namespace game
