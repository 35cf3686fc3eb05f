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

    /// <summary>Each use picks one at random.</summary>
    public required List<ComboModel> ComboConfigs { get; init; }

    /// <summary>Each dash picks one at random; without any, targets are run to.</summary>
    public List<DashConfig> DashConfigs { get; init; } = [];

    /// <summary>Which targets can be reached by a dash.</summary>
    public required SearchUnitConfig DashRunCondition { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ComboAttackSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IInputManager>());
}
