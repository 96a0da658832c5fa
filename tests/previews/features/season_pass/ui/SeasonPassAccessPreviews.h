#pragma once

#include "game/features/season_pass/ui/SeasonPassAccessWidget.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the widget without a park.
class TestSeasonPassAccessWidgetUIModel : public ISeasonPassAccessWidgetUIModel {
public:
    static void Describe(Type<TestSeasonPassAccessWidgetUIModel>& type);

    int TimeLeft() const override { return timeLeft; }
    Ref<Sprite> Icon() const override;

    int timeLeft = 0;
    Ref<Sprite> icon;
};

} // namespace game
