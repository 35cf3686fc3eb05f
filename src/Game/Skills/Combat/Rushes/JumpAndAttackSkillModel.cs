using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="JumpAndAttackSkill"/>.</summary>
public sealed class JumpAndAttackSkillModel : ActiveSkillModel
{
    /// <summary>In seconds.</summary>
    public float JumpDuration { get; init; }

    /// <summary>The share of the combo's animation that is waited for.</summary>
    public float AttackAnimationDurationScale { get; init; } = 1f;

    /// <summary>How far ahead the jump goes without a target.</summary>
    public float NoTargetRunDistance { get; init; }

    /// <summary>From the progress of the jump to that of the way.</summary>
    public required Curve JumpHorizontalCurve { get; init; }

    /// <summary>The single animation after the jump, and the damage of its hits, which repeat from the first.</summary>
    public required ComboModel Combo { get; init; }

    /// <summary>Played before the jump, if set.</summary>
    public AnimatorTriggerInfo? PrepareMoveAnimation { get; init; }

    /// <summary>Played during the jump.</summary>
    public AnimatorTriggerInfo MoveAnimation { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new JumpAndAttackSkill(unit, this, container.Resolve<IConfigProviderService>());
}
