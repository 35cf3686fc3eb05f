using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui.Controls;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Interactions;

/// <summary>Shows one button, which starts the interaction.</summary>
public sealed class InteractionsPopupView : PopupViewBase<InteractionsPopupViewModel>
{
    public required Button Button { get; init; }

    public required LocalizedCanvasTextController ButtonLabel { get; init; }

    public void SetActiveButton(bool isActive) => Button.Object.IsActive = isActive;

    protected override void OnBind()
    {
        Button.Clicked += ViewModel.InteractionClick.Execute;
        Disposables.Add(ViewModel.InteractionButtonLabel.Subscribe(ButtonLabel.SetKey));
    }
}
