/*
 * Keeps a tree of objects and the state of their components in step. Changes to the tree or to an
 * active flag end in Refresh, which first works out scene and activity from the top down and then
 * lets the components react. Destruction has two stages: Destroy only queues the object, and the
 * scene later calls DestroyNow, which switches the tree off, finishes its components and cuts its
 * links. Changes to the tree raise a shared version number, by which searches elsewhere can tell
 * that their results are out of date.
 */
#include "engine/core/SceneObject.h"

#include "engine/core/Scene.h"

#include <algorithm>
#include <stdexcept>
#include <utility>

namespace engine {

Scene& SceneObject::GetScene() const {
    if (!_scene)
        throw std::logic_error(name + " is in no scene");
    return *_scene;
}

void SceneObject::ThrowMissing(std::string_view type) const {
    throw std::logic_error(name + " has no " + std::string(ShortName(type)));
}

void SceneObject::SetActive(bool active) {
    _isActive = active;
    Refresh();
}

// Removes destroyed children all at once: one by one would be slow for thousands of them.
const std::vector<std::shared_ptr<SceneObject>>& SceneObject::GetChildren() const {
    // DestroyNow sets this flag on the parent. Clearing it here makes further calls cheap until
    // another child is destroyed.
    if (std::exchange(_hasDestroyedChildren, false))
        std::erase_if(_children, [](const auto& child) { return child->IsDestroyed(); });
    return _children;
}

SceneObject& SceneObject::AddChild(std::string name) {
    const auto child = std::make_shared<SceneObject>(std::move(name));
    Attach(child, AsLast);
    child->Refresh();
    return *child;
}

SceneObject* SceneObject::FindChild(std::string_view path) const {
    // For Arm/Hand, this is Arm, and the child looks for Hand. Only the first child with a
    // matching name is searched, not later ones of the same name.
    const std::string_view first = path.substr(0, path.find('/'));
    for (const auto& child : GetChildren())
        if (child->name == first)
            return first == path ? child.get() : child->FindChild(path.substr(first.size() + 1));
    return nullptr;
}

void SceneObject::SetParent(SceneObject& parent, std::size_t index) {
    if (IsDestroyed() || parent.IsDestroyed())
        throw std::logic_error(name + " or its new parent is destroyed");
    // Starts at the new parent itself. A loop in the tree would make RefreshTree recurse without
    // end. The checks come before Detach, so a refused move changes nothing.
    for (const SceneObject* above = &parent; above; above = above->_parent)
        if (above == this)
            throw std::invalid_argument(name + " cannot be moved below itself");
    const SceneObject* before = _parent;
    // The index counts the children without this object: moving A to 1 in A, B, C gives B, A, C.
    parent.Attach(Detach(), index);
    Refresh();
    if (before && before != &parent)
        before->TellChildrenChange();
    parent.TellChildrenChange();
}

void SceneObject::SetParentInPlace(SceneObject& parent, std::size_t index) {
    // These must be read before the move, because Detach cuts the transform from its old parent.
    const Vec3 position = transform.GetWorldPosition();
    const Vec3 scale = transform.GetWorldScale();
    const float rotation = transform.GetWorldRotation();
    SetParent(parent, index);
    transform.SetWorldPosition(position);
    transform.SetWorldScale(scale);
    transform.SetWorldRotation(rotation);
}

void SceneObject::TellChildrenChange() const {
    // Loops over a copy, because a callback may add or remove components, which would invalidate
    // iterators of the original list.
    if (!IsTemplate())
        for (const auto& component : std::vector(_components))
            component->Call(&Component::OnChildrenChange, "OnChildrenChange");
}

void SceneObject::Destroy() {
    // Calling this twice before the removal queues the object twice; Scene::RemoveDestroyed skips
    // the second entry.
    if (!IsDestroyed())
        GetScene().DestroyLater(*this);
}

Component& SceneObject::Add(std::shared_ptr<Component> component) {
    Component& added = *component;
    added._owner = this;
    _components.push_back(std::move(component));
    // On an inactive object the component isn't created yet. Refresh does that once the object is
    // active.
    if (_isActiveInHierarchy) {
        added.EnsureCreated();
        added.RefreshActive();
    }
    return added;
}

void SceneObject::Remove(const Component& component) {
    ++Scene::_treeVersion;
    std::erase_if(_components, [&](const auto& other) { return other.get() == &component; });
}

void SceneObject::Attach(std::shared_ptr<SceneObject> child, std::size_t index) {
    child->_parent = this;
    child->transform.SetParent(&transform);
    // Any index beyond the end puts the child last. GetChildren drops destroyed children first, so
    // the index counts only the remaining ones.
    index = std::min(index, GetChildren().size());
    _children.insert(_children.begin() + index, std::move(child));
}

std::shared_ptr<SceneObject> SceneObject::Detach() {
    // Holds the object while it leaves the parent's list, which may own the last other reference.
    const auto self = std::static_pointer_cast<SceneObject>(shared_from_this());
    ++Scene::_treeVersion;
    if (_parent)
        std::erase(_parent->_children, self);
    _parent = nullptr;
    transform._parent = nullptr;
    transform.Change();
    return self;
}

// Updates the whole tree before the first callback, because callbacks may change the tree.
void SceneObject::Refresh() {
    ++Scene::_treeVersion;
    std::vector<Component*> components;
    RefreshTree(components);
    // Checks each component again, because creating an earlier one may have destroyed or switched
    // off this one's object. All are created before the first RefreshActive.
    for (Component* component : components)
        if (!component->IsDestroyed() && component->GetOwner().IsActiveInHierarchy())
            component->EnsureCreated();
    for (Component* component : components)
        component->RefreshActive();
}

void SceneObject::RefreshTree(std::vector<Component*>& components) {
    if (_parent)
        _scene = _parent->_scene;
    // Reads the parent's fresh result, so parents must come before children. An object whose own
    // flag is on stays inactive below an inactive parent.
    const bool isActive = _scene && _isActive && (!_parent || _parent->_isActiveInHierarchy);
    if (!std::exchange(_isActiveInHierarchy, isActive))
        transform.SkipInterpolation();  // Objects that were switched on mustn't glide from an old position.
    if (_scene)
        for (const auto& component : _components)
            components.push_back(component.get());
    for (const auto& child : GetChildren())
        child->RefreshTree(components);
}

void SceneObject::DestroyNow() {
    // Switching off comes first, while the scene link still exists. After that the whole tree is
    // inactive, so the search must include inactive components.
    SetActive(false);
    for (Component* component : FindAllInChildren<Component>(Inactive::Include))
        component->Finish();
    if (_parent) {
        _parent->_hasDestroyedChildren = true;
        // Lets the scene clean up the parent's list later, in one go. This must happen before
        // EndTree clears both pointers.
        _scene->_parentsOfDestroyed.push_back(_parent);
    }
    EndTree();
}

// Cuts all links of a destroyed tree, so that code that still refers to its objects can't activate them.
void SceneObject::EndTree() {
    for (const auto& component : _components)
        component->EndLife();
    for (const auto& child : GetChildren())
        child->EndTree();
    EndLife();
    _scene = nullptr;
    _isActiveInHierarchy = false;
    _parent = nullptr;
    transform._parent = nullptr;
    transform.Change();
}

}
