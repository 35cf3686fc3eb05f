using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Services;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.Combo;

/// <summary>Connects the combo meter to the fight while its popup is shown.</summary>
public sealed class ComboMeterPopupViewMediator(
    IWindowModelsFactory windowModelsFactory, IComboMeterInfoProvider infoProvider, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : IViewMediator, INeedInitialize
{
    private ComboMeterPopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<ComboMeterPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        _viewModel.Show.Execute(null);
        Disable();
        if (gameFeaturesConfiguration.IsComboMeterFeatureEnabled)
        {
            infoProvider.EnemyHit += _viewModel.EnemyHit.Execute;
            infoProvider.LevelComplete += _viewModel.LevelComplete.Execute;
            infoProvider.PlayerDamageReceived += _viewModel.PlayerDamageReceived.Execute;
        }
    }

    public void Disable()
    {
        infoProvider.EnemyHit -= _viewModel.EnemyHit.Execute;
        infoProvider.LevelComplete -= _viewModel.LevelComplete.Execute;
        infoProvider.PlayerDamageReceived -= _viewModel.PlayerDamageReceived.Execute;
    }
}
