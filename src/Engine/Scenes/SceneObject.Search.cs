namespace Skyline.Engine.Scenes;

/// <content>Finds components and objects around this one.</content>
public sealed partial class SceneObject
{
    /// <summary>The first component of a class or interface on this very object.</summary>
    public T? Get<T>() where T : class
    {
        if (!IsAlive)
        {
            return null;
        }

        foreach (var component in _components)
        {
            if (component is T found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The component of a class or interface, which must be there.</summary>
    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{Name}' has no {typeof(T).Name}.");

    /// <summary>The first component of a type on this object or its descendants, parents first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var child in Children)
        {
            if ((includeInactive || child.IsActive) && child.GetInChildren<T>(includeInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>Collects all components of a type on this object and its descendants, parents first.</summary>
    public void CollectInChildren<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (!IsAlive)
        {
            return;
        }

        foreach (var component in _components)
        {
            if (component is T found)
            {
                into.Add(found);
            }
        }

        foreach (var child in Children)
        {
            if (includeInactive || child.IsActive)
            {
                child.CollectInChildren(into, includeInactive);
            }
        }
    }

    /// <summary>The first component of a class or interface on this object or the nearest parent that has one.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var ancestor = this; ancestor is not null; ancestor = ancestor.Parent)
        {
            if (ancestor.Get<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The first descendant with that name.</summary>
    public SceneObject? FindDescendant(string name)
    {
        foreach (var child in Children)
        {
            if (child.Name == name)
            {
                return child;
            }

            if (child.FindDescendant(name) is { } found)
            {
                return found;
            }
        }

        return null;
    }
}
