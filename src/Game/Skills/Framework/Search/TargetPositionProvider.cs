using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Framework.Search;

/// <summary>The position of an object, or its last one once it is destroyed, or a fixed one.</summary>
public sealed class TargetPositionProvider : ITargetPositionProvider
{
    private readonly SceneObject? _target;
    private readonly Vector3 _targetPosition;
    private Vector3 _offset;

    public TargetPositionProvider(Vector3 targetPosition) => _targetPosition = targetPosition;

    public TargetPositionProvider(SceneObject? target) => _target = target;

    public Vector3 Position => (_target?.Position ?? _targetPosition) + _offset;

    public ITargetPositionProvider SetOffset(Vector3 offset)
    {
        _offset = offset;
        return this;
    }
}
