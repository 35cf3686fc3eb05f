using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;

namespace Skyline.Engine.Scenes;

/// <summary>
/// A thing of a scene: a name, a place, a parent and children, and components that give it its behaviour.
/// A new object lies outside all scenes until <see cref="SceneManager.Place"/> or a template's making brings it in.
/// </summary>
public sealed class SceneObject : IMortal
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

    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private List<IPlaceListener>? _placeListeners;
    private Life _life;
    private bool _isActive = true;
    private int _layer;

    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private bool _isPlaceStale;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        parent?.Adopt(this);
    }

    /// <summary>Asked for the local place whenever the object may have moved; none if it stays where it is put.</summary>
    internal IPlaceSource? PlaceSource { get; set; }

    /// <summary>Unique for the life of the process.</summary>
    public long Id { get; } = Interlocked.Increment(ref _lastId);

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>The template this object was made from, if any.</summary>
    public ITemplate? Template { get; internal set; }

    /// <summary>The scene that this object's root belongs to; none before it is placed.</summary>
    public Scene? Scene { get; private set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>False from the moment of destruction, but for its own last callbacks.</summary>
    public bool IsAlive => _life is not (Life.Doomed or Life.Gone);

    /// <summary>The object's own switch; see <see cref="IsActiveInScene"/> for the effect of its parents.</summary>
    public bool IsActive
    {
        get => _isActive;
        set
        {
            if (_isActive != value && IsAlive)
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
            if (_layer != value)
            {
                _layer = value;
                _placeListeners?.ForEach(static l => l.OnLayerChanged());
            }
        }
    }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            _localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get
        {
            RefreshPlace();
            return _position;
        }
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            RefreshPlace();
            return _rotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>The world scale, exact as long as no turned parent is scaled unevenly.</summary>
    public Vector3 Scale
    {
        get
        {
            RefreshPlace();
            return _scale;
        }
    }

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Maths.LookRotation(value);
    }

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Matrix4x4 World =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    /// <summary>A point of this object's space in the world.</summary>
    public Vector3 ToWorld(Vector3 local) => Position + Vector3.Transform(local * Scale, Rotation);

    /// <summary>A point of the world in this object's space.</summary>
    public Vector3 ToLocal(Vector3 world)
    {
        var turned = Vector3.Transform(world - Position, Quaternion.Inverse(Rotation));
        var scale = Scale;
        return new Vector3(Divide(turned.X, scale.X), Divide(turned.Y, scale.Y), Divide(turned.Z, scale.Z));

        static float Divide(float value, float by) => by == 0f ? 0f : value / by;
    }

    public void SetPlace(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void LookAt(Vector3 point, Vector3? up = null)
    {
        var way = point - Position;
        if (!way.IsZero())
        {
            Rotation = Maths.LookRotation(way, up);
        }
    }

    /// <summary>Hangs the object below another, or at the root of its scene; it keeps its world or its local place.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (!IsAlive || parent == Parent)
        {
            return;
        }

        if (parent is not null && (parent == this || parent.IsBelow(this)))
        {
            throw new InvalidOperationException($"'{Name}' can't hang below itself or its own child '{parent.Name}'.");
        }

        var (position, rotation) = (Position, Rotation);
        var scene = Scene;
        Parent?._children.Remove(this);
        Scene?.Remove(this);
        Parent = null;
        if (parent is not null)
        {
            parent.Adopt(this);
        }
        else
        {
            scene?.Add(this);
        }

        if (keepWorld)
        {
            SetPlace(position, rotation);
        }

        MarkMoved();
        Settle();
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? Scene?.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not null && Parent._children.Remove(this))
            {
                Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            }
        }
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

    /// <summary>Adds a component; on an object that is in a scene it is injected and created within this call.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    /// <inheritdoc cref="Add{T}()"/>
    public T Add<T>(T component) where T : Component
    {
        if (component.Object is not null)
        {
            throw new InvalidOperationException($"{component} already has an object and can't be added to '{Name}'.");
        }

        component.Object = this;
        _components.Add(component);
        if (component is IPlaceListener listener)
        {
            (_placeListeners ??= []).Add(listener);
        }

        if (_life == Life.Alive)
        {
            Runtime.Current.Scenes.Inject(component);
            Settle();
        }

        return component;
    }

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

    /// <summary>The first component of a class or interface on this object or below it, parents first.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var child in _children)
        {
            if ((includeInactive || child.IsActive) && child.GetBelow<T>(includeInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>Collects all components of a class or interface on this object and below it, parents first.</summary>
    public void CollectBelow<T>(List<T> into, bool includeInactive = false) where T : class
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

        foreach (var child in _children)
        {
            if (includeInactive || child.IsActive)
            {
                child.CollectBelow(into, includeInactive);
            }
        }
    }

    /// <summary>The first component of a class or interface on this object or the nearest parent that has one.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var place = this; place is not null; place = place.Parent)
        {
            if (place.Get<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The first object of that name below this one.</summary>
    public SceneObject? FindBelow(string name)
    {
        foreach (var child in _children)
        {
            if (child.Name == name)
            {
                return child;
            }

            if (child.FindBelow(name) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>
    /// Destroys the object with all below it: from now on it counts as gone; its last callbacks come at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (_life is not (Life.Alive or Life.Unborn))
        {
            return;
        }

        var wasPlaced = _life == Life.Alive;
        var scene = Scene;
        Parent?._children.Remove(this);
        scene?.Remove(this);
        Doom();
        if (wasPlaced)
        {
            Runtime.Current.Scenes.Bury(this);
        }
        else
        {
            _life = Life.Gone;
        }
    }

    public override string ToString() => Name;

    /// <summary>Brings an unborn tree into a scene, before its components are injected.</summary>
    internal void Enter(Scene? scene)
    {
        Scene = scene;
        foreach (var child in _children)
        {
            child.Enter(scene);
        }
    }

    /// <summary>The tree is injected and lives: from now on its switches act.</summary>
    internal void Live()
    {
        if (_life == Life.Unborn)
        {
            _life = Life.Alive;
        }

        foreach (var child in _children)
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

    /// <summary>Runs the last callbacks of a destroyed tree, parents first.</summary>
    internal void End()
    {
        _life = Life.Ending;
        foreach (var component in _components.ToArray())
        {
            component.End();
        }

        foreach (var child in _children.ToArray())
        {
            child.End();
        }

        RefreshPlace();
        _life = Life.Gone;
    }

    /// <summary>Brings this object and all below it in line with their switches.</summary>
    internal void Settle()
    {
        if (_life is not Life.Alive)
        {
            return;
        }

        var affected = Runtime.Current.Scenes.RentComponents();
        Collect(affected, Parent?.IsActiveInScene ?? true);
        foreach (var component in affected)
        {
            component.CreateIfDue();
        }

        foreach (var component in affected)
        {
            component.SwitchIfDue();
        }

        Runtime.Current.Scenes.ReturnComponents(affected);
    }

    private void Collect(List<Component> affected, bool isParentActive)
    {
        IsActiveInScene = isParentActive && _isActive && _life == Life.Alive;
        affected.AddRange(_components);
        foreach (var child in _children)
        {
            child.Collect(affected, IsActiveInScene);
        }
    }

    private void Adopt(SceneObject child)
    {
        if (!IsAlive)
        {
            throw new InvalidOperationException($"'{child.Name}' can't hang below '{Name}', which was destroyed.");
        }

        child.Parent = this;
        child.Enter(Scene);
        _children.Add(child);
        child.MarkMoved();
    }

    private void Doom()
    {
        _life = Life.Doomed;
        IsActiveInScene = false;
        foreach (var component in _components)
        {
            component.StopSequences();
        }

        foreach (var child in _children)
        {
            child.Doom();
        }
    }

    internal void MarkMoved()
    {
        if (_isPlaceStale || _life == Life.Gone)
        {
            return;
        }

        _isPlaceStale = true;
        _placeListeners?.ForEach(static l => l.OnMoved());
        foreach (var child in _children)
        {
            child.MarkMoved();
        }
    }

    private void RefreshPlace()
    {
        if (!_isPlaceStale)
        {
            return;
        }

        PlaceSource?.RefreshPlace();
        _isPlaceStale = false;
        if (Parent is null)
        {
            (_position, _rotation, _scale) = (_localPosition, _localRotation, _localScale);
            return;
        }

        _rotation = Quaternion.Normalize(Parent.Rotation * _localRotation);
        _scale = Parent.Scale * _localScale;
        _position = Parent.ToWorld(_localPosition);
    }
}
