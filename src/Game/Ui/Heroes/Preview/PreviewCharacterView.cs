using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Previews;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>The selected hero's name and description; for one that the player lacks, also its moves and how to unlock it.</summary>
public sealed class PreviewCharacterView : ScreenViewBase<PreviewCharacterViewModel>
{
    private int _videoIndex;

    public required Label NameLabel { get; init; }

    public required Label DescriptionLabel { get; init; }

    /// <summary>Tells how the hero is unlocked.</summary>
    public required LocalizedCanvasTextController StateAvailableLabel { get; init; }

    public required string ForPercentStateFrase { get; init; }

    /// <summary>Completed by the district.</summary>
    public required string InProgressStateFrase { get; init; }

    public required TurntableArea Turntable { get; init; }

    public required VideoPlayer VideoPlayer { get; init; }

    public required IReadOnlyList<SceneObject> ObtainObjects { get; init; }

    public required IReadOnlyList<SceneObject> ForPercentObjects { get; init; }

    public required IReadOnlyList<SceneObject> InProgressObjects { get; init; }

    public required PercentCounter Percent { get; init; }

    /// <summary>Shows the share that a boost grants.</summary>
    public required Label UnlockBoost { get; init; }

    public required Button BoostButton { get; init; }

    public required ProcessingButtonView BoostProcessingButton { get; init; }

    public required SceneObject AdsNotCollected { get; init; }

    public required SceneObject AdsCollected { get; init; }

    public required Label AdsTimerLabel { get; init; }

    public required Label ProgressionCounter { get; init; }

    public required Button ProgressionButton { get; init; }

    public required Color AvailableColor { get; init; }

    public required Color UnavailableColor { get; init; }

    public string Name
    {
        set => NameLabel.Text = value;
    }

    public string Description
    {
        set => DescriptionLabel.Text = value;
    }

    public string AdsTimer
    {
        set => AdsTimerLabel.Text = value;
    }

    public bool IsCollected
    {
        set
        {
            AdsCollected.IsActive = value;
            AdsNotCollected.IsActive = !value;
        }
    }

    public void SetType(CharacterSelectButtonType type)
    {
        var shown = type switch
        {
            CharacterSelectButtonType.Obtain => ObtainObjects,
            CharacterSelectButtonType.AvailableForDiscoveryForPercents => ForPercentObjects,
            _ => InProgressObjects,
        };
        foreach (var element in ObtainObjects.Concat(ForPercentObjects).Concat(InProgressObjects))
        {
            element.IsActive = shown.Contains(element);
        }

        Percent.Stop();
        StateAvailableLabel.SetKey(ForPercentStateFrase);
        _videoIndex = 0;
        PlayVideo(ViewModel.HeroVideoClips.LastOrDefault());
    }

    public void SetBoostText(int currentParts, int partsToUnlock, float boostPercent)
    {
        var share = partsToUnlock * boostPercent + currentParts >= partsToUnlock
            ? partsToUnlock - currentParts
            : (int)MathF.Round(boostPercent * PercentCounter.OneHundredPercent);
        UnlockBoost.Text = share > 0 ? $"+{share}%" : "";
        Percent.Set(Math.Min(currentParts, partsToUnlock));
    }

    public void SetProgressionCounter(int currentProgressionLevel, int requiredLevelOfProgress, DistrictId district)
    {
        ProgressionCounter.Text = $"{currentProgressionLevel}/{requiredLevelOfProgress}";
        ProgressionCounter.Color = currentProgressionLevel < requiredLevelOfProgress ? UnavailableColor : AvailableColor;
        StateAvailableLabel.Parameter = $"{requiredLevelOfProgress}";
        StateAvailableLabel.SetKey($"{InProgressStateFrase}.{district}");
    }

    public void PlayPercentChangeAnimation(int nextPercentValue, Action? complete) => Percent.Play(nextPercentValue, complete);

    protected override void OnBind()
    {
        BoostProcessingButton.Bind(ViewModel.BoostButton);
        BoostButton.Clicked += ViewModel.Boost.Execute;
        ProgressionButton.Clicked += ViewModel.MoveToProgression.Execute;
        Turntable.Turned += ViewModel.RotateCharacter.Execute;
        VideoPlayer.LoopPointReached += () => PlayVideo(ViewModel.HeroVideoClips[_videoIndex++ % ViewModel.HeroVideoClips.Count]);
    }

    protected override void OnDisabled() => Percent.Stop();

    private void PlayVideo(ITemplate? clip)
    {
        VideoPlayer.Clip = clip;
        VideoPlayer.AutoPlay(still: null);
    }
}
