using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Results;

/// <summary>Plays the banner's clip once and closes itself.</summary>
public sealed class MissionCompleteView : ScreenViewBase<MissionCompleteViewModel>
{
    public required UiAnimator Animation { get; init; }

    public required Image MissionIcon { get; init; }

    public required MissionCompleteBackgroundView BackgroundView { get; init; }

    public required LocalizedCanvasTextController MainText { get; init; }

    public required IReadOnlyList<MissionCompleteSkin> MissionCompleteSkins { get; init; }

    public required IReadOnlyList<Image> MainImages { get; init; }

    public required IReadOnlyList<Image> SideImages { get; init; }

    public Sprite? Icon
    {
        set => MissionIcon.Sprite = value;
    }

    public MissionCompleteType Type
    {
        set
        {
            BackgroundView.Type = value;
            MainText.SetKey(Skin(value).HeadlineKey);
            SetSprites(MainImages, Skin(value).MainSprite);
            SetSprites(SideImages, Skin(value).SideSprite);
        }
    }

    protected override void OnEnabled() => Animation.Play(Skin(ViewModel.Type.Value).Clip);

    protected override void OnFrame()
    {
        if (!Animation.IsPlaying)
        {
            ViewModel.Hide.Execute(null);
        }
    }

    private static void SetSprites(IReadOnlyList<Image> images, Sprite sprite)
    {
        foreach (var image in images)
        {
            image.Sprite = sprite;
        }
    }

    private MissionCompleteSkin Skin(MissionCompleteType type) => MissionCompleteSkins.First(skin => skin.Type == type);

    /// <summary>How the banner looks for one outcome.</summary>
    public sealed record MissionCompleteSkin(
        MissionCompleteType Type, string HeadlineKey, Sprite MainSprite, Sprite SideSprite, string Clip);
}
