/*
 * Checks which enemy group the highlighter names after a series of hits. Hits travel over a signal
 * bus, and the group names sent back are collected in Story. Time moves through Rest, which runs
 * frames of 0.1 s and ticks the highlighter by hand.
 */
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Missions.Flow;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Tests.Units.Services;

public sealed class EnemiesCombatHighlighterTests : UnitTest
{
    [Fact]
    public void The_group_that_was_hit_last_is_highlighted_once_the_player_rests()
    {
        var signals = new SignalBus();
        signals.Declare<SubtractUnitHealthSignal>();
        signals.Declare<ActivateEnemyGroupIndicatorsSignal>();
        signals.Subscribe<ActivateEnemyGroupIndicatorsSignal>(signal => Story.Add($"{signal.GroupId}"));
        var highlighter = new EnemiesCombatHighlighter(
            signals, Dummy.Of<IGameSettingsConfiguration>((nameof(IGameSettingsConfiguration.LastPunchTime), 0.3f)));
        highlighter.Enable();
        var player = NewUnit();
        var thugs = NewEnemy("Thugs");

        Hit(player, NewEnemy("Others"));
        Rest(2);
        Hit(player, thugs);
        Rest(2);
        // The player's hits fall at 0 s and 0.2 s. This one comes from the enemy at 0.4 s and must
        // not restart the 0.3 s wait, or the group could not be told at 0.6 s.
        Hit(thugs, player);
        Assert.Equal("", Told());
        Rest(2);
        Assert.Equal("Thugs", Told());
        Rest(9);
        Assert.Equal("", Told());

        // The signal takes the two units in the reverse order of this helper.
        void Hit(IUnit sender, IUnit unit) => signals.Fire(new SubtractUnitHealthSignal(unit, sender, 1, []));

        void Rest(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                Frames(1, 0.1f);
                highlighter.Tick();
            }
        }
    }

    private StubUnit NewEnemy(string group) =>
        NewUnit(default, UnitType.Enemy, new EnemyController { EnemyGroup = new EnemyGroupId(group), IsEnabled = false });
}
