using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Shows a featured hero's portrait.</summary>
public sealed class PromoCharacterOfferView : OfferView<PromoCharacterOfferViewModel>
{
    public required Image HeroImage { get; init; }

    public required Label NameLabel { get; init; }

    public required LocalizedCanvasTextController Text { get; init; }

    public required string StoryFrase { get; init; }

    public required string TrackFrase { get; init; }

    public bool IsTrackReward
    {
        set => Text.SetKey(value ? TrackFrase : StoryFrase);
    }

    public Sprite? HeroSprite
    {
        set => HeroImage.Sprite = value;
    }

    public string HeroName
    {
        set => NameLabel.Text = value;
    }
}
