using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Dashing;

/// <summary>A dash out of the run that leaves the unit with a passive skill.</summary>
public sealed class MovementDashSkillModel : ActiveSkillModel
{
    /// <summary>Granted, or renewed, at each use.</summary>
    public required PassiveSkillModel PassiveSkill { get; init; }

    /// <summary>The dash lasts as long.</summary>
    public AnimatorTriggerInfo DashAnimation { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new MovementDashSkill(unit, this, container.Resolve<IConfigProviderService>());
}
