using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Graph;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>A hero's combos with a locked target.</summary>
public sealed class ComboAttackSkillModel : ActiveSkillModel
{
    /// <summary>Runs to a target that is out of reach, while the stick rests.</summary>
    public bool AutoRunToTarget { get; init; }

    /// <summary>The gap between both bodies up to which the combo starts at once.</summary>
    public float MeleeAttackDistance { get; init; }

    /// <summary>Seconds after a blow in which the next press goes on with the combo instead of beginning anew.</summary>
    public float ComboWindow { get; init; }

    /// <summary>Seconds after a hit from which the next blow need not wait for the end of the animation.</summary>
    public float FollowUpDelay { get; init; } = float.PositiveInfinity;

    /// <summary>The same after the last hit: long enough for its victim to be off his feet, or the next combo goes for him.</summary>
    public float NextComboDelay { get; init; } = float.PositiveInfinity;

    /// <summary>Metres a second at which the hero steps up to his target while he winds up.</summary>
    public float StepSpeed { get; init; }

    /// <summary>The gap between both bodies at which blows are seen to land.</summary>
    public float StrikeDistance { get; init; }

    /// <summary>Each use draws one.</summary>
    public required List<ComboModel> ComboConfigs { get; init; }

    /// <summary>Each dash draws one; without any, targets are run to.</summary>
    public List<DashConfig> DashConfigs { get; init; } = [];

    /// <summary>Which targets can be reached by a dash.</summary>
    public required SearchUnitConfig DashRunCondition { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ComboAttackSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IInputManager>());
}
