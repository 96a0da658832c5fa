#pragma once

#include "game/Game.h"

namespace game {

class FairyView;
class MarketSystem;
class SceneObjectPool;
class UserModel;

/// One fairy, from the pool and back to it.
class FairyController : public virtual Object {
public:
    explicit FairyController(FairyView& view);

    void Initialize();
    void SpawnFairy();
    void StartMoving();

    /// Answers the node for the pool.
    Node& Dispose();

    Node& VisualObject() const;
    Vec3 WorldPosition() const;

private:
    Ref<FairyView> _view;
};

/// The fairies of the event's island: one for every free reward that the player has claimed.
class FairySystem : public virtual Object {
public:
    static void Describe(Type<FairySystem>& type);

    void Initialize();
    void RefreshActiveFairies();
    void Dispose();

    /// The id of the next fairy, and so the number of those that fly.
    int IdCounter() const { return _activeFairies.Count(); }

private:
    void CreateFairy();

    Inject<SceneObjectPool> _gameplayPool;
    Inject<MarketSystem> _marketSystem;
    Inject<UserModel> _userModel;
    List<Ref<FairyController>> _activeFairies;
};

/// Binds the fairies.
struct FairyInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
