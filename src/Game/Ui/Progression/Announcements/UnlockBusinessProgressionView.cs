using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Announces the first district's track.</summary>
public sealed class UnlockBusinessProgressionView : PopupViewBase<UnlockBusinessProgressionViewModel>
{
    public required Button Button { get; init; }

    protected override void OnBind() => Button.Clicked += ViewModel.Close.Execute;
}
