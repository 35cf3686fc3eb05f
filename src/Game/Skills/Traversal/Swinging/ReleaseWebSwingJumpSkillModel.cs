using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>Throws a hero as if from a swing.</summary>
public sealed class ReleaseWebSwingJumpSkillModel : ActiveSkillModel
{
    /// <summary>The swing whose release it borrows.</summary>
    public required WebSwingingSkillModel WebSwingingSkill { get; init; }

    /// <summary>The angle of the swing, in degrees.</summary>
    public float Angle { get; init; }

    /// <summary>The speed of the swing, in metres a second.</summary>
    public float Velocity { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ReleaseWebSwingJumpSkill(unit, this, container.Resolve<IConfigProviderService>());
}
