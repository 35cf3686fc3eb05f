using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;

namespace Skyline.Ui.Settings.Cameras;

/// <summary>
/// Copies the camera's orbits into the popup, and writes them back when it closes. The game runs meanwhile: when the window loses focus,
/// the settings come back and pause it.
/// </summary>
public sealed class CameraSettingsPopupViewMediator(
    Runtime runtime,
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IThirdPersonCameraConfig config,
    ICameraManager cameraManager) : IViewMediator, INeedInitialize, IDisposable
{
    private CameraSettingsPopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<CameraSettingsPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Back.AddListener(() => navigator.Back());
        _viewModel.UpdateSettings.AddListener(UpdateSettings);
    }

    public void Enable()
    {
        _viewModel.Show.Execute(null);
        (_viewModel.TopOrbitHeight.Value, _viewModel.TopOrbitRadius.Value) = config.TopOrbit;
        (_viewModel.MiddleOrbitHeight.Value, _viewModel.MiddleOrbitRadius.Value) = config.MiddleOrbit;
        (_viewModel.BottomOrbitHeight.Value, _viewModel.BottomOrbitRadius.Value) = config.BottomOrbit;
        runtime.FocusChanged += BackWithoutFocus;
    }

    /// <summary>The view itself asks for the update when it is hidden.</summary>
    public void Disable() => runtime.FocusChanged -= BackWithoutFocus;

    public void Dispose() => Disable();

    private void BackWithoutFocus()
    {
        // The question to a knocked out player stands over this popup and has paused the game already; the settings would take its keys.
        if (!runtime.HasFocus && runtime.Clock.TimeScale > 0f)
        {
            navigator.Back();
        }
    }

    private void UpdateSettings()
    {
        config.TopOrbit = new Orbit(_viewModel.TopOrbitHeight.Value, _viewModel.TopOrbitRadius.Value);
        config.MiddleOrbit = new Orbit(_viewModel.MiddleOrbitHeight.Value, _viewModel.MiddleOrbitRadius.Value);
        config.BottomOrbit = new Orbit(_viewModel.BottomOrbitHeight.Value, _viewModel.BottomOrbitRadius.Value);
        cameraManager.PlayerCamera.SetConfig(config);
    }
}
