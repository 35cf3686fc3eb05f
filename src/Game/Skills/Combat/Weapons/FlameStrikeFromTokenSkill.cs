using System.Collections;
using System.Numerics;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Pools;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>An enemy fires a rocket that climbs, then comes down on a marked spot near the target.</summary>
public sealed class FlameStrikeFromTokenSkill(
    IUnit unit, FlameStrikeSkillModel data, IConfigProviderService configProviderService, IPlayerProvider playerProvider)
    : TargetFromTokenSkill<FlameStrikeSkillModel>(unit, data, configProviderService, playerProvider)
{
    private const float AboveGround = 0.1f;
    private const float GroundRayLength = 10f;

    private readonly CastHit[] _hits = new CastHit[8];

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && Unit.Weapons.IsEquipped
        && Target is { } target && !UnitUtils.HasAttribute(target, UnitAttributesUtility.Dead);

    protected override void OnUse(ButtonState buttonState)
    {
        base.OnUse(buttonState);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return StartTrigger(Data.ShootAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.SHOOT && Target is { } target)
        {
            LaunchRocket(target.Body.Position);
        }
    }

    private void LaunchRocket(Vector3 targetPosition)
    {
        var random = RandomServiceProvider.GetDefault();
        var scatter = random.InsideUnitCircle() * random.Range(Data.AttackRadius.X, Data.AttackRadius.Y);
        var landing = new DelayedPositionProjectileTarget(
            (targetPosition + scatter.ToVector3()).WithY(GetTargetYPos(targetPosition)),
            Runtime.Current.Clock.GameTime + Data.MoveToTargetDelay);

        var movement = new ForwardProjectileMovement(Data.ProjectileMovementConfig, landing);
        var damage = ConstructDamage(Data.MissleDamage);
        var rocket = Unit.Weapons.CurrentWeapon?.Shoot(Data.ProjectileName, damage, movement, Data.SpreadRadius, Data.SpreadDistance);
        if (rocket is null)
        {
            return;
        }

        ExplodeNearTargetComponent.Arm(rocket, landing, new ExplodeNearTargetSettings
        {
            ExplodeSound = Data.ExplodeSound,
            ActivateDelay = Data.ProjectiveActivateDelay,
            DistanceToExplode = Data.DistanceToExplode,
            SplashRadiusExplode = Data.SplashRadius,
        });
        PoolsManager.Instance?.RetrieveElement<LandingIndicator>(LandingIndicator.PoolKey)?.Init(rocket, landing);
        Unit.State.SetThreat(1f);
    }

    private float GetTargetYPos(Vector3 position)
    {
        var count = Runtime.Current.Physics.RaycastAll(
            position + Maths.Up, -Maths.Up, GroundRayLength, Data.GroundLayerMask, _hits, withTriggers: false);
        var (height, least) = (0f, float.MaxValue);
        foreach (var hit in _hits.AsSpan(0, count))
        {
            if (MathF.Abs(hit.Point.Y - position.Y) is var gap && gap < least)
            {
                height = hit.Point.Y;
                least = gap;
            }
        }

        return height + AboveGround;
    }
}
