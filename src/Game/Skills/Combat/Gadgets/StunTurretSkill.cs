/*
 * Serves two actions from one skill, told apart by the button: placing a turret, which costs a
 * charge, and detonating, which doesn't. IsAvailable admits the button, OnBeforeUse records the
 * mode for TakeCharge, and OnUse acts and completes at once. For placing, GetSpawnPosition turns a
 * direction step by step until FindFreeGround accepts a spot.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>The gadget that places a turret on free ground ahead of the camera, or detonates all placed ones.</summary>
public sealed class StunTurretSkill : AbstractActiveSkill<StunTurretSkillModel>
{
    /// <summary>
    /// Gap kept both from an obstacle ahead and between the ground and the sphere that tests for
    /// free space.
    /// </summary>
    private const float GroundClearance = 0.1f;

    private readonly ICameraManager _cameraManager;
    private readonly ISummonsManager _summonsManager;
    /// <summary>
    /// Must be set by OnBeforeUse before TakeCharge reads it, since TakeCharge isn't told the
    /// button.
    /// </summary>
    private bool _isDetonationModeActivated;

    public StunTurretSkill(
        IUnit unit, StunTurretSkillModel data, IConfigProviderService configProvider, ICameraManager cameraManager, ISummonsManager summons)
        : base(unit, data, configProvider)
    {
        _cameraManager = cameraManager;
        _summonsManager = summons;
        RefillOnUpgradeOf(StatsUtility.GADGET_STUN_TURRET_MAX_CHARGES);
    }

    public override int MaxCharges => base.MaxCharges + (int)StatsStorage.GetStat(StatsUtility.GADGET_STUN_TURRET_MAX_CHARGES);

    private bool IsDetonationEnabled => StatsStorage.GetStat(StatsUtility.GADGET_STUN_TURRET_DETONATION) > 0f;

    /// <summary>
    /// Detonation bypasses the base check and needs only the upgrade, the matching family and no
    /// use in progress.
    /// </summary>
    public override bool IsAvailable(string family, ButtonState buttonState) => buttonState == Data.DetonationButton
        ? IsDetonationEnabled && !IsRunning && Family == family
        : base.IsAvailable(family, buttonState);

    protected override void OnBeforeUse(ButtonState buttonState) =>
        _isDetonationModeActivated = IsDetonationEnabled && buttonState == Data.DetonationButton;

    protected override void TakeCharge()
    {
        if (!_isDetonationModeActivated)
        {
            base.TakeCharge();
        }
    }

    protected override void OnUse(ButtonState buttonState)
    {
        if (buttonState == Data.DetonationButton)
        {
            _summonsManager.DestroyAll<StunTurretModel>();
        }
        else
        {
            // Points from the camera through the hero, without height. With the camera straight
            // above nothing is left to normalize, so the hero's facing is used.
            var view = (UnitBody.Position - _cameraManager.PlayerCamera.Position).Flat();
            var direction = view.IsZero() ? UnitBody.Forward : view.Normalized();
            _summonsManager.Spawn(GetSpawnPosition(direction), Maths.LookRotation(direction), GetStunTurretModel());
        }

        SkillComplete();
    }

    /// <summary>
    /// Empty because OnUse completes the skill without starting a sequence.
    /// </summary>
    protected override IEnumerator SkillSequence()
    {
        yield break;
    }

    /// <summary>
    /// Works on a copy, so upgrades don't pile up in the settings. The delay stat is added, so a
    /// negative value makes the turret shoot faster.
    /// </summary>
    private StunTurretModel GetStunTurretModel() => Data.StunTurretModel with
    {
        ShotRange = Data.StunTurretModel.ShotRange + StatsStorage.GetStat(StatsUtility.GADGET_STUN_TURRET_RANGE),
        ShotDelay = Data.StunTurretModel.ShotDelay + StatsStorage.GetStat(StatsUtility.GADGET_STUN_TURRET_SHOT_DELAY),
        IsDetonationEnabled = Data.StunTurretModel.IsDetonationEnabled || IsDetonationEnabled,
    };

    /// <summary>Tries directions ever farther to the left and to the right, and at last the hero's own position.</summary>
    private Vector3 GetSpawnPosition(Vector3 direction)
    {
        var step = Data.RotationAngleOnFailedSpawn;
        // A step of 0 would divide by zero, so it allows only the first try.
        var retries = step == 0f ? 0 : (int)(360f / MathF.Abs(step));
        for (var i = 0; i <= retries; i++)
        {
            // Each turn starts from the direction tried last, so the angle has to grow. With a
            // step of 30, turns of 0, -30, +60, -90 and +120 give directions of 0, -30, +30, -60
            // and +60; the 12 retries reach 180 on both sides.
            direction = Vector3.Transform(direction, Maths.Euler(0f, step * (i % 2 == 0 ? i : -i), 0f));
            if (FindFreeGround(direction) is { } position)
            {
                return position;
            }
        }

        return UnitBody.Position;
    }

    private Vector3? FindFreeGround(Vector3 direction)
    {
        var (physics, mask, radius) = (Runtime.Current.Physics, Data.SpawnLayerMask, Data.SpawnCheckRadius);
        // Raised by the radius so that the horizontal ray doesn't run along the floor; the
        // downward ray is longer by the same amount.
        var origin = UnitBody.Position + Maths.Up * radius;
        var isBlocked = physics.Raycast(origin, direction, Data.SpawnMaxHorizontalDistance, mask, out var obstacle, withTriggers: false);
        if (isBlocked && obstacle.Distance < Data.SpawnMinHorizontalDistance)
        {
            return null;
        }

        // Stops short of the obstacle by the radius and the gap: an obstacle at 3 with a radius of
        // 0.5 gives 2.4.
        var distance = isBlocked ? obstacle.Distance - radius - GroundClearance : Data.SpawnMaxHorizontalDistance;
        // Ground must lie within reach and have room above it. The sphere's centre is raised by
        // radius plus gap, so its lowest point is 0.1 above the ground and flat ground doesn't
        // count as blocking.
        return physics.Raycast(
                origin + direction * distance, -Maths.Up, Data.SpawnMaxVerticalDistance + radius, mask, out var ground, withTriggers: false)
            && !physics.CheckSphere(ground.Point + Maths.Up * (radius + GroundClearance), radius, mask, withTriggers: false)
            ? ground.Point
            : null;
    }
}
