#pragma once

#include "game/Game.h"

namespace game {

class SceneController;

enum class LOAD_TYPE { SYNC, ADDITIVE_SYNC, ASYNC, ADDITIVE_ASYNC };
ENUM_NAMES(LOAD_TYPE, SYNC, ADDITIVE_SYNC, ASYNC, ADDITIVE_ASYNC);

/// A scene that the kernel can enter.
class SceneModel : public virtual Object {
public:
    static void Describe(Type<SceneModel>& type);

    bool IsAsync() const { return loadType == LOAD_TYPE::ASYNC || loadType == LOAD_TYPE::ADDITIVE_ASYNC; }
    bool IsAdditive() const { return loadType == LOAD_TYPE::ADDITIVE_SYNC || loadType == LOAD_TYPE::ADDITIVE_ASYNC; }

    /// Empty while the scene is not loaded.
    Ref<SceneController> GetSceneController() const;

    std::string sceneName;
    int id = 0;
    std::string sceneControllerName;
    bool secondary = false; ///< Entered beside the main scene.
    LOAD_TYPE loadType = LOAD_TYPE::ASYNC;
    float loadProgress = 0;
};

/// The app's scenes, and the limits after which it restarts.
class KernelSettings : public virtual Object {
public:
    static void Describe(Type<KernelSettings>& type);

    /// Each is empty when there is no such scene.
    Ref<SceneModel> GetSceneById(int id) const;
    Ref<SceneModel> GetSceneByName(const std::string& name) const;

    /// 0 when there is no such scene.
    int GetSceneIndexById(int id) const;

    /// From 1 up, the seconds that offline income takes to have passed; 0 means the real time.
    static constexpr int forceTimeElapsed = 0;

    Array<Ref<SceneModel>> scenes;
    int initialSceneId = 0;
    float maxMinimizedDuration = 60;  ///< In seconds.
    float maxInactivityDuration = 60; ///< In seconds.
    bool BlockCallOnInvalidSession = true;
};

} // namespace game
