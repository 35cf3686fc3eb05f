using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;

namespace Skyline.Engine.Scenes;

/// <summary>Instantiates, finds and destroys scene objects, and loads scenes by name.</summary>
public sealed class SceneManager
{
    private readonly Dictionary<string, Func<IEnumerable<SceneObject>>> _builders = [];
    private readonly Stack<List<Component>> _freeLists = new();
    private readonly Queue<SceneObject> _pendingDestroy = new();
    private readonly HashSet<Type> _componentTypes = [];
    private readonly Runtime _runtime;

    internal SceneManager(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.StepCallbacks, () => UpdateLists.Invoke(Callbacks.Step));
        runtime.On(FramePhase.FrameCallbacks, () => UpdateLists.Invoke(Callbacks.Frame));
        runtime.On(FramePhase.LateCallbacks, () => UpdateLists.Invoke(Callbacks.LateFrame));
        runtime.On(FramePhase.AfterCameras, () => UpdateLists.Invoke(Callbacks.AfterCameras));
        runtime.On(FramePhase.Cleanup, FlushDestroyed);
        runtime.On(FramePhase.Cleanup, UpdateLists.Compact);
    }

    /// <summary>The loaded scene; objects without a parent belong to it.</summary>
    public Scene Current { get; private set; } = new("");

    /// <summary>Objects that survive scene loads: services, pools, the UI root.</summary>
    public Scene Persistent { get; } = new("Lasting");

    /// <summary>Injects components' dependencies; null disables injection.</summary>
    public IInjector? Injector { get; set; }

    internal ComponentUpdateLists UpdateLists { get; } = new();

    /// <summary>Registers a scene by name with the function that builds its root objects.</summary>
    public void Register(string name, Func<IEnumerable<SceneObject>> build) => _builders[name] = build;

    /// <summary>Replaces the current scene: destroys the old objects, then builds, injects, creates and enables the new ones.</summary>
    public async Task LoadAsync(string name)
    {
        if (!_builders.TryGetValue(name, out var build))
        {
            throw new ArgumentException($"There is no scene named '{name}'.");
        }

        await _runtime.Tasks.NextFrame();
        DestroyAll(Current);
        Current = new Scene(name);
        var roots = build().ToArray();
        Array.ForEach(roots, root => root.JoinScene(Current));
        Array.ForEach(roots, root => InjectTree(root, Injector));
        Array.ForEach(roots, static root => root.MarkAlive());
        ApplyActiveState(roots);
    }

    /// <summary>
    /// Adds a hand-built tree under a parent, or else to the given or current scene. Its components are injected, and created and enabled
    /// if active, before the call returns.
    /// </summary>
    public SceneObject Add(
        SceneObject tree, SceneObject? parent = null, Scene? scene = null, bool inject = true, IInjector? injector = null)
    {
        if (parent is not null)
        {
            tree.SetParent(parent, keepWorld: false);
        }
        else if (tree.Parent is null)
        {
            tree.JoinScene(scene ?? Current);
        }

        InjectTree(tree, inject ? injector ?? Injector : null);
        tree.MarkAlive();
        ApplyActiveState(tree);
        return tree;
    }

    /// <summary>
    /// Instantiates a template. An inactive instance can be configured first: its created callbacks wait for its first activation.
    /// </summary>
    public T Instantiate<T>(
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

        Add(tree, parent, scene, inject, injector);
        return template.GetMainComponent(tree);
    }

    /// <summary>
    /// Builds an instance that joins no scene, on any thread: the first of its kind takes several times as long as the next.
    /// </summary>
    public static void WarmUp(ITemplate template)
    {
        var components = new List<Component>();
        template.Build().CollectInChildren(components, includeInactive: true);
        foreach (var type in components.Select(static component => component.GetType()))
        {
            _ = (CallbackTable.Of(type), Injectable.Of(type));
        }
    }

    /// <summary>Moves a root object and its descendants to another scene.</summary>
    public void Move(SceneObject root, Scene scene)
    {
        if (root.Parent is not null)
        {
            throw new InvalidOperationException($"'{root.Name}' hangs below '{root.Parent.Name}': only root objects can change scenes.");
        }

        root.JoinScene(scene);
    }

    /// <summary>The first active component of a class or interface in the loaded scenes.</summary>
    public T? Find<T>() where T : class
    {
        return HasSeen(typeof(T)) ? In(Current) ?? In(Persistent) : null;

        static T? In(Scene scene)
        {
            foreach (var root in scene.Roots)
            {
                if (root.IsActive && root.GetInChildren<T>() is { } found)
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
        if (!HasSeen(typeof(T)))
        {
            return found;
        }

        foreach (var root in Current.Roots.Concat(Persistent.Roots))
        {
            if (includeInactive || root.IsActive)
            {
                root.CollectInChildren(found, includeInactive);
            }
        }

        return found;
    }

    /// <summary>Called for each component that joins a scene.</summary>
    internal void Record(Component component) => _componentTypes.Add(component.GetType());

    /// <summary>Marks a tree as destroyed; its callbacks run at the end of the frame.</summary>
    internal void QueueDestroy(SceneObject root)
    {
        var components = Rent();
        root.MarkDestroyed(components);
        components.ForEach(static component => component.StopAllCoroutines());
        Return(components);
        _pendingDestroy.Enqueue(root);
    }

    /// <summary>Applies pending activation changes: first all created callbacks, then all enabled and disabled ones.</summary>
    internal void ApplyActiveState(params ReadOnlySpan<SceneObject> roots)
    {
        var affected = Rent();
        foreach (var root in roots)
        {
            root.UpdateActiveState(affected);
        }

        affected.ForEach(static component => component.EnsureCreated());
        affected.ForEach(static component => component.SyncEnabledState());
        Return(affected);
    }

    /// <summary>Destroys every object, persistent ones included, so that the game can restart.</summary>
    public void Clear()
    {
        Shutdown();
        _runtime.Cameras.CreateOutputObject();
    }

    /// <summary>Destroys every object and runs its callbacks.</summary>
    internal void Shutdown()
    {
        DestroyAll(Current);
        DestroyAll(Persistent);
        Current = new Scene("");
    }

    private static void InjectTree(SceneObject tree, IInjector? injector)
    {
        try
        {
            while (tree.InjectComponents(injector))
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

    /// <summary>A whole city takes milliseconds to search, which would be felt when there is nothing to be found.</summary>
    private bool HasSeen(Type wanted)
    {
        foreach (var type in _componentTypes)
        {
            if (type.IsAssignableTo(wanted))
            {
                return true;
            }
        }

        return false;
    }

    private void DestroyAll(Scene scene)
    {
        // Destroy callbacks may spawn objects; the limit keeps an endless chain from hanging the game.
        for (var round = 0; round < 10 && scene.Roots.Count > 0; round++)
        {
            foreach (var root in scene.Roots)
            {
                root.Destroy();
            }

            FlushDestroyed();
        }

        if (scene.Roots.Count > 0)
        {
            Log.Error($"'{scene.Roots[0]}' of the scene '{scene.Name}' comes back whenever it is destroyed");
        }
    }

    /// <summary>Runs the callbacks of all destroyed objects, including those destroyed by these callbacks.</summary>
    private void FlushDestroyed()
    {
        while (_pendingDestroy.TryDequeue(out var root))
        {
            var ending = Rent();
            root.BeginDestroy(ending);
            ending.ForEach(static component => component.SyncEnabledState());
            ending.ForEach(static component => component.InvokeDestroyed());
            root.FinishDestroy();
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
