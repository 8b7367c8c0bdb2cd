/*
 * Copies a subtree in two passes. The first duplicates objects and components from the top down,
 * noting each original with its twin in one dictionary; the second goes through the fields of the
 * copied components and uses that dictionary to swap references. Only then is the copy put into a
 * tree, so hooks that run on entry already see the copied references. Destroyed children and
 * components are left out.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Velmora.Engine.Routines;

namespace Velmora.Engine.Scenes;

public sealed partial class SceneObject
{
    /// <summary>
    /// Copies the object with everything below it and its settings under <paramref name="parent"/>, or under the
    /// original's parent. References inside the copied tree lead to the copies. Listeners are not copied.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        // Compares by identity, so a component with its own Equals can't be taken for another.
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = Duplicate(copies);
        // Has to wait for the whole tree: a field may refer to an object that is duplicated later
        // than its owner.
        foreach (var pair in copies)
            if (pair.Value is Component component) ComponentCopy.Redirect(component, copies);

        // With no parent given, the copy of a live root becomes a root too, while that of a root
        // still being built stays detached.
        var home = parent ?? Parent;
        if (home is not null) home.Add(copy);
        else if (IsLive) World.Add(copy);
        return copy;
    }

    private SceneObject Duplicate(Dictionary<object, object> copies)
    {
        // Sets the field, since the Active setter would already call Life.Refresh on the
        // half-built copy.
        var copy = new SceneObject(Name, Rect.Given) { DrawOrder = DrawOrder, _active = _active };
        copy.Rect.Scale = Rect.Scale;
        copy.Rect.Rotation = Rect.Rotation;
        copies[this] = copy;
        copies[Rect] = copy.Rect;
        foreach (var component in _components.Where(component => !component.Destroyed))
        {
            var twin = ComponentCopy.Of(component);
            copies[component] = twin;
            twin.AttachTo(copy);
            copy._components.Add(twin);
        }

        foreach (var child in _children.Where(child => !child.Destroyed))
        {
            var twin = child.Duplicate(copies);
            twin.Parent = copy;
            copy._children.Add(twin);
        }

        return copy;
    }

    private static class ComponentCopy
    {
        /// <summary>
        /// The method is protected, hence reflection. It copies shallowly: until Redirect, a twin
        /// shares its lists and listeners with the original.
        /// </summary>
        private static readonly MethodInfo Clone =
            typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;

        private static readonly ConditionalWeakTable<Type, FieldInfo[]> Fields = [];

        public static Component Of(Component original)
        {
            var copy = (Component)Clone.Invoke(original, null)!;
            copy.AttachTo(null);
            copy.IsRunning = copy.WasCreated = copy.HadFirstUpdate = false;
            return copy;
        }

        /// <summary>Lets references, and lists of them, lead into the copied tree, and leaves the original its listeners.</summary>
        public static void Redirect(Component component, Dictionary<object, object> copies)
        {
            foreach (var field in Fields.GetValue(component.GetType(), FieldsOf))
            {
                var value = field.GetValue(component);
                if (value is null) continue;
                // A reference that leads out of the copied tree has no entry and stays as it is.
                if (copies.TryGetValue(value, out var twin)) field.SetValue(component, twin);
                else if (value is IList list && Copied(list, copies) is { } own) field.SetValue(component, own);
                else if (value is IListenerList listeners) field.SetValue(component, listeners.Empty());
                else if (value is Routine) field.SetValue(component, null);
            }
        }

        private static IList? Copied(IList list, Dictionary<object, object> copies)
        {
            var type = list.GetType();
            if (!type.IsArray && !(type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))) return null;
            var own = type.IsArray ? (IList)((Array)list).Clone() : (IList)Activator.CreateInstance(type, list)!;
            // With a inside the tree and x outside, [a, x] becomes [twin of a, x].
            for (var i = 0; i < own.Count; i++)
                if (own[i] is { } item && copies.TryGetValue(item, out var twin)) own[i] = twin;
            return own;
        }

        private static FieldInfo[] FieldsOf(Type type)
        {
            var all = new List<FieldInfo>();
            // GetFields leaves out private fields of base classes, so each level is asked for its
            // own.
            for (var level = type; level is not null && level != typeof(Component); level = level.BaseType)
            {
                all.AddRange(level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                    .Where(field => !field.FieldType.IsValueType && field.FieldType != typeof(string)));
            }

            return [.. all];
        }
    }
}
