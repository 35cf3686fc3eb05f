using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Skills.Framework;

public sealed class ActiveSkillTests : UnitTest
{
    [Fact]
    public void A_skill_ends_once_and_tells_each_step()
    {
        var unit = NewFighter();
        var skill = unit.Learn(new TestSkillModel { AllowRun = true, BreakPriority = 2 });
        skill.SubscribeOnSetStatus(status => Story.Add($"{status}"));

        skill.Use(ButtonState.None);
        Assert.True(unit.Has(UnitAttributesUtility.UsingSkill) && unit.Has(UnitAttributesUtility.ForceMoving));
        Assert.ThrowsAny<ArgumentException>(() => skill.Use(ButtonState.None));
        Assert.False(skill.TryInterrupt(1));
        Frames(13);
        skill.Interrupt();
        Assert.False(unit.Has(UnitAttributesUtility.UsingSkill) || unit.Has(UnitAttributesUtility.ForceMoving));
        skill.Use(ButtonState.None);
        Assert.True(skill.TryInterrupt(2));
        Assert.Equal("Running Success Running Failed", Told());
        Assert.Equal("used finalized used finalized", skill.Told);
    }

    [Fact]
    public void Whoever_has_no_health_left_dies_when_the_skill_ends()
    {
        var unit = NewFighter();
        var skill = unit.Learn(new TestSkillModel());
        skill.Use(ButtonState.None);
        unit.Unit.State.SetHealth(0);
        Assert.Equal("", Dummy.Calls(unit.Unit.DeathHandler));
        Frames(13);
        Assert.Equal("RequestDeath(False)", Dummy.Calls(unit.Unit.DeathHandler));
    }

    [Fact]
    public void Charges_come_back_one_after_another_but_not_during_a_pause()
    {
        var unit = NewFighter();
        var skill = unit.Learn(new TestSkillModel { MaxCharges = 2, ChargeCooldown = 1f, SkillFamily = "A" });
        foreach (var _ in Enumerable.Range(0, 2))
        {
            skill.Use(ButtonState.None);
            skill.Interrupt();
        }

        Game.Clock.TimeScale = 0f;
        Frames(180);
        Assert.False(skill.IsAvailable("A", ButtonState.None));
        Game.Clock.TimeScale = 1f;
        Frames(61);
        Assert.True(skill.IsAvailable("A", ButtonState.None));
        Frames(61);
        Assert.InRange(skill.GetCurrentCharges(), 2f, 2.05f);
    }

    [Theory]
    [InlineData("A", ButtonState.Tap, true)]
    [InlineData("A", ButtonState.None, true)]
    [InlineData("A", ButtonState.Tap | ButtonState.Hold, false)]
    [InlineData("B", ButtonState.Tap, false)]
    public void A_skill_answers_to_its_own_button(string family, ButtonState state, bool isAvailable)
    {
        var skill = NewFighter().Learn(new TestSkillModel { SkillFamily = "A", UseButtonTrigger = ButtonState.Tap | ButtonState.Press });
        Assert.Equal(isAvailable, skill.IsAvailable(family, state));
    }

    [Fact]
    public void Skills_that_are_switched_on_stand_first()
    {
        var fighter = NewFighter();
        var (p, q, r) = (Model("P"), Model("Q"), Model("R"));
        fighter.Skills.OnAddSkill += skill => Story.Add($"+{skill.Key[0]}");
        fighter.Skills.OnRemoveSkill += skill => Story.Add($"-{skill.Key[0]}");
        fighter.Skills.Add(p);
        fighter.Skills.Add(q);
        fighter.Skills.Add(r);
        fighter.Skills.Remove(p);
        Assert.Equal("QRP", Order());
        fighter.Skills.Remove(r);
        fighter.Skills.Add(Model("S"));
        Assert.Equal("QSRP", Order());
        fighter.Skills.Add(p);
        Assert.Equal("QSPR", Order());
        Assert.Equal("+P +Q +R -P -R +S +P", Told());
        Assert.Same(ActiveSkillsManager.EmptySkill, fighter.Skills.Get(Model("X")));

        string Order() => string.Concat(fighter.Skills.AllSkills.Select(skill => skill.Key[0]));
        static TestSkillModel Model(string key) => new() { Key = key };
    }

    private Fighter NewFighter() => new(NewUnit());
}
