using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Finishers.Bikes;

/// <summary>Settings of a <see cref="MotorbikeSkill"/>.</summary>
public sealed class MotorbikeSkillModel : AbstractMotorbikeSkillModel
{
    /// <summary>Seconds from the pose to the bike, which slow motion doesn't stretch.</summary>
    public float SpawnBikeDelay { get; init; }

    /// <summary>How far to the hero's right the bike starts.</summary>
    public float BikeToUnitSideOffset { get; init; }

    /// <summary>How far behind the hero it starts.</summary>
    public float BikeToUnitBackwardOffset { get; init; }

    /// <summary>How far beyond the enemy the run ends.</summary>
    public float ExplosionOffset { get; init; }

    /// <summary>Raised as an animation event on the hero.</summary>
    public string AnimatorEventOnExplosion { get; init; } = "";

    /// <summary>Dealt to the others near the explosion.</summary>
    public required DamageObject SplashDamage { get; init; }

    public float SplashRadius { get; init; }

    public EffectPreset? SplashEffect { get; init; }

    public SoundKey? ExplosionSound { get; init; }

    /// <summary>The share of the turn over the run.</summary>
    public required Curve RotationAcceleration { get; init; }

    /// <summary>Euler degrees by which the bike turns during the run.</summary>
    public Vector3 TargetBikeRotation { get; init; }

    /// <summary>The share of the way over the run.</summary>
    public required Curve MovementAcceleration { get; init; }

    /// <summary>Seconds that the bike takes for <see cref="PreferredDistance"/>.</summary>
    public required float PreferredDuration { get; init; }

    public required float PreferredDistance { get; init; }

    /// <summary>The run ignores slow motion.</summary>
    public bool UseRealtime { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new MotorbikeSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IGameObjectFactory>(),
        container.Resolve<ICameraManager>());
}
