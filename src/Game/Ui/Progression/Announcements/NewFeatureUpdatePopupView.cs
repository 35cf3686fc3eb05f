using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Presents a new feature.</summary>
public sealed class NewFeatureUpdatePopupView : PopupViewBase<NewFeatureUpdatePopupViewModel>
{
    public required Button CloseButton { get; init; }

    public required Button LookAtFeatureButton { get; init; }

    protected override void OnBind()
    {
        CloseButton.Clicked += ViewModel.Back.Execute;
        LookAtFeatureButton.Clicked += ViewModel.LookAtFeatureClick.Execute;
    }
}
