using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.Missions;

/// <summary>Opens the defence popup with the rest of the HUD; its content only shows while a defence runs.</summary>
public sealed class DefendObjectMissionPopupViewMediator(IWindowModelsFactory windowModelsFactory)
    : IViewMediator, INeedInitialize, IDisposable
{
    private readonly DisposableGroup _disposables = new();
    private DefendObjectMissionPopupViewModel _viewModel = null!;
    private bool _isShown;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<DefendObjectMissionPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.DefendMissionActivated.Subscribe(_viewModel.EnablePopup.Execute).AddTo(_disposables);
    }

    public void Enable()
    {
        if (!_isShown)
        {
            _viewModel.Show.Execute(null);
            _viewModel.EnablePopup.Execute(_viewModel.DefendMissionActivated.Value);
            _isShown = true;
        }
    }

    public void Disable() => _isShown = false;

    public void Dispose() => _disposables.Dispose();
}
