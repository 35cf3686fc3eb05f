using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Scenes;

/// <summary>
/// A scene graph node with a name, a transform, children and components. A new object is in no scene until <see cref="SceneManager.Add"/>
/// adds it.
/// </summary>
public sealed partial class SceneObject : IDestroyable
{
    private enum LifecycleState
    {
        NotAdded,
        Alive,
        PendingDestroy,
        Destroying,
        Destroyed,
    }

    private static long _lastId;

    private readonly List<Component> _components = [];
    private List<ITransformListener>? _transformListeners;
    private LifecycleState _state;
    private bool _isActive = true;
    private int _layer;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        parent?.AttachChild(this);
    }

    /// <summary>Unique for the life of the process.</summary>
    public long Id { get; } = Interlocked.Increment(ref _lastId);

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>The template this object was made from, if any.</summary>
    public ITemplate? Template { get; internal set; }

    /// <summary>The scene of this object's root; null until it is added to one.</summary>
    public Scene? Scene { get; private set; }

    public SceneObject? Parent { get; private set; }

    public SceneObjectList Children { get; } = new();

    public IReadOnlyList<Component> Components => _components;

    /// <summary>False once destroyed, except during its own destroy callbacks.</summary>
    public bool IsAlive => _state is not (LifecycleState.PendingDestroy or LifecycleState.Destroyed);

    /// <summary>The object's own flag; <see cref="IsActiveInScene"/> includes its parents.</summary>
    public bool IsActive
    {
        get => _isActive;
        set
        {
            if (_isActive != value && CanChange)
            {
                _isActive = value;
                ApplyActiveState();
            }
        }
    }

    public bool IsActiveInScene { get; private set; }

    /// <summary>One of the 32 layers that physics queries and cameras select by.</summary>
    public int Layer
    {
        get => _layer;
        set
        {
            if (_layer != value && CanChange)
            {
                _layer = value;
                _transformListeners?.ForEach(static l => l.OnLayerChanged());
            }
        }
    }

    /// <summary>Index among its siblings, or among the scene's roots.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (CanChange)
            {
                Siblings?.Move(this, value);
            }
        }
    }

    /// <summary>Position in the sibling list, maintained by that list.</summary>
    internal int Slot { get; set; }

    /// <inheritdoc cref="Slot"/>
    internal long Rank { get; set; }

    private SceneObjectList? Siblings => Parent?.Children ?? Scene?.Roots;

    private bool CanChange => _state is LifecycleState.NotAdded or LifecycleState.Alive;

    /// <summary>Reparents the object (null makes it a root), keeping its world or its local transform.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (!CanChange || parent == Parent)
        {
            return;
        }

        if (parent is not null && (parent == this || parent.IsDescendantOf(this)))
        {
            throw new InvalidOperationException($"'{Name}' can't hang below itself or its own child '{parent.Name}'.");
        }

        parent?.ThrowIfDestroyed(this);
        var (position, rotation, scale) = (Position, Rotation, Scale);
        Siblings?.Remove(this);
        if (parent is not null)
        {
            parent.AttachChild(this);
        }
        else
        {
            Parent = null;
            Scene?.Roots.Add(this);
            MarkMoved();
        }

        if (keepWorld)
        {
            SetPositionAndRotation(position, rotation);
            LocalScale = parent is null ? scale : Maths.Divide(scale, parent.Scale);
        }

        ApplyActiveState();
    }

    public bool IsDescendantOf(SceneObject ancestor)
    {
        for (var parent = Parent; parent is not null; parent = parent.Parent)
        {
            if (parent == ancestor)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Adds a component; on an object that is in a scene it is injected, created and enabled within this call.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    /// <inheritdoc cref="Add{T}()"/>
    public T Add<T>(T component) where T : Component
    {
        if (component.Object is not null)
        {
            throw new InvalidOperationException($"{component} already has an object and can't be added to '{Name}'.");
        }

        ThrowIfDestroyed(component);
        component.Object = this;
        _components.Add(component);
        if (component is ITransformListener listener)
        {
            (_transformListeners ??= []).Add(listener);
        }

        if (_state == LifecycleState.Alive)
        {
            component.InjectOnce(Runtime.Current.Scenes.Injector);
            component.EnsureCreated();
            component.SyncEnabledState();
        }

        return component;
    }

    /// <summary>
    /// Destroys the object and its descendants. It counts as destroyed at once; its callbacks run at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (!CanChange)
        {
            return;
        }

        Siblings?.Remove(this);
        if (Runtime.IsRunning)
        {
            Runtime.Current.Scenes.QueueDestroy(this);
        }
        else
        {
            FinishDestroy();
        }
    }

    public override string ToString() => Name;

    /// <summary>Moves this root object into a scene.</summary>
    internal void JoinScene(Scene scene)
    {
        if (CanChange)
        {
            Scene?.Roots.Remove(this);
            Enter(scene);
            scene.Roots.Add(this);
        }
    }

    /// <summary>Injects the components not yet injected; false if there were none.</summary>
    internal bool InjectComponents(IInjector? injector)
    {
        var hasNew = false;
        for (var i = 0; i < _components.Count; i++)
        {
            hasNew |= _components[i].InjectOnce(injector);
        }

        for (var i = 0; i < Children.Count; i++)
        {
            hasNew |= Children[i].InjectComponents(injector);
        }

        return hasNew;
    }

    /// <summary>Called after injection; from now on activation changes take effect.</summary>
    internal void MarkAlive()
    {
        if (_state == LifecycleState.NotAdded)
        {
            _state = LifecycleState.Alive;
        }

        foreach (var child in Children)
        {
            child.MarkAlive();
        }
    }

    /// <summary>Sends a physics callback to this object's components.</summary>
    internal void SendPhysicsEvent(Callbacks callback, Collider other)
    {
        for (var i = 0; i < _components.Count; i++)
        {
            _components[i].InvokePhysicsEvent(callback, other);
        }
    }

    /// <summary>Collects the components of all objects whose activity in the scene changes, parents first.</summary>
    internal void UpdateActiveState(List<Component> affected)
    {
        var isActiveInScene = _state == LifecycleState.Alive && _isActive && (Parent?.IsActiveInScene ?? true);
        if (isActiveInScene == IsActiveInScene)
        {
            return;
        }

        IsActiveInScene = isActiveInScene;
        affected.AddRange(_components);
        foreach (var child in Children)
        {
            child.UpdateActiveState(affected);
        }
    }

    /// <summary>Marks the whole tree as destroyed and collects its components, parents first.</summary>
    internal void MarkDestroyed(List<Component> affected) => Mark(LifecycleState.PendingDestroy, affected);

    /// <summary>The tree reports itself alive again during its destroy callbacks.</summary>
    internal void BeginDestroy(List<Component> affected) => Mark(LifecycleState.Destroying, affected);

    /// <summary>After the destroy callbacks: freezes the transform and rejects further changes.</summary>
    internal void FinishDestroy()
    {
        RefreshTransform();
        foreach (var child in Children)
        {
            if (child._state == LifecycleState.Alive)
            {
                // Created or reparented here by a destroy callback.
                child.Destroy();
            }
            else
            {
                child.FinishDestroy();
            }
        }

        _state = LifecycleState.Destroyed;
    }

    private void Enter(Scene? scene)
    {
        if (Scene == scene)
        {
            return;
        }

        Scene = scene;
        foreach (var child in Children)
        {
            child.Enter(scene);
        }
    }

    private void Mark(LifecycleState life, List<Component> affected)
    {
        _state = life;
        IsActiveInScene = false;
        affected.AddRange(_components);
        foreach (var child in Children)
        {
            child.Mark(life, affected);
        }
    }

    private void ApplyActiveState()
    {
        if (_state == LifecycleState.Alive)
        {
            Runtime.Current.Scenes.ApplyActiveState(this);
        }
    }

    private void AttachChild(SceneObject child)
    {
        ThrowIfDestroyed(child);
        child.Parent = this;
        child.Enter(Scene);
        Children.Add(child);
        child.MarkMoved();
    }

    private void ThrowIfDestroyed(object newcomer)
    {
        if (!IsAlive)
        {
            throw new InvalidOperationException($"{newcomer} can't be added to '{Name}', which was destroyed.");
        }
    }
}
