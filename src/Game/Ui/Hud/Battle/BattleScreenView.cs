using Skyline.Engine.Core.Injection;
using Skyline.Engine.Ui.Controls;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Squad;

namespace Skyline.Ui.Hud.Battle;

/// <summary>The battle screen's panels and menu buttons.</summary>
public sealed class BattleScreenView : ScreenViewBase<BattleScreenViewModel>
{
    private KeyboardInputControl[] _pauseKeys = [];
    private IInputFocus _inputFocus = null!;

    public required PlayerHealthBarView PlayerHealthBarView { get; init; }

    public required HitsDamageView HitsDamageView { get; init; }

    public required HeroSquadView HeroSquadView { get; init; }

    public required ProgressionButtonView ProgressionButtonView { get; init; }

    public required MainScreenSubscriptionRewardView SubscriptionRewardView { get; init; }

    public required Button SettingsBtn { get; init; }

    public required Button SkillsBtn { get; init; }

    public required Button CashShopBtn { get; init; }

    public required Button DailyRewardsBtn { get; init; }

    public required Button ProgressionBtn { get; init; }

    [Inject]
    public void Construct(KeyboardInputConfig bindings, IInputFocus inputFocus)
    {
        _pauseKeys = bindings.GetControls(InputActions.Settings);
        _inputFocus = inputFocus;
    }

    protected override void OnBind()
    {
        PlayerHealthBarView.Bind(ViewModel.PlayerHealthBarViewModel);
        HitsDamageView.Bind(ViewModel.HitsDamageViewModel);
        HeroSquadView.Bind(ViewModel.HeroSquadViewModel);
        ProgressionButtonView.Bind(ViewModel.ProgressionButtonViewModel);
        SubscriptionRewardView.Bind(ViewModel.SubscriptionRewardViewModel);
    }

    protected override void OnStarted()
    {
        Connect(SettingsBtn, ViewModel.OpenSettings);
        Connect(SkillsBtn, ViewModel.OpenSkills);
        Connect(CashShopBtn, ViewModel.OpenCashShop);
        Connect(DailyRewardsBtn, ViewModel.OpenDailyRewards);
        Connect(ProgressionBtn, ViewModel.Progressions);
    }

    /// <summary>A cutscene or a quick-time event hides the buttons, which have no keys then, but can still be paused.</summary>
    protected override void OnLateFrame()
    {
        if (ViewCanvasGroup is { Opacity: 0f } && _inputFocus.IsPlaying
            && Array.Exists(_pauseKeys, key => key.WasPressed(Runtime.Input)))
        {
            ViewModel.OpenSettings.Execute();
        }
    }

    /// <summary>A button that leads nowhere is hidden with its parent; its own object belongs to its view, if it has one.</summary>
    private static void Connect(Button button, IActionCommand command)
    {
        button.Clicked += command.Execute;
        button.Object.Parent!.IsActive = command.HasListeners;
    }
}
