using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Settings of a <see cref="TestWebSkill"/>.</summary>
public sealed class TestWebSkillModel : ActiveSkillModel
{
    /// <summary>One strand: its bone, the metres it flies and the seconds that the skill waits for it.</summary>
    public sealed record TestWebConfig(HumanBone SpawnBone, float Distance, float SpawnDuration);

    public List<TestWebConfig> WebList { get; init; } = [];

    /// <summary>Seconds that a strand takes to vanish.</summary>
    public float DespawnDelay { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new TestWebSkill(unit, this, container.Resolve<IWebSpawner>(), container.Resolve<IConfigProviderService>());
}
