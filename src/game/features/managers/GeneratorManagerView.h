#pragma once

#include "game/Game.h"

namespace engine {
class Animator;
}

namespace game {

/// A manager's figure in the park. It works while its manager empties the ride's vault, and idles otherwise.
class GeneratorManagerView : public Component {
public:
    static void Describe(Type<GeneratorManagerView>& type);

    void Initialize();
    void Dispose() {}

    const std::string& Id() const { return _id; }
    void SetId(const std::string& managerId) { _id = managerId; }

    void ShowAsVaultAutoActive() { SetIsWorking(true); }
    void ShowAsVaultAutoInactive() { SetIsWorking(false); }
    void DoCollectAnimation();

private:
    void SetIsWorking(bool isWorking);

    std::string _id;
    Ref<Animator> _animator;
    bool _active = false;
};

} // namespace game
