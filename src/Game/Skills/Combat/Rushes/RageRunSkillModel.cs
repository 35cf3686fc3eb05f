using Skyline.Combat.Damage;
using Skyline.Combat.LongAttacks;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="RageRunFromTokenSkill"/>; its unit needs an <see cref="AbstractLongAttack"/>.</summary>
public sealed class RageRunSkillModel : ActiveSkillModel
{
    /// <summary>Dealt to whoever the charge runs into.</summary>
    public DamageObject LongAttack { get; init; } = new();

    /// <summary>The length of an unobstructed charge, in metres.</summary>
    public float RunningDistance { get; init; } = 10f;

    /// <summary>The duration of an unobstructed charge, in seconds.</summary>
    public float RunningDuration { get; init; } = 0.5f;

    /// <summary>The wind-up.</summary>
    public required AnimatorTriggerInfo BeginAnimation { get; init; }

    public required AnimatorTriggerInfo RunAnimation { get; init; }

    /// <summary>The recovery.</summary>
    public required AnimatorTriggerInfo TurnAnimation { get; init; }

    public override float AttackImpact => LongAttack.Data.Damage;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new RageRunFromTokenSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IPlayerProvider>(), container.Resolve<ILayersConfig>());
}
