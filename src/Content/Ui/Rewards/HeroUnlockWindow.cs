using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Rewards.HeroUnlock;
using static Skyline.Ui.Rewards.HeroUnlock.LevelRewardsHeroUnlockView;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The next hero's portrait, which fills with colour as parts are earned.</summary>
internal static class HeroUnlockWindow
{
    private const float FillStart = 0.3f;
    private const float FillDuration = 0.9f;
    private const float FillEnd = FillStart + FillDuration;

    public static Template<LevelRewardsHeroUnlockView> Create(UiKit kit) => UiKit.Popup("LevelRewardsHeroUnlock", root =>
    {
        root.Object.Add<EarlyPressGuard>();
        var background = ResultWidgets.Background(kit, root, opacity: 1f);
        var board = UiKit.ContentArea(root);
        RewardWidgets.Centered(kit.Phrase(board, "Title", TextRole.Title, "unlock.title"))
            .Element.Pin(AnchorPoint.Top, 0f, 44f, 1200f, 60f);
        var name = RewardWidgets.Centered(kit.Text(board, "Name", TextRole.Display));
        name.Element.Pin(AnchorPoint.Top, 0f, 104f, 1200f, 130f);

        var hero = UiKit.Node(board, "Hero").Pin(AnchorPoint.Center, 0f, 10f, 520f, 520f);
        var glow = UiKit.Icon(hero, "Glow", null);
        glow.Element.Fill(-110f);
        var portrait = UiKit.Icon(hero, "Portrait", null);
        AutoPlay.Add(portrait.Element.Fill(), ResultWidgets.Reveal(RewardSounds.Reveal));
        var progress = RewardWidgets.Centered(kit.Text(hero, "Progress", TextRole.Display));
        progress.Color = Palette.Paper;
        progress.Element.Pin(AnchorPoint.Bottom, 0f, -130f, 520f, 140f);

        var hireSlot = ButtonSlot(board, "Hire", AnchorPoint.BottomRight, RewardSounds.Fanfare);
        var hire = kit.Button(hireSlot.Element, "Hire", ButtonStyleType.CTA, "unlock.hire", kit.Icons.Star);
        hire.Element.Pin(AnchorPoint.Center, 0f, 0f, 520f, 80f).Object.Add<DefaultFocus>();
        KeyCap.AddAnswer(kit, hire);
        var boostSlot = ButtonSlot(board, "Boost", AnchorPoint.BottomLeft, RewardSounds.Coin);
        var (boost, busy) = RewardWidgets.WatchButton(kit, boostSlot.Element);
        boost.Element.Pin(AnchorPoint.Center, 0f, 0f, 520f, 80f);
        return new LevelRewardsHeroUnlockView
        {
            BackgroundView = background, HeroImage = portrait, HeroGlowImage = glow, HeroNameLabel = name, UnlockProgress = progress,
            HireButton = hire, HireButtonAnimation = hireSlot,
            BoostButton = boost, BoostButtonAnimation = boostSlot, BoostProcessingButton = busy,
            BoostValue = kit.Text(boost.Element, "Value", TextRole.Number),
            CloseButton = ResultWidgets.ContinueButton(kit, board),
            Animation = hero.Object.Add<UiAnimator>().With([.. Enum.GetValues<ViewMode>().Select(CreateClip)]),
            ProgressMaterial = new Material("Hero progress"),
            ShinyMaterial = new Material("Hero shine"),
            UnlockProgressDuration = FillDuration,
        };
    });

    /// <summary>In a corner, as the radio may still speak about the win between them.</summary>
    private static UiAnimator ButtonSlot(Element board, string name, Vector2 corner, SoundDefinition sound)
    {
        var slot = UiKit.Node(board, $"{name} slot").Pin(corner, 64f, 56f, 520f, 80f);
        var animator = slot.Object.Add<UiAnimator>().With(ResultWidgets.Reveal(sound).Opacity(Curve.Linear((0f, 0f), (0.08f, 1f))));
        slot.Object.Add<ClipSounds>();
        return animator;
    }

    private static UiClip CreateClip(ViewMode mode)
    {
        var isHired = mode is ViewMode.Hire or ViewMode.HireAfterBoost;
        var clip = new UiClip(mode.ToString(), FillEnd + 0.9f)
            .Event(FillStart, nameof(LevelRewardsHeroUnlockView.UpdateUnlockProgress))
            .Scale(Curve.Smooth(
                (FillStart, 1f), (FillEnd - 0.05f, 0.96f), (FillEnd + 0.1f, isHired ? 1.2f : 1.06f), (FillEnd + 0.35f, 1f)));
        if (isHired)
        {
            return clip.Event(FillEnd, nameof(LevelRewardsHeroUnlockView.ChangeMaterial))
                .Event(FillEnd, nameof(LevelRewardsHeroUnlockView.PlayHireButtonAnimation));
        }

        return mode == ViewMode.OpenWithBoost
            ? clip.Event(FillEnd, nameof(LevelRewardsHeroUnlockView.PlayBoostButtonAnimation))
            : clip.Event(clip.Length, nameof(LevelRewardsHeroUnlockView.AnimationFinished));
    }
}
