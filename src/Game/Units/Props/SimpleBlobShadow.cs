using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Props;

/// <summary>The round shadow that stays on the ground under a unit.</summary>
public sealed class SimpleBlobShadow : Component
{
    private Renderer? _shadow;
    private bool _isVisible = true;
    private bool _wasVisible;

    /// <summary>The object that the shadow follows.</summary>
    public SceneObject? FollowBone { get; set; }

    /// <summary>How high above the ground it lies.</summary>
    public float Offset { get; init; } = 0.1f;

    public LayerMask GroundLayerMask { get; init; }

    /// <summary>How far below the bone, raised by a metre, the ground is looked for.</summary>
    public float RayDist { get; init; } = 5f;

    /// <summary>The scale right under a unit.</summary>
    public float BlobShadowSize { get; init; } = 1f;

    /// <summary>The height over which the scale grows by 1.</summary>
    public float DistanceScale { get; init; } = 2f;

    public Renderer? Shadow => _shadow ??= Object.Get<Renderer>();

    private GroundShadow? Disc => field ??= Object.Get<GroundShadow>();

    public void ChangeVisibility(bool isVisible)
    {
        _isVisible = isVisible;
        if (Shadow is { } shadow)
        {
            shadow.IsVisible = isVisible;
        }
    }

    public void SetScale(float floorDistance) => Object.LocalScale = new Vector3(BlobShadowSize + floorDistance / DistanceScale);

    protected override void OnEnabled() => Disc?.IsVisible = _wasVisible = false;

    protected override void OnLateFrame()
    {
        // A unit that leaps off counts as being in the air for a single frame, and a new one as being on the ground: the disc would blink.
        if (_isVisible == _wasVisible)
        {
            Disc?.IsVisible = _isVisible;
        }

        _wasVisible = _isVisible;
        if (!_isVisible || !FollowBone.Exists())
        {
            return;
        }

        var bone = FollowBone.Position;
        var position = bone;
        if (Runtime.Physics.Raycast(bone + Maths.Up, -Maths.Up, RayDist, GroundLayerMask, out var ground, withTriggers: false))
        {
            ChangeVisibility(true);
            var isNearer = Vector3.DistanceSquared(ground.Point, bone) < Vector3.DistanceSquared(Object.Position, bone);
            position = isNearer ? ground.Point with { X = bone.X, Z = bone.Z, Y = ground.Point.Y + Offset } : Object.Position;
        }

        Object.Position = position;
    }
}
