/*
 * Adds a hero's picture to the common reward cell. EnableHighlightType switches the marker and the
 * picture, while RenderTexture supplies the picture and decides whether the ordinary icon is
 * hidden.
 */
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Progression.Track;

/// <summary>The cell of a great reward; a hero's stand takes the place of its icon.</summary>
public sealed class DistrictProgressionHighlightRewardView : DistrictProgressionBaseRewardView<DistrictProgressionHighlightRewardViewModel>
{
    public required SceneObject HighlightTypeMarker { get; init; }

    public required Image HeroImage { get; init; }

    public bool EnableHighlightType
    {
        set => HighlightTypeMarker.IsActive = HeroImage.Object.IsActive = value;
    }

    public Texture? RenderTexture
    {
        // A null texture clears the picture and brings the ordinary icon back.
        set
        {
            HeroImage.Sprite = value is null ? null : new TextureSprite(value);
            Parts.Icon.Object.IsActive = value is null;
        }
    }
}
