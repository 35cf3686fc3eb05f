using System.Numerics;
using Skyline.Engine.Composition;
using Skyline.Engine.Running;

namespace Skyline.Engine.Scenes;

/// <summary>Makes, finds and ends the objects of the running game, and loads scenes by name.</summary>
public sealed class SceneManager
{
    private readonly Dictionary<string, Func<IEnumerable<SceneObject>>> _builders = [];
    private readonly Stack<List<Component>> _freeLists = new();
    private readonly List<SceneObject> _doomed = [];
    private readonly Runtime _runtime;

    internal SceneManager(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.StepCallbacks, () => Walks.Walk(Callbacks.Step));
        runtime.On(FramePhase.FrameCallbacks, () => Walks.Walk(Callbacks.Frame));
        runtime.On(FramePhase.LateCallbacks, () => Walks.Walk(Callbacks.LateFrame));
        runtime.On(FramePhase.Sweep, Sweep);
    }

    /// <summary>The loaded scene; objects without a parent belong to it.</summary>
    public Scene Current { get; private set; } = new("");

    /// <summary>What outlives scene changes: services' objects, pools, the root of all windows.</summary>
    public Scene Lasting { get; } = new("Lasting");

    /// <summary>Fills components with what they ask for; none means that nothing is injected.</summary>
    public IInjector? Injector { get; set; }

    internal CallbackWalks Walks { get; } = new();

    /// <summary>Declares a scene: its name and the function that builds its root objects.</summary>
    public void Declare(string name, Func<IEnumerable<SceneObject>> build) => _builders[name] = build;

    /// <summary>
    /// Replaces the current scene: the old objects go with their callbacks; the new ones are built, all injected,
    /// then created and enabled; then the wait ends.
    /// </summary>
    public async Task LoadAsync(string name)
    {
        if (!_builders.TryGetValue(name, out var build))
        {
            throw new ArgumentException($"There is no scene named '{name}'.");
        }

        await _runtime.Tasks.NextFrame();
        foreach (var root in Current.Roots.ToArray())
        {
            root.Destroy();
        }

        Sweep();
        var scene = new Scene(name);
        var roots = build().ToArray();
        Current = scene;
        Array.ForEach(roots, root => Join(root, scene));
        if (Injector is { } injector)
        {
            Array.ForEach(roots, root => InjectTree(root, injector));
        }

        Array.ForEach(roots, static root => root.Live());
        Array.ForEach(roots, static root => root.Settle());
    }

    /// <summary>
    /// Brings a tree built by hand into the game: below a parent, else into the given or the current scene.
    /// All its components are injected, by the given or the game's injector, then created and enabled where active,
    /// before the call returns.
    /// </summary>
    public SceneObject Place(
        SceneObject tree, SceneObject? parent = null, Scene? scene = null, bool inject = true, IInjector? injector = null)
    {
        if (parent is not null)
        {
            tree.SetParent(parent, keepWorld: false);
        }
        else if (tree.Parent is null)
        {
            Join(tree, scene ?? Current);
        }

        if (inject && (injector ?? Injector) is { } chosen)
        {
            InjectTree(tree, chosen);
        }

        tree.Live();
        tree.Settle();
        return tree;
    }

    /// <summary>
    /// Makes an instance of a template. Made inactive, its created callbacks wait for its first activation,
    /// and its maker can configure it in between.
    /// </summary>
    public T Make<T>(
        ITemplate<T> template, Vector3? position = null, Quaternion? rotation = null, SceneObject? parent = null,
        bool active = true, Scene? scene = null, bool inject = true, IInjector? injector = null) where T : class
    {
        var tree = template.Build();
        tree.IsActive = active && tree.IsActive;
        if (parent is not null)
        {
            tree.SetParent(parent, keepWorld: false);
        }

        if (position is { } p)
        {
            tree.Position = p;
        }

        if (rotation is { } r)
        {
            tree.Rotation = r;
        }

        Place(tree, parent, scene, inject, injector);
        return template.MainOf(tree);
    }

    /// <summary>Moves a root object, with all below it, from one scene to another.</summary>
    public void Move(SceneObject root, Scene scene)
    {
        if (root.Parent is not null)
        {
            throw new InvalidOperationException($"'{root.Name}' hangs below '{root.Parent.Name}': only root objects can change scenes.");
        }

        root.Scene?.Remove(root);
        Join(root, scene);
    }

    /// <summary>The first active component of a class or interface in the loaded scenes.</summary>
    public T? Find<T>() where T : class
    {
        return In(Current) ?? In(Lasting);

        static T? In(Scene scene)
        {
            foreach (var root in scene.Roots)
            {
                if (root.IsActive && root.GetBelow<T>() is { } found)
                {
                    return found;
                }
            }

            return null;
        }
    }

    /// <summary>All components of a class or interface in the loaded scenes.</summary>
    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Current.Roots.Concat(Lasting.Roots))
        {
            if (includeInactive || root.IsActive)
            {
                root.CollectBelow(found, includeInactive);
            }
        }

        return found;
    }

    internal void Inject(Component component) => Injector?.Inject(component);

    internal void Bury(SceneObject root) => _doomed.Add(root);

    internal List<Component> RentComponents() => _freeLists.TryPop(out var list) ? list : [];

    internal void ReturnComponents(List<Component> list)
    {
        list.Clear();
        _freeLists.Push(list);
    }

    /// <summary>Ends every object that was destroyed, also those that are destroyed by these last callbacks.</summary>
    internal void Sweep()
    {
        for (var i = 0; i < _doomed.Count; i++)
        {
            _doomed[i].End();
        }

        _doomed.Clear();
    }

    internal void End()
    {
        foreach (var root in Current.Roots.Concat(Lasting.Roots).ToArray())
        {
            root.Destroy();
        }

        Sweep();
    }

    private static void Join(SceneObject root, Scene scene)
    {
        root.Enter(scene);
        scene.Add(root);
    }

    private static void InjectTree(SceneObject tree, IInjector injector)
    {
        foreach (var component in tree.Components.ToArray())
        {
            injector.Inject(component);
        }

        foreach (var child in tree.Children.ToArray())
        {
            InjectTree(child, injector);
        }
    }
}
