using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers;

/// <summary>An offer's button and countdown.</summary>
public sealed class MainScreenOfferView : ComponentViewBase<MainScreenOfferViewModel>
{
    public required Button OpenOfferButton { get; init; }

    public required Label TimerLabel { get; init; }

    public bool IsActive
    {
        set => Object.IsActive = value;
    }

    public string Timer
    {
        set => TimerLabel.Text = value;
    }

    protected override void OnBind() => OpenOfferButton.Clicked += ViewModel.ClickToOffer.Execute;
}
