using System.Numerics;
using Skyline.Engine.Composition;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;

namespace Skyline.Engine.Scenes;

/// <summary>Makes, finds and ends the objects of the running game, and loads scenes by name.</summary>
public sealed class SceneManager
{
    private readonly Dictionary<string, Func<IEnumerable<SceneObject>>> _builders = [];
    private readonly Stack<List<Component>> _freeLists = new();
    private readonly Queue<SceneObject> _doomed = new();
    private readonly Runtime _runtime;

    internal SceneManager(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.StepCallbacks, () => Walks.Walk(Callbacks.Step));
        runtime.On(FramePhase.FrameCallbacks, () => Walks.Walk(Callbacks.Frame));
        runtime.On(FramePhase.LateCallbacks, () => Walks.Walk(Callbacks.LateFrame));
        runtime.On(FramePhase.Sweep, Sweep);
        runtime.On(FramePhase.Sweep, Walks.Compact);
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
        Empty(Current);
        Current = new Scene(name);
        var roots = build().ToArray();
        Array.ForEach(roots, root => root.Join(Current));
        Array.ForEach(roots, root => Prepare(root, Injector));
        Array.ForEach(roots, static root => root.Live());
        Settle(roots);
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
            tree.Join(scene ?? Current);
        }

        Prepare(tree, inject ? injector ?? Injector : null);
        tree.Live();
        Settle(tree);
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

        root.Join(scene);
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

    /// <summary>Marks a tree as destroyed; its last callbacks come with the next sweep.</summary>
    internal void Doom(SceneObject root)
    {
        var components = Rent();
        root.Doom(components);
        components.ForEach(static component => component.StopSequences());
        Return(components);
        _doomed.Enqueue(root);
    }

    /// <summary>Brings trees in line with their switches: all that is due is created, then all is enabled or disabled.</summary>
    internal void Settle(params ReadOnlySpan<SceneObject> roots)
    {
        var affected = Rent();
        foreach (var root in roots)
        {
            root.Switch(affected);
        }

        affected.ForEach(static component => component.CreateIfDue());
        affected.ForEach(static component => component.SwitchIfDue());
        Return(affected);
    }

    /// <summary>Ends every object, those that outlive scenes too, so that the game can begin anew.</summary>
    public void Clear()
    {
        End();
        _runtime.Cameras.PlaceOutput();
    }

    /// <summary>Ends every object with its last callbacks.</summary>
    internal void End()
    {
        Empty(Current);
        Empty(Lasting);
        Current = new Scene("");
    }

    private static void Prepare(SceneObject tree, IInjector? injector)
    {
        try
        {
            while (tree.Prepare(injector))
            {
                // Injected components may have added further ones.
            }
        }
        catch
        {
            tree.Destroy();
            throw;
        }
    }

    private void Empty(Scene scene)
    {
        // Last callbacks may leave new objects behind; those that do so for ever must not hold up the game.
        for (var round = 0; round < 10 && scene.Roots.Count > 0; round++)
        {
            foreach (var root in scene.Roots)
            {
                root.Destroy();
            }

            Sweep();
        }

        if (scene.Roots.Count > 0)
        {
            Log.Error($"'{scene.Roots[0]}' of the scene '{scene.Name}' comes back whenever it is destroyed");
        }
    }

    /// <summary>Runs the last callbacks of all that was destroyed, also of what these callbacks destroy.</summary>
    private void Sweep()
    {
        while (_doomed.TryDequeue(out var root))
        {
            var ending = Rent();
            root.BeginEnd(ending);
            ending.ForEach(static component => component.SwitchIfDue());
            ending.ForEach(static component => component.End());
            root.Finish();
            Return(ending);
        }
    }

    private List<Component> Rent() => _freeLists.TryPop(out var list) ? list : [];

    private void Return(List<Component> list)
    {
        list.Clear();
        _freeLists.Push(list);
    }
}
