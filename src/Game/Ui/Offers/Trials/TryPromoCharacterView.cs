using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Shows the selected hero beside the one that can be tried.</summary>
public sealed class TryPromoCharacterView : TrialView<TryPromoCharacterViewModel>
{
    public required Image CurrentImage { get; init; }

    public required Image PromoImage { get; init; }

    public required Label NameLabel { get; init; }

    public Sprite? CurrentCharacterImage
    {
        set => CurrentImage.Sprite = value;
    }

    public Sprite? PromoCharacterImage
    {
        set => PromoImage.Sprite = value;
    }

    public string PromoCharacterName
    {
        set => NameLabel.Text = value;
    }
}
