/*
 * Turns variables named after a menu into changes to that menu's nodes. CustomizeMenu splits each
 * name into a path and an id, walks the path down the node tree, and resolves the customizer bound
 * under the id, which then applies the value to the node it is given. InstallBindings must have
 * run on the container that is passed in, or the ids resolve to nothing and are logged as errors.
 * The customizers keep no state, and skip a node that lacks the component they change.
 */
#include "game/base/frameworks/menus/Customizers.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/LanguageUtil.h"

namespace game {
namespace {

/// The pieces between the separators, without the empty ones.
List<std::string> Pieces(std::string_view text, std::string_view separator) {
    List<std::string> pieces;
    while (!text.empty()) {
        // With no separator left, find returns npos, and the minimum turns that into the whole
        // remaining text.
        const size_t end = std::min(text.find(separator), text.size());
        if (end > 0) {
            pieces.Add(std::string(text.substr(0, end)));
        }
        // For "EN::Hello;;ES::Hola" split at ";;", the first pass takes 9 characters and drops 11.
        // The second takes the last 8 and would drop 10, so the count is clamped to 8: removing
        // more than is there is undefined.
        text.remove_prefix(std::min(end + separator.size(), text.size()));
    }
    return pieces;
}

class CustomizerBase : public ICustomizer {
protected:
    /// A colour is exactly "RRGGBBAA".
    static void Recolor(const Ref<Graphic>& graphic, const GameVariableModel& variable) {
        constexpr size_t Digits = 8;
        const std::string value = variable.GetAsString();
        // The value carries no "#" of its own: "FF8800CC" passes, while "FF8800" and "#FF8800CC"
        // are ignored. Eight characters that do not parse leave the present colour in place.
        if (graphic && value.size() == Digits) {
            graphic->SetColor(Color::Parse("#" + value).value_or(graphic->GetColor()));
        }
    }
};

class CustomizerImageColor : public CustomizerBase {
public:
    void ApplyVariableTo(Node& target, const GameVariableModel& variable) override {
        Recolor(target.GetComponent<Image>(), variable);
    }
};

class CustomizerLabelColor : public CustomizerBase {
public:
    void ApplyVariableTo(Node& target, const GameVariableModel& variable) override {
        Recolor(target.GetComponent<Label>(), variable);
    }
};

class CustomizerImageSprite : public CustomizerBase {
public:
    void ApplyVariableTo(Node& target, const GameVariableModel& variable) override {
        if (const Ref<Image> image = target.GetComponent<Image>()) {
            image->SetSprite(variable.GetAsSprite(image->GetSprite()));
        }
    }
};

/// Of "EN::Hello;;ES::Hola", writes the text in the device's language, or else the English one.
class CustomizerLabelText : public CustomizerBase {
public:
    void ApplyVariableTo(Node& target, const GameVariableModel& variable) override {
        const LanguageCode language = LanguageUtil::GetLanguageCode(LanguageUtil::GetDeviceLanguage());
        const std::string value = variable.GetAsString();
        // Only the first two letters of the language code's name count, and they must match the
        // entry's prefix exactly, including case.
        std::optional<std::string> text = TextIn(value, std::string(EnumName(language)).substr(0, 2));
        if (!text) {
            text = TextIn(value, "EN");
        }
        // With neither the device's language nor English in the value, the label keeps its text.
        if (const Ref<Label> label = target.GetComponent<Label>(); label && text) {
            label->SetText(*text);
        }
    }

private:
    static std::optional<std::string> TextIn(const std::string& value, const std::string& language) {
        for (const std::string& entry : Pieces(value, ";;")) {
            const List<std::string> pieces = Pieces(entry, "::");
            // Pieces drops empty parts, so "ES::" yields one piece and is passed over, which lets
            // the English text step in.
            if (pieces.Count() >= 2 && pieces[0] == language) {
                return pieces[1];
            }
        }
        return std::nullopt;
    }
};

/// Follows "Menu.Child.Grandchild" down from the menu; empty when it leads nowhere.
Ref<Node> FindElement(Node& menu, const std::string& path) {
    const List<std::string> names = Split(path, '.');
    // Variables are looked up by prefix, so a menu "ShopMenu" may also be offered
    // "ShopMenuOld.Title"; comparing the whole first name rejects it. A path must name at least
    // one child, so the menu's own node cannot be a target.
    if (names.Count() < 2 || names[0] != menu.Name()) {
        return nullptr;
    }
    Ref<Node> element = menu;
    // Level 0 is the menu itself. For "ShopMenu.Header.Title", level 1 finds Header among the
    // menu's children and level 2 finds Title among Header's. A missing child empties the element
    // and ends the walk.
    for (int level = 1; element && level < names.Count(); ++level) {
        element =
            element->Children().FindOrDefault([&](const Ref<Node>& child) { return child->Name() == names[level]; });
    }
    return element;
}

} // namespace

void CustomizeMenu(Node& menu, const Ref<IGameDynamicModel>& dynamicModel, const Ref<Container>& container) {
    if (!dynamicModel || !container) {
        return;
    }
    for (const Ref<GameVariableModel>& variable : dynamicModel->GetVariablesStartingWith(menu.Name())) {
        // "ShopMenu.Header.Title+ImageColor" gives the path and then the id. A name without "+"
        // gives a single part and is skipped silently, as is a path that leads nowhere.
        const List<std::string> pathAndId = Split(variable->Name, '+');
        const Ref<Node> element = pathAndId.Count() < 2 ? nullptr : FindElement(menu, pathAndId[0]);
        if (!element) {
            continue;
        }
        // Resolved only once the element is found, so an unknown id is logged only for a path that
        // exists in this menu.
        if (const Ref<ICustomizer> customizer = container->TryResolve<ICustomizer>(pathAndId[1])) {
            customizer->ApplyVariableTo(*element, *variable);
        } else {
            Debug::LogError("I can't find customizer for " + pathAndId[1]);
        }
    }
}

void CustomizersInstaller::InstallBindings(Container& container) {
    // These ids are what variables carry after the "+", so renaming one cuts off the variables
    // that use it.
    container.Bind<ICustomizer>().To<CustomizerImageColor>().WithId("ImageColor");
    container.Bind<ICustomizer>().To<CustomizerImageSprite>().WithId("ImageSprite");
    container.Bind<ICustomizer>().To<CustomizerLabelText>().WithId("LabelText");
    container.Bind<ICustomizer>().To<CustomizerLabelColor>().WithId("LabelColor");
}

} // namespace game
