#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game {

class Kernel;
class Menu;

/// What covers the screen while the kernel changes scenes. It keeps the progress of the load.
class LoadingScreen : public Component {
public:
    static void Describe(Type<LoadingScreen>& type);

    virtual void OnInAnimationStart();

    /// Tells the kernel that the screen is covered.
    virtual void OnInAnimationFinish();
    virtual void OnOutAnimationStart();

    virtual Tween Show();
    virtual Tween Hide();

    void AddProgress(float newProgress) { SetProgress(progress + newProgress); }
    void SetProgress(float newProgress);
    virtual void RefreshProgressUI() {}

    float progress = 0;     ///< From 0 to 1.
    Weak<Menu> loadingMenu; ///< A menu that stays over the screen, if there is one.

protected:
    Inject<Kernel> _kernel;

private:
    Tween SetActiveInSequence(bool isActive);
};

/// A loading screen that just appears and disappears.
class DefaultLoadingScreen : public LoadingScreen {};

} // namespace game
