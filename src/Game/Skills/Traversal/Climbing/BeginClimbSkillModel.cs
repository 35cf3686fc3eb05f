using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>The move from the ground onto a wall.</summary>
public sealed class BeginClimbSkillModel : ActiveSkillModel
{
    /// <summary>In seconds.</summary>
    public float TransitionDuration { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new BeginClimbSkill(unit, this, container.Resolve<IConfigProviderService>());
}
