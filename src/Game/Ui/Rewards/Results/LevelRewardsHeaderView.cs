using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Results;

/// <summary>Shows the mission's icon and outcome; a delivery gets a second line.</summary>
public sealed class LevelRewardsHeaderView : ComponentViewBase<LevelRewardsHeaderViewModel>
{
    public required Image IconImage { get; init; }

    public required Image Frame { get; init; }

    public required LocalizedCanvasTextController MainText { get; init; }

    public required LocalizedCanvasTextController AdditionalText { get; init; }

    public required Look Complete { get; init; }

    public required Look Fail { get; init; }

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public bool IsDeliveryMission
    {
        set => AdditionalText.Object.IsActive = value;
    }

    public bool IsFail
    {
        set
        {
            var look = value ? Fail : Complete;
            Frame.Sprite = look.Frame;
            MainText.SetKey(look.MainTextKey);
            AdditionalText.SetKey(look.AdditionalTextKey);
            AdditionalText.FraseText!.Color = look.AdditionalTextColor;
        }
    }

    /// <summary>The header for one outcome.</summary>
    public sealed record Look(Sprite Frame, string MainTextKey, string AdditionalTextKey, Color AdditionalTextColor);
}
