using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings.Cameras;

/// <summary>Sliders for the camera's three orbits, which are applied when the popup closes.</summary>
public sealed class CameraSettingsPopupView : PopupViewBase<CameraSettingsPopupViewModel>
{
    public required Button BackButton { get; init; }

    public required CameraOrbitSettingsControl Top { get; init; }

    public required CameraOrbitSettingsControl Mid { get; init; }

    public required CameraOrbitSettingsControl Bot { get; init; }

    public float TopOrbitHeight { get => Top.Height; set => Top.Height = value; }

    public float MiddleOrbitHeight { get => Mid.Height; set => Mid.Height = value; }

    public float BottomOrbitHeight { get => Bot.Height; set => Bot.Height = value; }

    public float TopOrbitRadius { get => Top.Radius; set => Top.Radius = value; }

    public float MiddleOrbitRadius { get => Mid.Radius; set => Mid.Radius = value; }

    public float BottomOrbitRadius { get => Bot.Radius; set => Bot.Radius = value; }

    public override void Hide(Action? completeAction)
    {
        // A popup that was never shown holds zeros, which would put the camera inside the hero.
        if (Object.IsActiveInScene)
        {
            base.Hide(completeAction);
            UpdateDataInModel();
        }
    }

    public void UpdateDataInModel()
    {
        ViewModel.BottomOrbitHeight.Value = BottomOrbitHeight;
        ViewModel.TopOrbitHeight.Value = TopOrbitHeight;
        ViewModel.MiddleOrbitHeight.Value = MiddleOrbitHeight;
        ViewModel.BottomOrbitRadius.Value = BottomOrbitRadius;
        ViewModel.TopOrbitRadius.Value = TopOrbitRadius;
        ViewModel.MiddleOrbitRadius.Value = MiddleOrbitRadius;
        ViewModel.UpdateSettings.Execute();
    }

    public void Close() => ViewModel.Back.Execute();

    protected override void OnBind() => BackButton.Clicked += Close;
}
