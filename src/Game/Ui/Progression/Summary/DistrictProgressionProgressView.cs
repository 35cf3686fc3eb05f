using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>Shows the experience between the current level and the next.</summary>
public sealed class DistrictProgressionProgressView : ComponentViewBase<DistrictProgressionProgressViewModel>
{
    private const string Max = "MAX";

    public required Label CurrentLevelText { get; init; }

    public required Label NextLevelText { get; init; }

    public required Label ExperienceText { get; init; }

    public required Image Background { get; init; }

    public required ExperienceBar Bar { get; init; }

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

    public void SetProgression(ProgressionLevelInfo info)
    {
        CurrentLevelText.Text = $"{info.Level}<size=55%> lvl";
        NextLevelText.Text = $"{(info.IsMaxLevel ? Max : info.Level + 1)}<size=50%> lvl";
        ExperienceText.Text = info.IsMaxLevel ? Max : $"{info.ExperienceInLevel}/{info.ExperienceForNextLevel}";
        Bar.Slider.Value = info.IsMaxLevel ? 0f : (float)info.ExperienceInLevel / info.ExperienceForNextLevel;
    }
}
