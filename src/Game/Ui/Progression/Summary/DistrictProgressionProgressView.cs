/*
 * Draws a district's level, the next level and the experience between them, with colours and a
 * background taken from the district's look. The text and the bar's value come from a single
 * ProgressionLevelInfo in SetProgression, so they can't disagree.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>Shows the experience between the current level and the next.</summary>
public sealed class DistrictProgressionProgressView : ComponentViewBase<DistrictProgressionProgressViewModel>
{
    public required Label CurrentLevelText { get; init; }

    public required Label NextLevelText { get; init; }

    public required Label ExperienceText { get; init; }

    public required Image Background { get; init; }

    public required ExperienceBar Bar { get; init; }

    public required LocalizedFrase LevelFrase { get; init; }

    public required LocalizedFrase MaxFrase { get; init; }

    public Color ProgressFontColor
    {
        set => CurrentLevelText.Color = value;
    }

    public Sprite? ProgressBg
    {
        set => Background.Sprite = value;
    }

    public void SetBarBgColor(Color first, Color second) => Bar.SetBackgroundColors(first, second);

    public void SetBarFillColor(Color first, Color second) => Bar.SetFillColors(first, second);

    /// <summary>
    /// At level 3 with 50 of 200 experience this writes 3, 4 and 50/200; at the maximum level the
    /// phrase from MaxFrase replaces the next level and the experience.
    /// </summary>
    public void SetProgression(ProgressionLevelInfo info)
    {
        CurrentLevelText.Text = $"{info.Level}<size=55%> {LevelFrase.Value}";
        NextLevelText.Text = $"{(info.IsMaxLevel ? MaxFrase.Value : info.Level + 1)}<size=50%> {LevelFrase.Value}";
        ExperienceText.Text = info.IsMaxLevel ? MaxFrase.Value : $"{info.ExperienceInLevel}/{info.ExperienceForNextLevel}";
        // The cast comes before the division, so 50 of 200 gives 0.25 and not an integer 0. The
        // maximum level empties the bar and skips the division.
        Bar.Slider.Value = info.IsMaxLevel ? 0f : (float)info.ExperienceInLevel / info.ExperienceForNextLevel;
    }
}
