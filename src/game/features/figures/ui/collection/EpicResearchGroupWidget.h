#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class MarketSystem;

/// A shelf of the collection: the figures of one ride, or of one category.
class EpicResearchGroupWidget : public BaseWidget {
public:
    static constexpr const char* EVENTS_CATEGORY = "EVENTS";

    static void Describe(Type<EpicResearchGroupWidget>& type);

    void SetResearchGroup(const std::string& id, bool hasShopAssociated, int categoryIndex);

    /// A ride's shelf shows once the ride has been built.
    void RefreshVisuals();

    Node& GetContainerTransform() const { return *_researchesWidgetParent; }
    int CategoryIndex() const { return _categoryIndex; }

private:
    Inject<MarketSystem> _marketSystem;
    Ref<Label> _titleLabel;
    Ref<Node> _researchesWidgetParent;
    std::string _groupId;
    bool _hasShopAssociated = false;
    int _categoryIndex = 0;
};

} // namespace game
