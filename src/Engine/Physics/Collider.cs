using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>Base class of collision shapes, seen by queries, bodies and character controllers.</summary>
public abstract class Collider : Component, ITransformListener
{
    private static long _lastId;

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

    /// <summary>A trigger blocks nothing and raises enter and exit callbacks.</summary>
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

    /// <summary>Centre of the shape in local space.</summary>
    public Vector3 Center
    {
        get => _center;
        set
        {
            _center = value;
            InvalidateShape();
        }
    }

    /// <summary>World-space bounding box, always up to date.</summary>
    public Bounds Bounds
    {
        get
        {
            Refresh();
            var box = _proxy.WorldBoundingBox;
            return new Bounds(box.Min.ToVector(), box.Max.ToVector());
        }
    }

    /// <summary>Unique and increasing in creation order.</summary>
    internal long Id { get; } = Interlocked.Increment(ref _lastId);

    internal ColliderProxy Proxy => _proxy;

    /// <summary>True if it belongs to a body or has ever moved; false for static geometry.</summary>
    internal bool IsMobile => _wasMoved || Body is not null;

    /// <summary>The body that this collider belongs to, if any.</summary>
    internal PhysicsBody? Body { get; private set; }

    /// <summary>Number of contact and trigger pairs that include this collider.</summary>
    internal int PairCount { get; set; }

    internal bool IsPairDirty { get; set; }

    internal bool HasNewLayer { get; set; }

    /// <summary>The game time at which its layer last changed in the world.</summary>
    internal double LayerTime { get; private set; } = double.NegativeInfinity;

    internal bool IsInWorld { get; private set; }

    /// <summary>The shape in world space.</summary>
    internal ConvexShape Shape
    {
        get
        {
            Refresh();
            return _proxy.Shape;
        }
    }

    /// <summary>Closest point on the shape; the given point itself if it is inside.</summary>
    public Vector3 ClosestPoint(Vector3 point)
    {
        var gap = Separation.Between(new Capsule(point, Vector3.Zero, 0f), Shape);
        return gap.Distance <= 0f ? point : gap.Point;
    }

    /// <summary>Disables or re-enables collision between this collider and another.</summary>
    public void Ignore(Collider other, bool isIgnored = true)
    {
        Remember(other, isIgnored);
        other.Remember(this, isIgnored);
    }

    void ITransformListener.OnMoved()
    {
        _wasMoved |= IsInWorld;
        MarkStale();
    }

    void ITransformListener.OnLayerChanged()
    {
        _proxy.Layer = Object.Layer;
        HasNewLayer = true;
        if (IsInWorld)
        {
            LayerTime = Runtime.Clock.GameTime;
        }

        Note();
    }

    /// <summary>Whether the two collide, given their layers and ignore lists.</summary>
    internal bool CanCollideWith(Collider other) =>
        other.Object != Object && (Body is null || other.Body != Body)
        && Runtime.Physics.Layers.CanCollide(_proxy.Layer, other._proxy.Layer)
        && (_ignored is null || !_ignored.Contains(other));

    protected sealed override void OnEnabled() => Join();

    protected sealed override void OnDisabled() => Leave();

    /// <summary>It would stay in memory with whatever ignored it.</summary>
    protected sealed override void OnDestroyed()
    {
        foreach (var other in _ignored ?? [])
        {
            other._ignored?.Remove(this);
        }

        _ignored = null;
    }

    /// <summary>Call after changing the shape's dimensions.</summary>
    protected void InvalidateShape()
    {
        MarkStale();
        if (Body is not null)
        {
            Body.NeedsRebuild = true;
        }
    }

    /// <summary>Builds the world-space shape from the object's transform.</summary>
    private protected abstract ConvexShape CreateShape();

    /// <summary>Finds the nearest enabled body among the ancestors.</summary>
    internal void FindBody()
    {
        Body = null;
        for (var ancestor = Object; ancestor is not null && Body is null; ancestor = ancestor.Parent)
        {
            Body = Runtime.Physics.BodyOf(ancestor) is { IsRunning: true } body ? body : null;
        }

        if (Body is not null)
        {
            Body.NeedsRebuild = true;
        }
    }

    /// <summary>Syncs the broad phase with the object's transform.</summary>
    internal void Refresh()
    {
        if (!_isStale)
        {
            return;
        }

        _isStale = false;
        _proxy.SetShape(CreateShape());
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
                Runtime.Physics.MarkDirty(this);
            }
        }
    }

    private void Note()
    {
        if (IsInWorld)
        {
            Runtime.Physics.MarkPairsDirty(this);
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
                Body.NeedsRebuild = true;
            }
        }
    }
}
