namespace Velmora.Engine.Scenes;

public sealed partial class SceneObject
{
    /// <summary>The first component of a type on this object, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found && !component.Destroyed) return found;
        return null;
    }

    /// <summary>The component of a type on this object; an error that names the object when there is none.</summary>
    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}.");

    /// <summary>The first component of a type on this object or below it, inactive objects included.</summary>
    public T? GetBelow<T>() where T : class => AllBelow<T>().FirstOrDefault();

    /// <summary>All components of a type on this object and below it, in tree order, inactive objects included.</summary>
    public IEnumerable<T> AllBelow<T>() where T : class
    {
        foreach (var item in Tree())
        {
            foreach (var component in item._components.ToArray())
                if (component is T found && !component.Destroyed) yield return found;
        }
    }

    /// <summary>The first component of a type on this object or the nearest ancestor that has one.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var item = this; item is not null; item = item.Parent)
            if (item.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The other object is this one or lies below it.</summary>
    public bool Holds(SceneObject? other)
    {
        while (other is not null && other != this) other = other.Parent;
        return other is not null;
    }

    /// <summary>A descendant by its path from here, as in "Scroll/Viewport/Content", or null.</summary>
    public SceneObject? Find(string path)
    {
        var item = this;
        foreach (var name in path.Split('/'))
        {
            item = item._children.Find(child => child.Name == name && !child.Destroyed);
            if (item is null) return null;
        }

        return item;
    }

    /// <summary>A descendant by its path; an error that names both when there is none.</summary>
    public SceneObject Child(string path) =>
        Find(path) ?? throw new InvalidOperationException($"\"{Path}\" has no \"{path}\" below it.");

    /// <summary>The first object of a name anywhere below this one, inactive ones included.</summary>
    public SceneObject? FindBelow(string name) => Tree().Skip(1).FirstOrDefault(item => item.Name == name);

    /// <summary>The names from the root down to this object, joined by "/".</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>This object and all below it that are alive, parents before children.</summary>
    public IEnumerable<SceneObject> Tree()
    {
        if (Destroyed) yield break;
        yield return this;
        foreach (var child in _children.ToArray())
        {
            foreach (var item in child.Tree()) yield return item;
        }
    }
}
