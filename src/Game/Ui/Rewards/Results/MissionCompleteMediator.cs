using Skyline.Engine.Core.Injection;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Results;

/// <summary>Fills the banner with the outcome and the kind of the finished mission.</summary>
public sealed class MissionCompleteMediator(
    IWindowModelsFactory windowModelsFactory, FinishedMission mission, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private MissionCompleteViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<MissionCompleteViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public override void Enable()
    {
        base.Enable();
        _viewModel.Icon.Value = mission.Icon;
        _viewModel.Type.Value = mission.CompleteType;
        _viewModel.Show.Execute(null);
    }
}
