using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Settings of a <see cref="ThrowPoisonSkill"/>.</summary>
public sealed class ThrowPoisonSkillModel : AbstractThrowSkillModel
{
    /// <summary>The bone that holds the flask.</summary>
    public HumanBone MeshSpawnBone { get; init; }

    /// <summary>Names a child of the model that holds the flask instead of <see cref="MeshSpawnBone"/>.</summary>
    public string MeshSpawnBonePath { get; init; } = "";

    /// <summary>Seconds for which the flask is shown before the throw animation.</summary>
    public float ThrowDelay { get; init; }

    public required PoisonSettings PoisonSettings { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ThrowPoisonSkill(unit, this, container.Resolve<IConfigProviderService>());
}
