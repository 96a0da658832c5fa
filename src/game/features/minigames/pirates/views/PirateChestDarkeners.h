#pragma once

#include "game/Game.h"

namespace engine {
class Material;
class MeshRenderer;
class ParticleSystem;
class SpriteRenderer;
class WorldLabel;
}

namespace game {

/// Dims one piece of a chest that the player has not picked.
class IPirateChestDarkenerComponent : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void SetDarkened(bool darkened) = 0;
};

/// Dims a colour.
class PirateChestColorDarkener : public Component, public IPirateChestDarkenerComponent {
public:
    static void Describe(Type<PirateChestColorDarkener>& type);

protected:
    Color ColorWhen(bool darkened) const;

    Color _defaultColor;

private:
    float _darkenFactor = 0.5f;
};

class PirateChestImageDarkener : public PirateChestColorDarkener {
public:
    void Initialize() override;
    void SetDarkened(bool darkened) override;

private:
    Ref<SpriteRenderer> _image;
};

class PirateChestLabelDarkener : public PirateChestColorDarkener {
public:
    void Initialize() override;
    void SetDarkened(bool darkened) override;

private:
    Ref<WorldLabel> _text;
};

class PirateChestParticleSystemStartColorDarkener : public PirateChestColorDarkener {
public:
    void Initialize() override;
    void SetDarkened(bool darkened) override;

private:
    Ref<ParticleSystem> _particleSystem;
};

/// Changes a material.
class PirateChestMaterialDarkener : public Component, public IPirateChestDarkenerComponent {
public:
    static void Describe(Type<PirateChestMaterialDarkener>& type);

protected:
    Ref<Material> MaterialWhen(bool darkened) const;

    Ref<Material> _defaultMaterial;

private:
    Ref<Material> _darkenedMaterial;
};

class PirateChestParticleSystemMaterialDarkener : public PirateChestMaterialDarkener {
public:
    void Initialize() override;
    void SetDarkened(bool darkened) override;

private:
    Ref<ParticleSystem> _particleSystem;
};

class PirateChestSingleMeshDarkener : public PirateChestMaterialDarkener {
public:
    void Initialize() override;
    void SetDarkened(bool darkened) override;

private:
    Ref<MeshRenderer> _mesh;
};

class PirateChestChildrenMeshDarkener : public PirateChestMaterialDarkener {
public:
    void Initialize() override;
    void SetDarkened(bool darkened) override;

private:
    List<Ref<MeshRenderer>> _meshes;
};

} // namespace game
