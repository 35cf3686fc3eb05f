/*
 * Keeps chosen HUD windows hidden across menus. Hide records a window and hides it; Show drops it
 * from the record and shows it, unless a menu is open. OnShowScreen follows the navigator: when
 * the battle screen returns from a menu, the recorded windows are hidden again, and when it is
 * reached in another way, the record is emptied. Initialize has to run before any of this works.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Interactions;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Progression.Toast;

namespace Skyline.Ui.Hud;

/// <summary>Hides groups of the HUD's windows. They stay hidden when a menu closes, which would otherwise bring them all back.</summary>
public sealed class HudWindows(IWindowProvider windows, IUINavigator navigator) : IInitialize
{
    /// <summary>
    /// A set, so hiding a window twice records it once and a single Show releases it.
    /// </summary>
    private readonly HashSet<IWindowViewModelBase> _hidden = [];
    /// <summary>
    /// Null until the first screen is shown, which counts as not covered.
    /// </summary>
    private IWindowViewModelBase? _current;

    /// <summary>Whether a menu lies over the game.</summary>
    private bool IsCovered => _current is not (null or BattleScreenViewModel or ConversationScreenViewModel
        or EmptyScreenViewModel or FadePopupViewModel or LoadingPopupViewModel);

    /// <summary>
    /// From here on _current follows the navigator; IsCovered depends on it.
    /// </summary>
    public void Initialize() => navigator.OnShowScreen += OnShowScreen;

    /// <summary>
    /// Looks the popups up anew on each call. A value outside the enum throws.
    /// </summary>
    public IReadOnlyList<IWindowViewModelBase> Get(HudGroup group) => group switch
    {
        HudGroup.Controls => [Popup<InputPopupViewModel>(), Popup<InteractionsPopupViewModel>(), Popup<LootBoxPopupViewModel>()],
        HudGroup.Markers => [Popup<IndicatorsPopupViewModel>()],
        HudGroup.Bars => [Popup<HealthBarSetPopupViewModel>()],
        HudGroup.Fight => [Popup<CombatMessagesViewModel>(), Popup<ComboMeterPopupViewModel>()],
        HudGroup.Reports =>
        [
            Popup<DialoguePopupViewModel>(), Popup<MissionsJournalPopupViewModel>(),
            Popup<DistrictProgressionExperienceNotificationViewModel>(),
        ],
        _ => throw new ArgumentOutOfRangeException(nameof(group), group, null),
    };

    /// <summary>Until they are shown again, or play begins anew.</summary>
    public void Hide(params IEnumerable<IWindowViewModelBase> hidden)
    {
        foreach (var window in hidden)
        {
            _hidden.Add(window);
            window.Hide.Execute(null);
        }
    }

    /// <summary>Under a menu, they come back when it closes.</summary>
    public void Show(params IEnumerable<IWindowViewModelBase> shown)
    {
        foreach (var window in shown)
        {
            _hidden.Remove(window);
            // Under a menu, leaving the record is enough: OnShowScreen will not hide the window
            // again.
            if (!IsCovered)
            {
                window.TryShow.Execute(null);
            }
        }
    }

    private void OnShowScreen(IWindowViewModelBase window)
    {
        // Must be read before _current changes, since it asks about the screen that is being left.
        var isMenuClosed = IsCovered;
        _current = window;
        if (window is not BattleScreenViewModel)
        {
            return;
        }

        if (isMenuClosed)
        {
            // Passes a copy, because Hide adds to the same set while it walks through its
            // argument.
            Hide([.. _hidden]);
        }
        else
        {
            // Coming from a conversation or a loading popup, for example, is a new start, so
            // nothing stays hidden.
            _hidden.Clear();
        }
    }

    private T Popup<T>() where T : class, IPopupViewModelBase => windows.GetPopup<T>(asSingle: true);
}
