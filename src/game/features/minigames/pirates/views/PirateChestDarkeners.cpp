/*
 * Switches parts of a chest between their normal and darkened looks, by dimming a colour or
 * swapping a material. Two base classes choose the look, and a template joins either of them to
 * one type of component through a getter and a setter passed as template arguments. Initialize
 * must run before SetDarkened, because it finds the components to change.
 */
#include "game/features/minigames/pirates/views/PirateChestDarkeners.h"

#include "engine/render/Material.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/render/text/WorldLabel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/Tools.h"

namespace game {

/// Dims a colour.
class PirateChestColorDarkener : public Component, public IPirateChestDarkenerComponent {
public:
    static void Describe(Type<PirateChestColorDarkener>& type) { FIELDS(_darkenFactor); }

protected:
    void SetDefault(Color color) { _defaultColor = color; }
    // Works from the stored default and not from the colour now showing, so darkening twice looks
    // the same as darkening once.
    Color LookWhen(bool darkened) const { return darkened ? Darken(_defaultColor, _darkenFactor) : _defaultColor; }

private:
    Color _defaultColor;
    float _darkenFactor = 0.5f;
};

/// Changes a material.
class PirateChestMaterialDarkener : public Component, public IPirateChestDarkenerComponent {
public:
    static void Describe(Type<PirateChestMaterialDarkener>& type) {
        FIELDS(_darkenedMaterial);
        // Optional, because the template overwrites it with the target's own material. The
        // darkener for child meshes has no such step and relies on this field being filled.
        OPTIONAL_FIELDS(_defaultMaterial);
    }

protected:
    void SetDefault(const Ref<Material>& material) { _defaultMaterial = material; }
    const Ref<Material>& LookWhen(bool darkened) const { return darkened ? _darkenedMaterial : _defaultMaterial; }

private:
    Ref<Material> _defaultMaterial;
    Ref<Material> _darkenedMaterial;
};

/// Does so to a component of its own node.
template <class Darkener, class Target, auto getLook, auto setLook>
class PirateChestDarkenerOf : public Darkener {
public:
    explicit PirateChestDarkenerOf(const char* targetName) : _targetName(targetName) {}

    void Initialize() override {
        // The template keyword is needed because GetComponent is a member template of a base that
        // depends on a template parameter.
        _target = this->template GetComponent<Target>();
        if (_target) {
            // Whatever the target shows at this moment becomes its normal look, so this must run
            // before anything has darkened it.
            this->SetDefault(((*_target).*getLook)());
        } else {
            Debug::LogErrorFormat("No {} found on {}", _targetName, this->GetNode().Name());
        }
    }

    void SetDarkened(bool darkened) override {
        // A missing target was logged by Initialize, and is passed over here.
        if (_target) {
            ((*_target).*setLook)(this->LookWhen(darkened));
        }
    }

private:
    // Only the pointer is kept, so the text must outlive the component, as the literals passed
    // below do.
    const char* _targetName;
    Ref<Target> _target;
};

class PirateChestImageDarkener : public PirateChestDarkenerOf<PirateChestColorDarkener, SpriteRenderer,
                                                              &SpriteRenderer::GetColor, &SpriteRenderer::SetColor> {
public:
    PirateChestImageDarkener() : PirateChestDarkenerOf("image") {}
};

class PirateChestLabelDarkener
    : public PirateChestDarkenerOf<PirateChestColorDarkener, WorldLabel, &WorldLabel::GetColor, &WorldLabel::SetColor> {
public:
    PirateChestLabelDarkener() : PirateChestDarkenerOf("label") {}
};

class PirateChestParticleSystemStartColorDarkener
    : public PirateChestDarkenerOf<PirateChestColorDarkener, ParticleSystem, &ParticleSystem::StartColor,
                                   &ParticleSystem::SetStartColor> {
public:
    PirateChestParticleSystemStartColorDarkener() : PirateChestDarkenerOf("particle system") {}
};

// Works on the same kind of component as the darkener above, but swaps its material and leaves the
// start colour alone.
class PirateChestParticleSystemMaterialDarkener
    : public PirateChestDarkenerOf<PirateChestMaterialDarkener, ParticleSystem, &ParticleSystem::GetMaterial,
                                   &ParticleSystem::SetMaterial> {
public:
    PirateChestParticleSystemMaterialDarkener() : PirateChestDarkenerOf("particle system") {}
};

class PirateChestSingleMeshDarkener
    : public PirateChestDarkenerOf<PirateChestMaterialDarkener, MeshRenderer, &MeshRenderer::GetMaterial,
                                   &MeshRenderer::SetMaterial> {
public:
    PirateChestSingleMeshDarkener() : PirateChestDarkenerOf("mesh") {}
};

// Stands apart from the template because it drives many targets. All of its meshes get the same
// two materials, and their own are not recorded as the default.
class PirateChestChildrenMeshDarkener : public PirateChestMaterialDarkener {
public:
    // Inactive meshes are included, so one that is switched on later already has the right
    // material. The list is taken once, and meshes added afterwards are not in it.
    void Initialize() override { _meshes = GetNode().GetComponentsInChildren<MeshRenderer>(Inactive::Include); }

    void SetDarkened(bool darkened) override {
        for (const Ref<MeshRenderer>& mesh : _meshes) {
            mesh->SetMaterial(LookWhen(darkened));
        }
    }

private:
    List<Ref<MeshRenderer>> _meshes;
};

REGISTER(PirateChestColorDarkener);
REGISTER(PirateChestMaterialDarkener);
REGISTER(PirateChestImageDarkener);
REGISTER(PirateChestLabelDarkener);
REGISTER(PirateChestParticleSystemStartColorDarkener);
REGISTER(PirateChestParticleSystemMaterialDarkener);
REGISTER(PirateChestSingleMeshDarkener);
REGISTER(PirateChestChildrenMeshDarkener);

} // namespace game
