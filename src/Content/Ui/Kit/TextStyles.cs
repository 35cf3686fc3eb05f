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
                label.ShadowColor = Palette.CoralDeep;
                label.ShadowOffset = new Vector2(9f, -9f);
                break;
            case TextRole.Title:
                ApplyHeading(label, 46f, 5f);
                label.ShadowColor = Palette.Ink;
                label.ShadowOffset = new Vector2(3f, -5f);
                break;
            case TextRole.Heading:
                label.Font = Fonts.Bold;
                label.Size = 30f;
                label.Color = Palette.Paper;
                break;
            case TextRole.Body:
                label.Font = Fonts.Medium;
                label.Size = 25f;
                label.Color = Palette.Paper;
                break;
            case TextRole.Caption:
                label.Font = Fonts.Bold;
                label.Size = 26f;
                label.Color = Palette.Paper;
                label.Outline = 4f;
                label.OutlineColor = Palette.Ink;
                break;
            case TextRole.Note:
                label.Font = Fonts.Medium;
                label.Size = 22f;
                label.Color = Palette.Mist;
                break;
            case TextRole.Number:
                label.Font = _headingFont;
                label.Size = 38f;
                label.Color = Palette.Paper;
                label.Outline = 3f;
                label.OutlineColor = Palette.Ink;
                break;
        }
    }

    /// <summary>Button text: the heading font without an outline.</summary>
    public void ApplyButton(Label label, float size)
    {
        ApplyHeading(label, size, 0f);
        label.Alignment = new Vector2(0.5f);
        label.IsWrapped = false;
        label.ShrinksToFit = true;
    }

    private void ApplyHeading(Label label, float size, float outline)
    {
        label.Font = _headingFont;
        label.Size = size;
        label.IsUpperCase = true;
        label.Color = Palette.Paper;
        label.Outline = outline;
        label.OutlineColor = Palette.Ink;
    }
}
