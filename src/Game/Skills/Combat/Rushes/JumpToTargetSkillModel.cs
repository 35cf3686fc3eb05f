using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="JumpToTargetSkill"/>.</summary>
public sealed class JumpToTargetSkillModel : ActiveSkillModel
{
    /// <summary>A target this far away ends the crouch early.</summary>
    public float DistanceToInterruptPreparation { get; init; } = 20f;

    /// <summary>The crouch, the leap and the hit that knocks the target down.</summary>
    public required DashConfig JumpConfig { get; init; }

    /// <summary>The strikes on the pinned target.</summary>
    public ComboModel AttackCombo { get; init; } = new();

    /// <summary>Played after the strikes.</summary>
    public required AnimatorTriggerInfo AttacksCompleteAnimation { get; init; }

    /// <summary>Dealt as <see cref="AttacksCompleteAnimation"/> begins.</summary>
    public required DamageObject CompleteAttacksDamage { get; init; }

    /// <summary>Played when the target has dodged.</summary>
    public required AnimatorTriggerInfo FailJumpAnimation { get; init; }

    /// <summary>An animation event to raise when the skill is interrupted.</summary>
    public string DisableCameraEvent { get; init; } = "";

    public override float AttackImpact => JumpConfig.Damage.Data.Damage + AttackCombo.Attacks.Sum(static attack => attack.Data.Damage);

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new JumpToTargetSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IPlayerProvider>());
}
