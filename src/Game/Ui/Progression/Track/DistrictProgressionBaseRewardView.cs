/*
 * Draws a reward cell from its view model and passes clicks back to it. The setters write the
 * sprites and texts into Parts, while RewardState goes through ShowState, which decides what is
 * visible. ShowState and RewardLabel read other values when they run, so HasAds and the amount
 * have to arrive first.
 */
using System.Numerics;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Track;

/// <summary>Shows a level's reward in the look of its state.</summary>
public abstract class DistrictProgressionBaseRewardView<T> : ComponentViewBase<T>
    where T : DistrictProgressionBaseRewardViewModel
{
    public required RewardCellParts Parts { get; init; }

    /// <summary>
    /// Just stored; a change has no effect on screen until the next RewardState.
    /// </summary>
    public bool HasAds { get; set; }

    public Sprite? RewardBg
    {
        set => Parts.Background.Sprite = value;
    }

    public Sprite? RewardBorder
    {
        set => Parts.Border.Sprite = value;
    }

    public Sprite? RewardGlow
    {
        set => Parts.Glow.Sprite = value;
    }

    public Sprite? LockImage
    {
        set => Parts.Lock.Sprite = value;
    }

    /// <summary>
    /// One sprite serves the backgrounds of both the locked and the collected look.
    /// </summary>
    public Sprite? DisableBg
    {
        set => Parts.DisabledBackground.Sprite = Parts.CollectedBackground.Sprite = value;
    }

    public int RewardLevel
    {
        set => Parts.LevelText.Text = $"{value}";
    }

    public float RewardItemIconScale
    {
        set => Parts.Icon.Object.LocalScale = new Vector3(value);
    }

    public string? RewardLabel
    {
        set
        {
            // An amount of 250 is put into the phrase as its parameter, before the key is set. An
            // amount of 0 means a label without a number and leaves the parameter as it was.
            if (ViewModel.RewardAmount.Value != 0)
            {
                Parts.Label.Parameter = $"{ViewModel.RewardAmount.Value}";
            }

            Parts.Label.SetKey(value);
        }
    }

    public DistrictProgressionRewardState RewardState
    {
        set
        {
            // None is the enum's zero value, a state not decided yet, and leaves the cell's look
            // as it is.
            if (value != DistrictProgressionRewardState.None)
            {
                ShowState(value);
            }
        }
    }

    public void SetRewardSprite(Sprite? sprite, bool isAtBottom)
    {
        Parts.Icon.Sprite = sprite;
        // The pivot moves with the icon, so its scale grows up from the bottom edge or evenly from
        // the centre.
        Parts.Icon.Element.Pivot = isAtBottom ? AnchorPoint.Bottom : AnchorPoint.Center;
    }

    public void PlayBlinkAnimation() => Parts.Animation.PlayBlink();

    protected override void OnBind()
    {
        // Publishes the cell's element, so that others can find its place without knowing the
        // view.
        ViewModel.ViewTransform.Value = Object.Require<Element>();
        Parts.ProcessingButton.Bind(ViewModel.WatchAdButton);
        Parts.CollectButton.Clicked += OnClicked;
        Parts.AdsButton.Clicked += OnClicked;
    }

    /// <summary>
    /// Sets every marker on each call, so the cell can go from any state to any other without
    /// leftovers. An available reward shows either the ads part or the free label, never both.
    /// </summary>
    private void ShowState(DistrictProgressionRewardState state)
    {
        var isAvailable = state == DistrictProgressionRewardState.AvailableForCollect;
        Parts.Glow.Object.IsActive = isAvailable;
        Parts.AdsRoot.IsActive = isAvailable && HasAds;
        Parts.FreeLabel.IsActive = isAvailable && !HasAds;
        Parts.CollectedMark.IsActive = state == DistrictProgressionRewardState.Collected;
        DisableReward(state == DistrictProgressionRewardState.Unavailable);
        // The shine runs for both reached states, including a reward that waits for an earlier
        // one. PlayLoop ignores a repeated call.
        if (isAvailable || state == DistrictProgressionRewardState.UnavailableForCollect)
        {
            Parts.Animation.PlayLoop();
        }

        if (isAvailable)
        {
            Parts.CollectButton.Focus();
        }
    }

    private void DisableReward(bool isDisabled) => Parts.DisabledBackground.Object.IsActive = Parts.Lock.Object.IsActive = isDisabled;

    /// <summary>
    /// Both buttons end here, and the state at the moment of the click decides: an available reward
    /// is requested, one that waits for an earlier reward shows the tip, and other states do
    /// nothing.
    /// </summary>
    private void OnClicked()
    {
        if (ViewModel.RewardState.Value == DistrictProgressionRewardState.AvailableForCollect)
        {
            ViewModel.TryGetReward.Execute(ViewModel);
        }
        else if (ViewModel.RewardState.Value == DistrictProgressionRewardState.UnavailableForCollect)
        {
            Parts.Tip.Show();
        }
    }
}
