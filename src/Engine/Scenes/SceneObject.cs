using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;

namespace Skyline.Engine.Scenes;

/// <summary>
/// A scene graph node with a name, a transform, children and components. A new object is in no scene until <see cref="SceneManager.Place"/>
/// adds it.
/// </summary>
public sealed partial class SceneObject : IMortal
{
    private enum Life
    {
        Unborn,
        Alive,
        Doomed,
        Ending,
        Gone,
    }

    private static long _lastId;

    private readonly List<Component> _components = [];
    private List<IPlaceListener>? _placeListeners;
    private Life _life;
    private bool _isActive = true;
    private int _layer;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        parent?.Adopt(this);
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
    public bool IsAlive => _life is not (Life.Doomed or Life.Gone);

    /// <summary>The object's own flag; <see cref="IsActiveInScene"/> includes its parents.</summary>
    public bool IsActive
    {
        get => _isActive;
        set
        {
            if (_isActive != value && CanChange)
            {
                _isActive = value;
                Settle();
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
                _placeListeners?.ForEach(static l => l.OnLayerChanged());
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

    private bool CanChange => _life is Life.Unborn or Life.Alive;

    /// <summary>Reparents the object (null makes it a root), keeping its world or its local transform.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (!CanChange || parent == Parent)
        {
            return;
        }

        if (parent is not null && (parent == this || parent.IsBelow(this)))
        {
            throw new InvalidOperationException($"'{Name}' can't hang below itself or its own child '{parent.Name}'.");
        }

        parent?.RefuseIfGone(this);
        var (position, rotation, scale) = (Position, Rotation, Scale);
        Siblings?.Remove(this);
        if (parent is not null)
        {
            parent.Adopt(this);
        }
        else
        {
            Parent = null;
            Scene?.Roots.Add(this);
            MarkMoved();
        }

        if (keepWorld)
        {
            SetPlace(position, rotation);
            LocalScale = parent is null ? scale : Maths.Divide(scale, parent.Scale);
        }

        Settle();
    }

    public bool IsBelow(SceneObject ancestor)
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

        RefuseIfGone(component);
        component.Object = this;
        _components.Add(component);
        if (component is IPlaceListener listener)
        {
            (_placeListeners ??= []).Add(listener);
        }

        if (_life == Life.Alive)
        {
            component.Prepare(Runtime.Current.Scenes.Injector);
            component.CreateIfDue();
            component.SwitchIfDue();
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
            Runtime.Current.Scenes.Doom(this);
        }
        else
        {
            Finish();
        }
    }

    public override string ToString() => Name;

    /// <summary>Moves this root object into a scene.</summary>
    internal void Join(Scene scene)
    {
        if (CanChange)
        {
            Scene?.Roots.Remove(this);
            Enter(scene);
            scene.Roots.Add(this);
        }
    }

    /// <summary>Injects the components not yet injected; false if there were none.</summary>
    internal bool Prepare(IInjector? injector)
    {
        var hasNew = false;
        for (var i = 0; i < _components.Count; i++)
        {
            hasNew |= _components[i].Prepare(injector);
        }

        for (var i = 0; i < Children.Count; i++)
        {
            hasNew |= Children[i].Prepare(injector);
        }

        return hasNew;
    }

    /// <summary>Called after injection; from now on activation changes take effect.</summary>
    internal void Live()
    {
        if (_life == Life.Unborn)
        {
            _life = Life.Alive;
        }

        foreach (var child in Children)
        {
            child.Live();
        }
    }

    /// <summary>Sends a physics callback to this object's components.</summary>
    internal void Hear(Callbacks callback, Collider other)
    {
        for (var i = 0; i < _components.Count; i++)
        {
            _components[i].Hear(callback, other);
        }
    }

    /// <summary>Collects the components of all objects whose activity in the scene changes, parents first.</summary>
    internal void Switch(List<Component> affected)
    {
        var isActiveInScene = _life == Life.Alive && _isActive && (Parent?.IsActiveInScene ?? true);
        if (isActiveInScene == IsActiveInScene)
        {
            return;
        }

        IsActiveInScene = isActiveInScene;
        affected.AddRange(_components);
        foreach (var child in Children)
        {
            child.Switch(affected);
        }
    }

    /// <summary>Marks the whole tree as destroyed and collects its components, parents first.</summary>
    internal void Doom(List<Component> affected) => Mark(Life.Doomed, affected);

    /// <summary>The tree reports itself alive again during its destroy callbacks.</summary>
    internal void BeginEnd(List<Component> affected) => Mark(Life.Ending, affected);

    /// <summary>After the destroy callbacks: freezes the transform and rejects further changes.</summary>
    internal void Finish()
    {
        RefreshPlace();
        foreach (var child in Children)
        {
            if (child._life == Life.Alive)
            {
                // Created or reparented here by a destroy callback.
                child.Destroy();
            }
            else
            {
                child.Finish();
            }
        }

        _life = Life.Gone;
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

    private void Mark(Life life, List<Component> affected)
    {
        _life = life;
        IsActiveInScene = false;
        affected.AddRange(_components);
        foreach (var child in Children)
        {
            child.Mark(life, affected);
        }
    }

    private void Settle()
    {
        if (_life == Life.Alive)
        {
            Runtime.Current.Scenes.Settle(this);
        }
    }

    private void Adopt(SceneObject child)
    {
        RefuseIfGone(child);
        child.Parent = this;
        child.Enter(Scene);
        Children.Add(child);
        child.MarkMoved();
    }

    private void RefuseIfGone(object newcomer)
    {
        if (!IsAlive)
        {
            throw new InvalidOperationException($"{newcomer} can't be added to '{Name}', which was destroyed.");
        }
    }
}
