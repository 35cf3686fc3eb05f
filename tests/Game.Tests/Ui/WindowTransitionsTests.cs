using Skyline.Ui;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;

namespace Skyline.Tests.Ui;

public sealed class WindowTransitionsTests
{
    /// <summary>A player can be taken back to play from any window, such as by a level that is set in the debug panel.</summary>
    [Fact]
    public void Every_way_back_to_play_opens_what_the_way_out_has_closed()
    {
        var rows = WindowTransitions.Create().TransitionActions;
        foreach (var window in rows.Where(static row => row.Transition.From == typeof(BattleScreenViewModel))
            .Select(static row => row.Transition.To))
        {
            var closed = Popups(typeof(BattleScreenViewModel), window, WindowActionType.Hide);
            var opened = Popups(window, typeof(BattleScreenViewModel), WindowActionType.Show);
            Assert.True(closed.IsSubsetOf(opened), $"{window.Name} leaves the HUD without {string.Join(", ", closed.Except(opened))}.");
        }

        HashSet<string> Popups(Type from, Type to, WindowActionType action) =>
        [
            .. rows.FirstOrDefault(row => row.Transition.From == from && row.Transition.To == to)?.Actions
                .Where(each => each.GetType().GetProperty("Action")!.GetValue(each) is WindowActionType type && type == action)
                .Select(static each => each.GetType().GenericTypeArguments[0].Name) ?? [],
        ];
    }
}
