using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Framework;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Tests.Skills.Framework;

/// <summary>A unit with a real set of skills and health.</summary>
public sealed class Fighter
{
    public Fighter(StubUnit unit)
    {
        Unit = unit;
        unit.State.InitHealthLimit(100);
        unit.Stats = Dummy.Of<IUnitStats>(
            (nameof(IUnitStats.Preset), new UnitPreset { SecretUniqueKey = "Test", Id = new UnitId("Test"), Skin = null! }));
        Skills = new ActiveSkillsManager(unit, Container.Start(Runtime.Current));
        unit.CombatManager = Dummy.Of<ICombatManager>((nameof(ICombatManager.ActiveSkills), Skills));
    }

    public StubUnit Unit { get; }

    public ActiveSkillsManager Skills { get; }

    public TestSkill Learn(TestSkillModel model) => (TestSkill)Skills.Add(model);

    public bool Has(UnitAttribute attribute) => Unit.State.Attributes.Has(attribute);
}
