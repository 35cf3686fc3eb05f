using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>A shape that physics knows: queries find it, bodies and character controllers touch it.</summary>
public abstract class Collider : Component, IPlaceListener
{
    private static long _lastNumber;

    private readonly ColliderProxy _proxy;
    private HashSet<Collider>? _ignored;
    private bool _isTrigger;
    private Vector3 _center;
    private bool _isStale = true;
    private bool _wasMoved;

    private protected Collider(bool isMobile = false)
    {
        _proxy = new ColliderProxy(this);
        _wasMoved = isMobile;
    }

    /// <summary>A trigger volume stops nothing: it tells what comes in and goes out.</summary>
    public bool IsTrigger
    {
        get => _isTrigger;
        set
        {
            if (_isTrigger != value)
            {
                var wasRunning = IsInWorld;
                Leave();
                _isTrigger = value;
                if (wasRunning)
                {
                    Join();
                }
            }
        }
    }

    /// <summary>The middle of the shape in the object's space.</summary>
    public Vector3 Center
    {
        get => _center;
        set
        {
            _center = value;
            Reshape();
        }
    }

    /// <summary>The box around the shape in the world, up to date at any moment.</summary>
    public Bounds Bounds
    {
        get
        {
            Refresh();
            var box = _proxy.WorldBoundingBox;
            return new Bounds(box.Min.ToVector(), box.Max.ToVector());
        }
    }

    /// <summary>Unique, and in the order in which colliders were made.</summary>
    internal long Number { get; } = Interlocked.Increment(ref _lastNumber);

    internal ColliderProxy Proxy => _proxy;

    /// <summary>True for what belongs to a body or was ever moved; buildings never are.</summary>
    internal bool IsMobile => _wasMoved || Body is not null;

    /// <summary>The body that this collider belongs to, if any.</summary>
    internal PhysicsBody? Body { get; private set; }

    /// <summary>The touching pairs that this collider is part of.</summary>
    internal int PairCount { get; set; }

    internal bool IsNoted { get; set; }

    internal bool HasNewLayer { get; set; }

    internal bool IsInWorld { get; private set; }

    /// <summary>The shape at its place in the world.</summary>
    internal Solid Solid
    {
        get
        {
            Refresh();
            return _proxy.Solid;
        }
    }

    /// <summary>The point of the shape that is nearest to another point; that point itself where it lies inside.</summary>
    public Vector3 ClosestPoint(Vector3 point)
    {
        var gap = Gap.Between(new Capsule(point, Vector3.Zero, 0f), Solid);
        return gap.Distance <= 0f ? point : gap.Point;
    }

    /// <summary>Lets this collider and another pass through each other, or touch again.</summary>
    public void Ignore(Collider other, bool isIgnored = true)
    {
        Remember(other, isIgnored);
        other.Remember(this, isIgnored);
    }

    void IPlaceListener.OnMoved()
    {
        _wasMoved |= IsInWorld;
        MarkStale();
    }

    void IPlaceListener.OnLayerChanged()
    {
        _proxy.Layer = Object.Layer;
        HasNewLayer = true;
        Note();
    }

    /// <summary>Whether the two may meet, by their layers and by what they ignore.</summary>
    internal bool CanTouch(Collider other) =>
        other.Object != Object && (Body is null || other.Body != Body)
        && Runtime.Physics.Layers.AreTouching(_proxy.Layer, other._proxy.Layer)
        && (_ignored is null || !_ignored.Contains(other));

    protected sealed override void OnEnabled() => Join();

    protected sealed override void OnDisabled() => Leave();

    /// <summary>Says that the shape has changed.</summary>
    protected void Reshape()
    {
        MarkStale();
        if (Body is not null)
        {
            Body.IsChanged = true;
        }
    }

    /// <summary>The shape in the world, from the object's place and scale.</summary>
    private protected abstract Solid MakeSolid();

    /// <summary>Looks for the nearest body above that is switched on.</summary>
    internal void FindBody()
    {
        Body = null;
        for (var place = Object; place is not null && Body is null; place = place.Parent)
        {
            Body = Runtime.Physics.BodyOf(place) is { IsRunning: true } body ? body : null;
        }

        if (Body is not null)
        {
            Body.IsChanged = true;
        }
    }

    /// <summary>Brings the search tree in line with the object's place.</summary>
    internal void Refresh()
    {
        if (!_isStale)
        {
            return;
        }

        _isStale = false;
        _proxy.Place(MakeSolid());
        if (IsInWorld)
        {
            Runtime.Physics.Update(this);
        }
    }

    private void Remember(Collider other, bool isIgnored)
    {
        if (isIgnored)
        {
            (_ignored ??= []).Add(other);
        }
        else
        {
            _ignored?.Remove(other);
        }

        Note();
    }

    private void MarkStale()
    {
        if (!_isStale)
        {
            _isStale = true;
            if (IsInWorld)
            {
                Runtime.Physics.MarkStale(this);
            }
        }
    }

    private void Note()
    {
        if (IsInWorld)
        {
            Runtime.Physics.Note(this);
        }
    }

    private void Join()
    {
        Refresh();
        _proxy.Layer = Object.Layer;
        FindBody();
        Runtime.Physics.Add(this);
        IsInWorld = true;
    }

    private void Leave()
    {
        if (IsInWorld)
        {
            IsInWorld = false;
            Runtime.Physics.Remove(this);
            if (Body is not null)
            {
                Body.IsChanged = true;
            }
        }
    }
}
