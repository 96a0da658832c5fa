#pragma once

#include "game/features/figures/ui/collection/EpicResearchMenuWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class SceneObjectPool;

/// A list of figures, of which those that are owned come first.
class EpicResearchMenuGroup : public BaseWidget {
public:
    static void Describe(Type<EpicResearchMenuGroup>& type);

    /// Takes effect when the widgets are next created.
    void SetData(const List<std::string>& ids) { _researchesIDs = ids; }

    void CreateResearchMenuWidgets();
    void UnloadResearchMenuWidgets() { _researchWidgets.ReturnAll(); }
    void ResetWidgets();

    /// Also forgets the ids.
    void UnloadWidgets();

    void Refresh();

protected:
    void DisposeInternal() override { UnloadWidgets(); }

private:
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _researchMenuGroupParent;
    std::string _poolString;
    PooledWidgets<EpicResearchMenuWidget> _researchWidgets;
    List<std::string> _researchesIDs;
};

} // namespace game
