/*
 * Switches a fixed set of HUD windows and the hero's movement input together. OnInitialize
 * collects the battle screen and the popups into _screens, and Invoke passes that same array to
 * HudWindows for hiding and for showing. A sequence that hides the HUD needs a later step with
 * activateUI true to bring back both windows and movement.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Interactions;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Hud.Missions;
using Skyline.Ui.Tutorials;
using Skyline.Units.Player;

namespace Skyline.World.Interaction.Actions;

/// <summary>Hides the HUD and stops the hero, or shows the HUD again.</summary>
public sealed class SetActiveUi(bool activateUI) : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;
    private HudWindows _hud = null!;
    private IWindowViewModelBase[] _screens = [];

    public override Task Invoke(CancellationToken token)
    {
        var player = _playerProvider.Player!;
        player.State.DisableMovementInput = !activateUI;
        if (activateUI)
        {
            _hud.Show(_screens);
        }
        else
        {
            _hud.Hide(_screens);
            // The flag above concerns input; this ends the movement that is already under way.
            player.Movement.StopMove();
        }

        return NextFrame();
    }

    protected override void OnInitialize(Container container)
    {
        _playerProvider = container.Resolve<IPlayerProvider>();
        _hud = container.Resolve<HudWindows>();
        var windows = container.Resolve<IWindowProvider>();
        // A window listed here is both hidden and shown again; one left out is not touched by this
        // step.
        _screens =
        [
            windows.GetScreen<BattleScreenViewModel>(),
            Popup<CombatMessagesViewModel>(),
            Popup<DialoguePopupViewModel>(),
            Popup<MissionsJournalPopupViewModel>(),
            Popup<InputPopupViewModel>(),
            Popup<LootBoxPopupViewModel>(),
            Popup<InteractionsPopupViewModel>(),
            Popup<HealthBarSetPopupViewModel>(),
            Popup<ComboMeterPopupViewModel>(),
            Popup<TutorialPopupViewModel>(),
            Popup<IndicatorsPopupViewModel>(),
            Popup<DeliveryProgressViewModel>(),
        ];

        // Keeps the asSingle choice in one place for all the popups above.
        T Popup<T>() where T : class, IPopupViewModelBase => windows.GetPopup<T>(asSingle: true);
    }
}
