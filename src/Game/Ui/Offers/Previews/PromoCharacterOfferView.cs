using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Shows a featured hero's portrait.</summary>
public sealed class PromoCharacterOfferView : OfferView<PromoCharacterOfferViewModel>
{
    public required Image HeroImage { get; init; }

    public required Label NameLabel { get; init; }

    public Sprite? HeroSprite
    {
        set => HeroImage.Sprite = value;
    }

    public string HeroName
    {
        set => NameLabel.Text = value;
    }
}
