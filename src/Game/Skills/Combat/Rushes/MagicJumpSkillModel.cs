using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="MagicJumpFromTokenSkill"/>; its unit needs a <see cref="MagicJumpController"/>.</summary>
public sealed class MagicJumpSkillModel : ActiveSkillModel
{
    /// <summary>Metres above the start.</summary>
    public float MaxHeight { get; init; }

    /// <summary>The crouch before the leap.</summary>
    public required AnimatorTriggerInfo JumpBeginAnimation { get; init; }

    public required AnimatorTriggerInfo FlyAnimation { get; init; }

    /// <summary>The flight lasts as long as <see cref="FlyAnimation"/> times this.</summary>
    public float FlyAnimationDurationMultiplier { get; init; }

    /// <summary>The fraction of the flight spent rising.</summary>
    public float JumpAnimationFactor { get; init; }

    /// <summary>The fraction of the flight spent at the top, following the target.</summary>
    public float InAirAnimationFactor { get; init; }

    /// <summary>The fraction of the flight spent diving.</summary>
    public float LandAnimationFactor { get; init; }

    /// <summary>The fraction of the flight after which the marker appears.</summary>
    public float ShowAimDelay { get; init; }

    public required AnimatorTriggerInfo LandAnimation { get; init; }

    /// <summary>The area hit, sent on the "check4Hit" event.</summary>
    public DamageObject LandAttack { get; init; } = new();

    /// <summary>The marker's scale.</summary>
    public Vector3 AimScale { get; init; }

    public Color AimColor { get; init; }

    /// <summary>Pool key of the effect shown on landing.</summary>
    public string LandEffect { get; init; } = "DustEffectLand";

    public override float AttackImpact => LandAttack.Data.Damage;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new MagicJumpFromTokenSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IPlayerProvider>());
}
