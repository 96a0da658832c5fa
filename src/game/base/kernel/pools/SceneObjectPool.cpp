/*
 * Keeps the instances of each template in a list under the template's name, whether lent or not,
 * and tells them apart only by the node being active. Init has to run first, since it fills both
 * maps in which lending and purging look a kind up. Lending activates a free instance or makes one
 * more; giving back deactivates it.
 */
#include "game/base/kernel/pools/SceneObjectPool.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

namespace {

bool IsFree(const Ref<Node>& object) {
    return object && !object->IsActiveSelf();
}

} // namespace

DESCRIBE(SceneObjectPool) {
    INJECT(_container);
    FIELDS(templates, cantidadMinima, poolPosition, includeInPurge);
}

void SceneObjectPool::Init() {
    if (std::exchange(_initialized, true)) {
        return;
    }
    for (int index = 0; index < templates.Count(); ++index) {
        const std::string kind = templates[index]->Name();
        // Of two templates with the same name the first wins, and the minimum of the second goes
        // unused.
        if (name2index.Contains(kind)) {
            continue;
        }
        name2index.Add(kind, index);
        List<Ref<Node>> instances;
        while (instances.Count() < MinimumOf(index)) {
            instances.Add(CreateInstance(index))->SetActive(false);
        }
        objetos.Add(kind, instances);
    }
}

Ref<Node> SceneObjectPool::getObject(const std::string& kind) {
    const int* index = name2index.Find(kind);
    if (!index) {
        Debug::LogError("Couldn't find object with type " + kind);
        return nullptr;
    }
    Ref<Node> object = objetos.At(kind).FindOrDefault(IsFree);
    if (!object) {
        object = CreateInstance(*index);
        objetos.At(kind).Add(object);
    }
    object->SetActive(true);
    return object;
}

void SceneObjectPool::unloadObject(const Ref<Node>& object) {
    object->SetActive(false);
    object->SetParent(GetNode());
    object->SetPosition(poolPosition);
}

void SceneObjectPool::Purge() {
    for (auto& [kind, instances] : objetos) {
        if (!includeInPurge.Contains(kind)) {
            continue;
        }
        const int minimum = MinimumOf(name2index.At(kind));
        // Lent instances count towards the minimum: of 5 with 3 lent and a minimum of 2, both free
        // ones go and 3 stay. After a removal the index stands still, as the next instance has
        // moved into its place.
        for (int index = 0; index < instances.Count() && instances.Count() > minimum;) {
            if (IsFree(instances[index])) {
                Destroy(*instances.TakeAt(index));
            } else {
                ++index;
            }
        }
    }
}

Ref<Node> SceneObjectPool::CreateInstance(int templateIndex) {
    const Ref<Node> instance = Instantiate(templates[templateIndex], GetNode(), _container);
    instance->SetPosition(poolPosition);
    return instance;
}

int SceneObjectPool::MinimumOf(int templateIndex) const {
    // A template past the end of the array gets no instances ahead of need.
    return cantidadMinima.HasIndex(templateIndex) ? cantidadMinima[templateIndex] : 0;
}

} // namespace game
