/*
 * Draws one case of the rewards window from its view model and passes the player's press back. The
 * write-only properties mirror the view model's bindings by name, and each switches between two
 * looks or picks a picture. OnBind connects the ad button, the press on the case and the element
 * that the case's cash is counted from.
 */
using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Cases;

/// <summary>Shows a closed case with its price, or the cash that was in it.</summary>
public sealed class LevelRewardsCaseView : ComponentViewBase<LevelRewardsCaseViewModel>
{
    /// <summary>
    /// Both limits belong to the outer groups: 100 is still small, 101 to 699 is medium and 700 is
    /// already big.
    /// </summary>
    private const int MostOfSmallReward = 100;
    private const int LeastOfBigReward = 700;

    /// <summary>Part of the closed look, so that no case is opened twice.</summary>
    public required Button OpenButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public required Image CountableRewardIcon { get; init; }

    public required (Sprite Small, Sprite Medium, Sprite Big) RewardSprites { get; init; }

    public required Label RewardCountLabel { get; init; }

    public required SceneObject GenericCaseIcon { get; init; }

    public required SceneObject BossCaseIcon { get; init; }

    public required SceneObject CollectedRoot { get; init; }

    public required SceneObject NotCollectedRoot { get; init; }

    public required SceneObject AdsRoot { get; init; }

    public required SceneObject FreeRoot { get; init; }

    public bool IsCollected
    {
        set
        {
            CollectedRoot.IsActive = value;
            NotCollectedRoot.IsActive = !value;
        }
    }

    public bool IsFree
    {
        // The free look and the ad look exclude each other, so exactly one root is active after a
        // change.
        set
        {
            FreeRoot.IsActive = value;
            AdsRoot.IsActive = !value;
        }
    }

    public bool IsBoss
    {
        set
        {
            BossCaseIcon.IsActive = value;
            GenericCaseIcon.IsActive = !value;
        }
    }

    public int Amount
    {
        set
        {
            RewardCountLabel.Text = value.ToString(CultureInfo.InvariantCulture);
            CountableRewardIcon.Sprite = value switch
            {
                <= MostOfSmallReward => RewardSprites.Small,
                < LeastOfBigReward => RewardSprites.Medium,
                _ => RewardSprites.Big,
            };
        }
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        // Sends the view model along, so that one listener can serve all the cases and still know
        // which was pressed.
        OpenButton.Clicked += () => ViewModel.Click.Execute(ViewModel);
        // Published for the mediator, which passes it on as the source when the cash of this case
        // is counted.
        ViewModel.Transform.Value = Object.Get<Element>();
    }
}
