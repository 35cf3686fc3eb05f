using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers;

/// <summary>The base of offers' popups.</summary>
public abstract class OfferView<T> : PopupViewBase<T>
    where T : OfferViewModel
{
    public required IReadOnlyList<Button> CloseButtons { get; init; }

    protected override void OnBind()
    {
        foreach (var button in CloseButtons)
        {
            button.Clicked += ViewModel.Close.Execute;
        }
    }
}
