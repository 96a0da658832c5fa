/*
 * Creates objects from JSON by their run-time type, and merges one value into another by writing
 * it as JSON and reading that over the target.
 */
#include "game/base/kernel/json/JsonSystem.h"

namespace game {

Ref<Object> JsonSystem::DeserializeObject(const TypeInfo& type, std::string_view rawData) {
    const Json json = Parse(rawData);
    if (json.IsNull()) {
        return nullptr;
    }
    const Ref<Object> object = type.Create();
    ReadObject(json, *object);
    return object;
}

void JsonSystem::Merge(const ValueType& type, const void* from, void* into) const {
    // Nulls are left out, so a member that is null in the source keeps its old value in the
    // target.
    const Json news = WriteValue(type, from, {.writesTypeNames = false, .writesNulls = false});
    if (!news.IsNull()) {
        ReadValue(news, type, into);
    }
}

REGISTER(DIJsonInstaller);

void DIJsonInstaller::InstallBindings(Container& container) {
    container.Bind<IJsonSystem>().To<JsonSystem>();
}

} // namespace game
