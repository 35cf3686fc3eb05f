using System.Numerics;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Content.Ui.Kit;

/// <summary>Text styles: bold and slanted for headings, plain for body text.</summary>
public sealed class TextStyles
{
    private readonly Font _headingFont = new("Loud", Fonts.Bold.File) { Boldness = 0.026f, Slant = 0.16f, Stretch = 0.96f };

    public void Apply(Label label, TextRole role)
    {
        switch (role)
        {
            case TextRole.Display:
                ApplyHeading(label, 104f, 9f);
                label.Color = Palette.Sun;
                (label.ShadowColor, label.ShadowOffset) = (Palette.CoralDeep, new Vector2(9f, -9f));
                break;
            case TextRole.Title:
                ApplyHeading(label, 46f, 5f);
                (label.ShadowColor, label.ShadowOffset) = (Palette.Ink, new Vector2(3f, -5f));
                break;
            case TextRole.Heading:
                (label.Font, label.Size, label.Color) = (Fonts.Bold, 30f, Palette.Paper);
                break;
            case TextRole.Body:
                (label.Font, label.Size, label.Color) = (Fonts.Medium, 25f, Palette.Paper);
                break;
            case TextRole.Caption:
                (label.Font, label.Size, label.Color) = (Fonts.Bold, 26f, Palette.Paper);
                (label.Outline, label.OutlineColor) = (4f, Palette.Ink);
                break;
            case TextRole.Note:
                (label.Font, label.Size, label.Color) = (Fonts.Medium, 22f, Palette.Mist);
                break;
            case TextRole.Number:
                (label.Font, label.Size, label.Color) = (_headingFont, 38f, Palette.Paper);
                (label.Outline, label.OutlineColor) = (3f, Palette.Ink);
                break;
        }
    }

    /// <summary>Button text: the heading font without an outline.</summary>
    public void ApplyButton(Label label, float size)
    {
        ApplyHeading(label, size, 0f);
        (label.Alignment, label.IsWrapped, label.ShrinksToFit) = (new Vector2(0.5f), false, true);
    }

    private void ApplyHeading(Label label, float size, float outline)
    {
        (label.Font, label.Size, label.IsUpperCase, label.Color) = (_headingFont, size, true, Palette.Paper);
        (label.Outline, label.OutlineColor) = (outline, Palette.Ink);
    }
}
