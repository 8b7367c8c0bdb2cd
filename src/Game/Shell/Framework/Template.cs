using System.Reflection;

namespace Velmora.Game.Shell.Framework;

/// <summary>A screen that can be made again and again. Everything about it stands beside its component.</summary>
public sealed record Template(UIUnitsNames Unit, string Name, Type Component, Func<SceneObject> Build)
{
    /// <summary>All templates of the game; only the list is made here, no tree.</summary>
    public static IReadOnlyList<Template> All { get; } =
    [
        .. typeof(Template).Assembly.GetTypes()
            .Select(type => (type, mark: type.GetCustomAttribute<TemplateAttribute>()))
            .Where(found => found.mark is not null)
            .Select(found => Of(found.type, found.mark!)),
    ];

    /// <summary>Makes a live copy below a parent. Its created and enabled hooks have run when this returns.</summary>
    public SceneObject Instantiate(SceneObject parent)
    {
        var root = Build();
        if (root.Get<Page>() is { } page) page.unitName = Unit;
        parent.Add(root);
        return root;
    }

    private static Template Of(Type type, TemplateAttribute mark)
    {
        var build = type.GetMethod("Build", BindingFlags.Static | BindingFlags.Public, [])
            ?? throw new InvalidOperationException($"{type.Name} is marked as a template but has no public static Build().");
        return new Template(mark.Unit, mark.Name, mark.Component, build.CreateDelegate<Func<SceneObject>>());
    }
}
