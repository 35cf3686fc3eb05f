using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework.Passive;
using Skyline.Tests.Units;
using Skyline.Units;

namespace Skyline.Tests.Skills.Framework;

public sealed class PassiveSkillTests : UnitTest
{
    private readonly StubUnit _unit;
    private readonly PassiveSkillsManager _skills;

    public PassiveSkillTests()
    {
        _unit = NewUnit();
        _skills = new PassiveSkillsManager(_unit, Container.Start(Game));
        _skills.OnDeactivated += skill => Story.Add($"over:{skill.Key[0]}");
    }

    [Fact]
    public void Skills_begin_with_the_unit_and_hear_of_its_health()
    {
        _skills.Add(Model("A"));
        Assert.Equal("", Told());
        _skills.Initialize();
        Assert.Equal("A:on A:HealthChanged", Told());
        Frames(2);
        _unit.State.SetHealth(5);
        Frames(2);
        Assert.Equal("A:HealthChanged", Told());
        _skills.Clear();
        _unit.State.SetHealth(6);
        Frames(2);
        Assert.Equal("A:off", Told());
    }

    [Fact]
    public void A_skill_ends_after_its_time_and_begins_again_when_it_is_added_again()
    {
        _skills.Initialize();
        _skills.Add(Model("A", duration: 1f));
        _skills.Tick(0.6f);
        _skills.Add(Model("A", duration: 1f));
        _skills.Tick(0.6f);
        Assert.Equal("A:on", Told());
        _skills.Tick(0.6f);
        Assert.Equal("A:off over:A", Told());
        _skills.Add(Model("A", duration: 1f));
        _skills.Remove(Model("A"));
        _skills.Remove(Model("A"));
        Assert.Equal("A:on A:off over:A", Told());
        Assert.Single(_skills.Skills);
    }

    private NotingModel Model(string key, float duration = -1f) => new(Story) { Key = key, Duration = duration };

    private sealed class NotingModel(List<string> story) : PassiveSkillModel
    {
        public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new NotingSkill(this, unit, story);
    }

    private sealed class NotingSkill(NotingModel model, IUnit unit, List<string> story) : AbstractPassiveSkill<NotingModel>(model, unit)
    {
        public override void HandleEvent(UnitEvent eventType) => story.Add($"{Key[0]}:{eventType}");

        protected override void EnableOnUnit() => story.Add($"{Key[0]}:on");

        protected override void DisableOnUnit() => story.Add($"{Key[0]}:off");
    }
}
