using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Rewards.SkillChoice;

/// <summary>The card of an offered skill: its preview, and the button that takes it.</summary>
public sealed class LevelRewardsSkillView : ComponentViewBase<LevelRewardsSkillViewModel>
{
    /// <summary>Its phrase takes the hero's name.</summary>
    public required LocalizedCanvasTextController Title { get; init; }

    public required SkillPreviewView Preview { get; init; }

    public required LocalizedCanvasTextController Description { get; init; }

    public required Button UnlockButton { get; init; }

    public required Button WatchAdButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public required Label PriceLabel { get; init; }

    public required SceneObject PurchasedRoot { get; init; }

    public string? SkillDescription
    {
        set => Description.SetKey(value);
    }

    public int Price
    {
        set => PriceLabel.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public bool IsUnlocked
    {
        set
        {
            UnlockButton.Object.IsActive = !value && !ViewModel.IsAdRewardButtonEnabled.Value;
            WatchAdButton.Object.IsActive = !value && ViewModel.IsAdRewardButtonEnabled.Value;
            PurchasedRoot.IsActive = value;
        }
    }

    protected override void OnBind()
    {
        Title.Parameter = ViewModel.HeroName;
        Title.SetLanguage();
        Preview.Bind(ViewModel.Preview);
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        UnlockButton.Clicked += ViewModel.Click.Execute;
        WatchAdButton.Clicked += ViewModel.WatchAd.Execute;
    }
}
