using Skyline.Ui;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Missions;
using Skyline.Ui.Hud.QuickTimeEvents;
using Skyline.Ui.Hud.Respawn;

namespace Skyline.Tests.Ui;

public sealed class WindowTransitionsTests
{
    /// <summary>Two ask something and wait for the answer; nothing shows the third yet.</summary>
    private static readonly Type[] OpenUnderMenus =
        [typeof(QuickTimeEventsPopupViewModel), typeof(RespawnViewModel), typeof(NextWavePopupViewModel)];

    private static IReadOnlyList<TransitionRow> Rows => WindowTransitions.Create().TransitionActions;

    [Fact]
    public void Every_popup_of_the_HUD_closes_under_a_menu()
    {
        var closed = Popups(typeof(BattleScreenViewModel), typeof(SkillsScreenViewModel), WindowActionType.Hide);
        var popups = typeof(BattleScreenViewModel).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(IPopupViewModelBase))
            && type.Namespace!.StartsWith("Skyline.Ui.Hud.", StringComparison.Ordinal));
        Assert.Empty(popups.Except(OpenUnderMenus).Select(static type => type.Name).Except(closed));
    }

    /// <summary>A player can be taken back to play from any window, such as by a level that is set in the debug panel.</summary>
    [Fact]
    public void Every_way_back_to_play_opens_what_the_way_out_has_closed()
    {
        foreach (var window in Rows.Where(static row => row.Transition.From == typeof(BattleScreenViewModel))
            .Select(static row => row.Transition.To))
        {
            var closed = Popups(typeof(BattleScreenViewModel), window, WindowActionType.Hide);
            var opened = Popups(window, typeof(BattleScreenViewModel), WindowActionType.Show);
            Assert.True(closed.IsSubsetOf(opened), $"{window.Name} leaves the HUD without {string.Join(", ", closed.Except(opened))}.");
        }
    }

    private static HashSet<string> Popups(Type from, Type to, WindowActionType action) =>
    [
        .. Rows.FirstOrDefault(row => row.Transition.From == from && row.Transition.To == to)?.Actions
            .Where(each => each.GetType().GetProperty("Action")!.GetValue(each) is WindowActionType type && type == action)
            .Select(static each => each.GetType().GenericTypeArguments[0].Name) ?? [],
    ];
}
