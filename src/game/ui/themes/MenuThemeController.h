/*
 * Maps a menu theme to the sprite, image type and optional material of its background. The entries
 * come from described fields, and callers get a copy of the one that matches.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Material;
class Sprite;
} // namespace engine

namespace game {

/// The colour themes of menus and offers. The server's tables name them by number, so the order stays.
enum class EMenuTheme {
    // Numbers count up from 0, so Blue is 1 and Purple 2. A theme put in the middle would shift
    // the numbers of those after it.
    Default,
    Blue,
    Purple,
    Orange,
    LightBlue,
    Blue2,
    Green,
    Atraction6,
    Atraction7,
    Atraction8,
    Atraction9,
    Atraction10,
    Atraction11,
    main,
    water,
    terror,
    Black,
    ChineseNewYear,
    StValentine,
    Spring,
    Easter,
    Summer,
    Fireworks,
    RotatingEvent,
    RotatingEventPurple,
    Prestige,
    Attraction13,
    ShopV3_PurpleOffer_Background,
    ShopV3_YellowOffer_Background,
    ShopV3_RedOffer_Background,
    ShopV3_PinkOffer_Background,
    Candy,
    Mythological
};
// Repeats the enumerators by hand, so a theme added to the enum needs its name here too.
ENUM_NAMES(EMenuTheme, Default, Blue, Purple, Orange, LightBlue, Blue2, Green, Atraction6, Atraction7, Atraction8,
           Atraction9, Atraction10, Atraction11, main, water, terror, Black, ChineseNewYear, StValentine, Spring,
           Easter, Summer, Fireworks, RotatingEvent, RotatingEventPurple, Prestige, Attraction13,
           ShopV3_PurpleOffer_Background, ShopV3_YellowOffer_Background, ShopV3_RedOffer_Background,
           ShopV3_PinkOffer_Background, Candy, Mythological);

/// Holds the background of each theme.
class MenuThemeController : public Component {
public:
    enum class ImageType { Sliced, Tiled };

    struct ThemeSetup {
        static void Describe(Type<ThemeSetup>& type);

        EMenuTheme theme = EMenuTheme::Default;
        Ref<Sprite> backgroundImage;
        ImageType imageType = ImageType::Sliced;
        // The one optional field of an entry, so it may be empty.
        Ref<Material> material;
    };

    static void Describe(Type<MenuThemeController>& type);

    // Only raises the flag: FindSetup reads the list whether or not this has run.
    void Initialize() { _isInitialized = true; }
    bool IsInitialized() const { return _isInitialized; }

    /// An empty one for a theme that has none.
    ThemeSetup FindSetup(EMenuTheme theme) const;

private:
    List<ThemeSetup> _setup;
    bool _isInitialized = false;
};
ENUM_NAMES(MenuThemeController::ImageType, Sliced, Tiled);

} // namespace game
