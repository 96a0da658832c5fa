#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class ISpecialRideBonusUIModel : public virtual Object {
public:
    /// For the whole park rather than one ride.
    virtual bool IsGlobal() const = 0;
};

class ISpecialRideSkinUIModel : public virtual Object {};

/// A bonus that a level of a legendary ride grants.
class SpecialRideBonusWidget : public BaseWidgetOf<ISpecialRideBonusUIModel> {};

/// A look that a level of a legendary ride brings.
class SpecialRideSkinWidget : public BaseWidgetOf<ISpecialRideSkinUIModel> {};

class SpecialRideBonusWidgetsPool : public WidgetPool<SpecialRideBonusWidget, ISpecialRideBonusUIModel> {};
class SpecialRideSkinWidgetsPool : public WidgetPool<SpecialRideSkinWidget, ISpecialRideSkinUIModel> {};

} // namespace game
