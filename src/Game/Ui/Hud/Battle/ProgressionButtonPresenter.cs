using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.World.Districts;

namespace Skyline.Ui.Hud.Battle;

/// <summary>Keeps the progression button in step with the player's district while the battle screen is shown.</summary>
public sealed class ProgressionButtonPresenter(
    SignalBus signalBus,
    IUINavigator navigator,
    IWindowProvider windowProvider,
    IDistrictProgressionProvider progressionProvider,
    IDistrictIdProvider districtIdProvider,
    IAssetDatabase assets)
{
    private const string BattleScreenPlacement = "BattleScreen";

    private readonly DisposableGroup _subscriptions = new();
    private ProgressionButtonViewModel _progressionButton = null!;

    public DistrictProgression CurrentDistrictProgression { get; private set; } = null!;

    public void Enable(ProgressionButtonViewModel button)
    {
        _progressionButton = button;
        signalBus.Subscribe<HighlightProgressionButtonSignal>(HighlightProgressionButton).AddTo(_subscriptions);
        signalBus.Subscribe<DistrictProgressionRewardCollectedSignal>(HighlightProgressionButton).AddTo(_subscriptions);
        signalBus.Subscribe<PlayerDistrictChangedSignal>(HandlePlayerDistrictChanged).AddTo(_subscriptions);
        button.IsEnabled.Value = progressionProvider.GetAllProgressions().Any(static progression => progression.LevelInfo.Level > 0);
        ShowDistrict(districtIdProvider.PlayerCurrentDistrictId);
    }

    public void Disable()
    {
        _subscriptions.Dispose();
    }

    public void OpenScreen() => navigator.ShowProgression(windowProvider, CurrentDistrictProgression.DistrictId, BattleScreenPlacement);

    private void HighlightProgressionButton()
    {
        ShowDistrict(CurrentDistrictProgression.DistrictId);
        _progressionButton.IsEnabled.Value = true;
    }

    private void HandlePlayerDistrictChanged(PlayerDistrictChangedSignal signal) => ShowDistrict(signal.DistrictId);

    private void ShowDistrict(DistrictId districtId)
    {
        var progression = CurrentDistrictProgression = progressionProvider.GetProgression(districtId);
        _progressionButton.IconImage.Value = assets.GetSprite(progression.ViewInfo.ButtonIconSpriteId);
        _progressionButton.GlowImage.Value = assets.GetSprite(progression.ViewInfo.ButtonGlowSpriteId);
        _progressionButton.IsHighlighted.Value = progression.CanCollectCurrentReward;
    }
}
