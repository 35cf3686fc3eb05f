using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Weapons;

/// <summary>A laser sight. The beam ends on the player and passes through everything else.</summary>
public sealed class WeaponLaser : Component
{
    /// <summary>Carries the beam from the player's capsule to the body inside it.</summary>
    private const float Penetration = 0.25f;

    private readonly CastHit[] _raycastHits = new CastHit[8];
    private float _maxDistance = 100f;
    private float _lineWidth;
    private LayerMask _hitLayers;

    public required Line Laser { get; init; }

    /// <summary>An optional marker at the end of the beam.</summary>
    public SceneObject? LaserEndPointObject { get; init; }

    /// <summary>Seconds in which the beam widens when it is turned on.</summary>
    public float ShowDuration { get; init; } = 0.1f;

    /// <summary>Whether the beam is on.</summary>
    public new bool IsEnabled
    {
        get;
        set
        {
            if (field == value)
            {
                return;
            }

            field = value;
            Show(value);
            StopAllCoroutines();
            if (value && IsRunning)
            {
                StartCoroutine(CoroutineExtention.StartLerp(ShowDuration, t => Laser.Width = t * _lineWidth));
            }
        }
    }

    public void SetMaxDistance(float maxDistance) => _maxDistance = maxDistance;

    /// <summary>The end point of the beam.</summary>
    public Vector3 GetLaserHit(float maxDistance)
    {
        var (origin, direction) = (Object.Position, Object.Forward);
        var (reach, radius) = (0f, 0f);
        if (Object.GetInParents<IUnit>() is { Body: var holder })
        {
            // At arm's length the gun is inside the player, past him or, as it is raised, beside his head. A thin ray from there would miss
            // him, and the beam run on into the camera behind him.
            reach = MathF.Max(Vector3.Dot(origin - holder.ColliderCenter, direction), 0f);
            radius = holder.Radius;
        }

        var count = Runtime.Physics.SphereCastAll(
            origin - direction * reach, radius, direction, reach + maxDistance, _hitLayers, _raycastHits);
        for (var i = count - 1; i >= 0; i--)
        {
            if (_raycastHits[i].Object.Tag == UnitUtils.PlayerTag)
            {
                return origin + direction * MathF.Max(_raycastHits[i].Distance + radius + Penetration - reach, 0f);
            }
        }

        return origin + direction * maxDistance;
    }

    protected override void OnCreated()
    {
        _hitLayers = Runtime.Physics.Layers.MaskOf(WorldLayers.Player, WorldLayers.SkillUsing);
        _lineWidth = Laser.Width;
        Show(false);
    }

    /// <summary>Late, because the gun moves with the pose.</summary>
    protected override void OnLateFrame()
    {
        if (IsEnabled)
        {
            var end = GetLaserHit(_maxDistance);
            Laser.Set(Object.Position, end);
            LaserEndPointObject?.Position = end;
        }
    }

    private void Show(bool isVisible)
    {
        Laser.IsVisible = isVisible;
        Laser.Set();
        LaserEndPointObject?.IsActive = isVisible;
    }
}
