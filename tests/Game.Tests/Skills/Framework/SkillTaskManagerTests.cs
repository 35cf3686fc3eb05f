using Skyline.Configuration.Settings;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units.Events;

namespace Skyline.Tests.Skills.Framework;

public sealed class SkillTaskManagerTests : UnitTest
{
    private readonly TestSkillModel _slow =
        new() { Key = "Slow", SkillFamily = "A", ChargeCooldown = 9f, UseButtonTrigger = ButtonState.Tap };
    private readonly TestSkillModel _spare = new() { Key = "Spare", SkillFamily = "A", IsLoose = true, UseButtonTrigger = ButtonState.Tap };
    private readonly TestSkillModel _next = new() { Key = "Next", SkillFamily = "B", UseButtonTrigger = ButtonState.Tap };
    private readonly TestSkillModel _cut = new() { Key = "Cut", SkillFamily = "C", UseButtonTrigger = ButtonState.Tap };
    private readonly TestSkillModel _brief = new() { Key = "Brief", SkillFamily = "D", Duration = 0f, UseButtonTrigger = ButtonState.Tap };
    private readonly TestSkillModel _charged =
        new() { Key = "Charged", SkillFamily = "E", UseButtonTrigger = ButtonState.Hold | ButtonState.Release };
    private readonly TestSkillModel _dodge = new() { Key = "Dodge", SkillFamily = SkillFamilies.Evade, UseButtonTrigger = ButtonState.Tap };
    private readonly TestSkillModel _finisher = new() { Key = "Finisher", SkillFamily = SkillFamilies.Ultimate, UseButtonTrigger = ButtonState.Tap };
    private readonly Fighter _fighter;
    private readonly PlayerSkillTaskManager _tasks;

    public SkillTaskManagerTests()
    {
        _fighter = new Fighter(NewUnit());
        _tasks = new PlayerSkillTaskManager(
            _fighter.Unit,
            _fighter.Skills,
            [_slow, _spare, _next, _cut, _brief, _charged, _dodge, _finisher],
            new ActiveSkillsUsageSequence
            {
                SkillsExecutionOrderByFamily =
                [
                    new SkillUsageSequence { SkillFamily = "A", FixedSequence = [_slow, _spare] },
                    new SkillUsageSequence { SkillFamily = "B", FixedSequence = [_next] },
                    new SkillUsageSequence { SkillFamily = "E", FixedSequence = [_charged] },
                    new SkillUsageSequence { SkillFamily = SkillFamilies.Evade, FixedSequence = [_dodge] },
                ],
                SkillRunsAsSequence =
                [
                    new SkillSequenceRule { Skill = _slow, NextAvailableSkills = [_next, _brief, _finisher] },
                    new SkillSequenceRule { Skill = _dodge, NextAvailableSkills = [_next, _charged] },
                ],
                SkillInterruptors =
                [
                    new SkillSequenceRule { Skill = _slow, NextAvailableSkills = [_cut] },
                    new SkillSequenceRule { Skill = _charged, NextAvailableSkills = [_dodge] },
                ],
            },
            Dummy.Of<IAttackPowerConfiguration>((nameof(IAttackPowerConfiguration.AttackPowerForUltimate), 33)));
        _fighter.Skills.InterruptAll();
    }

    private string Running => string.Join(' ', _fighter.Skills.AllSkills.Where(s => s.IsUsed).Select(s => s.Key.Split('_')[0]));

    [Fact]
    public void The_first_ready_skill_of_a_button_starts_and_a_loose_one_gives_way()
    {
        Tap("A");
        Assert.Equal("Slow", Running);
        Frames(15);
        Tap("A");
        Assert.Equal("Spare", Running);
        Tap("B");
        Assert.Equal("Next", Running);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_follow_up_waits_for_the_running_skill_whoever_started_it(bool isStartedByButton)
    {
        if (isStartedByButton)
        {
            Tap("A");
        }
        else
        {
            _fighter.Skills.Use(_slow);
        }

        Tap("B");
        Tap("C");
        Assert.Equal("Slow", Running);
        Frames(13);
        Assert.Equal("Next", Running);
    }

    [Fact]
    public void A_follow_up_that_is_over_at_once_is_used_once()
    {
        Tap("A");
        Tap("D");
        Frames(13);
        Assert.Equal("used finalized", ((TestSkill)_fighter.Skills.Get(_brief)).Told);
    }

    [Fact]
    public void A_follow_up_hears_all_that_its_button_did_meanwhile()
    {
        Tap("A");
        Tap("B");
        _tasks.HandleEvent("B", ButtonState.Hold, 0.3f);
        Tap("A");
        _tasks.HandleEvent("B", ButtonState.Release, 0.4f);
        Frames(13);
        var next = (TestSkill)_fighter.Skills.Get(_next);
        Assert.Equal(("used Hold Release", 0.1f), (next.Told, next.Seconds));
    }

    [Theory]
    [InlineData(ButtonState.Hold)]
    [InlineData(ButtonState.Release)]
    public void A_button_whose_skill_was_dodged_out_of_starts_no_other_and_keeps_none_out(ButtonState state)
    {
        _tasks.HandleEvent("E", ButtonState.Hold, 0.3f);
        Tap(SkillFamilies.Evade);
        Frames(1);
        _tasks.HandleEvent("E", state, 0.4f);
        Tap("B");
        Frames(13);
        Assert.Equal("Next", Running);
    }

    [Fact]
    public void A_button_that_has_started_nothing_yet_is_remembered_in_a_dodge()
    {
        Tap(SkillFamilies.Evade);
        _tasks.HandleEvent("E", ButtonState.Hold, 0.3f);
        Frames(13);
        Assert.Equal("Charged", Running);
    }

    [Fact]
    public void A_follow_up_is_dropped_with_a_skill_that_fails()
    {
        Tap("A");
        Tap("B");
        _fighter.Skills.InterruptAll();
        Frames(2);
        Assert.Equal("", Running);
        Tap("B");
        Assert.Equal("Next", Running);
    }

    [Fact]
    public void A_skill_cuts_those_that_allow_it()
    {
        Tap("A");
        Tap("C");
        Assert.Equal("Cut", Running);
        Tap("A");
        Assert.Equal("Cut", Running);
    }

    [Fact]
    public void The_ultimate_is_lit_by_full_power_alone()
    {
        _fighter.Unit.Events = Dummy.Of<IUnitEventBus>(
            (nameof(IUnitEventBus.Fire),
                (Action<object>)(fired => Story.Add(
                    fired is ActiveSkillLaunchResponseSignal signal ? $"{signal.SkillFamily} {signal.Response}" : ""))));
        Frames(1);
        _fighter.Unit.State.InitAttackPower(32f);
        Frames(1);
        _fighter.Unit.State.InitAttackPower(33f);
        Frames(1);
        Assert.Equal("Ultimate ErrorUsage Ultimate Available", Told());

        // A use that fails costs no power.
        Tap("A");
        Tap(SkillFamilies.Ultimate);
        ((TestSkill)_fighter.Skills.Get(_finisher)).IsEnabled = false;
        Frames(13);
        Assert.EndsWith("Ultimate ErrorUsage Ultimate Available", Told());
    }

    private void Tap(string family) => _tasks.HandleEvent(family, ButtonState.Tap, 0.1f);
}
