using System.Collections;
using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Results;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Rewards.HeroUnlock;

/// <summary>Fills the next hero's portrait. Each mode has a clip of its name, whose events name this view's steps.</summary>
public sealed class LevelRewardsHeroUnlockView : ScreenViewBase<LevelRewardsHeroUnlockViewModel>
{
    private const string ProgressProperty = "_Progress";
    private const string TimeProperty = "_ShineTime";

    /// <summary>Which clip plays and which buttons show.</summary>
    public enum ViewMode
    {
        Open = 0,
        OpenWithBoost = 1,
        OpenAfterBoost = 2,
        Hire = 3,
        HireAfterBoost = 4,
    }

    public required Image HeroImage { get; init; }

    public required Image HeroGlowImage { get; init; }

    public required Label HeroNameLabel { get; init; }

    public required Button HireButton { get; init; }

    public required Button BoostButton { get; init; }

    public required Label BoostValue { get; init; }

    public required Button CloseButton { get; init; }

    public required ProcessingButtonView BoostProcessingButton { get; init; }

    public required UiAnimator HireButtonAnimation { get; init; }

    public required UiAnimator BoostButtonAnimation { get; init; }

    public required Label UnlockProgress { get; init; }

    public required UiAnimator Animation { get; init; }

    public required Material ShinyMaterial { get; init; }

    public required Material ProgressMaterial { get; init; }

    /// <summary>Seconds of the fill.</summary>
    public required float UnlockProgressDuration { get; init; }

    public required MissionCompleteBackgroundView BackgroundView { get; init; }

    public Sprite? HeroSprite
    {
        set => HeroImage.Sprite = value;
    }

    public Sprite? HeroGlowSprite
    {
        set => HeroGlowImage.Sprite = value;
    }

    public string? HeroName
    {
        set => HeroNameLabel.Text = value ?? "";
    }

    public string? BoostText
    {
        set => BoostValue.Text = value ?? "";
    }

    public MissionCompleteType Type
    {
        set => BackgroundView.Type = value;
    }

    public void PlayShowAnimation()
    {
        var mode = ViewModel.Mode.Value;
        Prepare(HireButtonAnimation, isShown: mode is ViewMode.Hire or ViewMode.HireAfterBoost);
        Prepare(BoostButtonAnimation, isShown: mode == ViewMode.OpenWithBoost);
        CloseButton.Object.IsActive = mode == ViewMode.OpenWithBoost;
        StopAllCoroutines();
        HeroImage.Material = ProgressMaterial;
        ShowProgress(ViewModel.CurrentProgress.Value);
        Animation.Play(mode.ToString());
    }

    public void UpdateUnlockProgress()
    {
        var (from, to) = (ViewModel.CurrentProgress.Value, ViewModel.NewProgress.Value);
        this.StartLerp(UnlockProgressDuration, t => ShowProgress(float.Lerp(from, to, t)));
    }

    public void GetBonus()
    {
        ViewModel.GetPremiumBonus.Execute();
        UpdateUnlockProgress();
    }

    public void ChangeMaterial() => StartCoroutine(Shine());

    public void PlayHireButtonAnimation() => HireButtonAnimation.Play();

    public void PlayBoostButtonAnimation() => BoostButtonAnimation.Play();

    public void AnimationFinished() => ViewModel.Hide.Execute(null);

    protected override void OnBind()
    {
        BoostProcessingButton.Bind(ViewModel.BoostButton);
        HireButton.Clicked += ViewModel.Hire.Execute;
        BoostButton.Clicked += ViewModel.Boost.Execute;
        CloseButton.Clicked += ViewModel.Close.Execute;
        Action[] steps =
        [
            UpdateUnlockProgress, GetBonus, ChangeMaterial, PlayHireButtonAnimation, PlayBoostButtonAnimation, AnimationFinished,
        ];
        Animation.EventRaised += name => steps.Single(step => step.Method.Name == name)();
    }

    /// <summary>A button waits in the first frame of its clip until the screen's clip calls it.</summary>
    private static void Prepare(UiAnimator button, bool isShown)
    {
        button.Object.IsActive = isShown;
        button.Rewind();
        button.Sample();
    }

    private void ShowProgress(float progress)
    {
        ProgressMaterial.Values.Set(ProgressProperty, progress);
        UnlockProgress.Text = string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(progress * 100f)}%");
    }

    private IEnumerator Shine()
    {
        HeroImage.Material = ShinyMaterial;
        for (var time = 0f; ; time += Runtime.Clock.FrameTime)
        {
            ShinyMaterial.Values.Set(TimeProperty, time);
            yield return null;
        }
    }
}
