using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;

namespace Skyline.Engine.Scenes;

/// <summary>
/// A thing of a scene: a name, a place, a parent and children, and components that give it its behaviour.
/// A new object lies outside all scenes until <see cref="SceneManager.Place"/> or a template's making brings it in.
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

    /// <summary>The scene that this object's root belongs to; none before it is placed.</summary>
    public Scene? Scene { get; private set; }

    public SceneObject? Parent { get; private set; }

    public SceneObjectList Children { get; } = new();

    public IReadOnlyList<Component> Components => _components;

    /// <summary>False from the moment of destruction, but for its own last callbacks.</summary>
    public bool IsAlive => _life is not (Life.Doomed or Life.Gone);

    /// <summary>The object's own switch; see <see cref="IsActiveInScene"/> for the effect of its parents.</summary>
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

    /// <summary>The place among the objects of the same parent, or among the roots of the scene.</summary>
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

    /// <summary>Where the object stands in its list of siblings, kept by that list.</summary>
    internal int Slot { get; set; }

    /// <inheritdoc cref="Slot"/>
    internal long Rank { get; set; }

    private SceneObjectList? Siblings => Parent?.Children ?? Scene?.Roots;

    private bool CanChange => _life is Life.Unborn or Life.Alive;

    /// <summary>Hangs the object below another, or at the root of its scene; it keeps its world or its local place.</summary>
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
    /// Destroys the object with all below it: from now on it counts as gone; its last callbacks come at the end of the frame.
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

    /// <summary>Brings this root object into a scene, out of any other.</summary>
    internal void Join(Scene scene)
    {
        if (CanChange)
        {
            Scene?.Roots.Remove(this);
            Enter(scene);
            scene.Roots.Add(this);
        }
    }

    /// <summary>Injects all components that were not yet; false if there were none.</summary>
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

    /// <summary>The tree is injected and lives: from now on its switches act.</summary>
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

    /// <summary>Tells the components of this very object of a touch.</summary>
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

    /// <summary>For its last callbacks the tree answers as alive once more.</summary>
    internal void BeginEnd(List<Component> affected) => Mark(Life.Ending, affected);

    /// <summary>After the last callbacks: the place stays as it was, and nothing can change any more.</summary>
    internal void Finish()
    {
        RefreshPlace();
        foreach (var child in Children)
        {
            if (child._life == Life.Alive)
            {
                // Made or hung here by one of the last callbacks.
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
