using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Scenes;

/// <content>The local and world transform.</content>
public sealed partial class SceneObject
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private bool _isTransformDirty;

    /// <summary>Queried for the local transform whenever the object may have moved; null for ordinary objects.</summary>
    internal ITransformSource? TransformSource { get; set; }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_state != LifecycleState.Destroyed)
            {
                _localPosition = value;
                MarkMoved();
            }
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_state != LifecycleState.Destroyed)
            {
                _localRotation = value;
                MarkMoved();
            }
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_state != LifecycleState.Destroyed)
            {
                _localScale = value;
                MarkMoved();
            }
        }
    }

    public Vector3 Position
    {
        get
        {
            RefreshTransform();
            return _position;
        }
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            RefreshTransform();
            return _rotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>World scale; exact unless a rotated parent has non-uniform scale.</summary>
    public Vector3 Scale
    {
        get
        {
            RefreshTransform();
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

    public Matrix4x4 WorldMatrix =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    /// <summary>Transforms a point from local to world space.</summary>
    public Vector3 ToWorld(Vector3 local) => Position + Vector3.Transform(local * Scale, Rotation);

    /// <summary>Transforms a point from world to local space.</summary>
    public Vector3 ToLocal(Vector3 world) =>
        Maths.Divide(Vector3.Transform(world - Position, Quaternion.Inverse(Rotation)), Scale);

    public void SetPositionAndRotation(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void LookAt(Vector3 point, Vector3? up = null)
    {
        var offset = point - Position;
        if (!offset.IsZero())
        {
            Rotation = Maths.LookRotation(offset, up);
        }
    }

    internal void MarkMoved()
    {
        if (_isTransformDirty)
        {
            return;
        }

        _isTransformDirty = true;
        _transformListeners?.ForEach(static l => l.OnMoved());
        foreach (var child in Children)
        {
            child.MarkMoved();
        }
    }

    private void RefreshTransform()
    {
        if (!_isTransformDirty)
        {
            return;
        }

        TransformSource?.RefreshTransform();
        _isTransformDirty = false;
        if (Parent is null)
        {
            _position = _localPosition;
            _rotation = _localRotation;
            _scale = _localScale;
            return;
        }

        _rotation = Quaternion.Normalize(Parent.Rotation * _localRotation);
        _scale = Parent.Scale * _localScale;
        _position = Parent.ToWorld(_localPosition);
    }
}
