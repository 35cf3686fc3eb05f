using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Rewards;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Progression.Header;
using Skyline.Utilities.Tweens;

namespace Skyline.Content.Ui.Progression;

/// <summary>A district's tab on the progression screen.</summary>
internal static class DistrictTab
{
    private const float Width = 420f;
    private const float Height = 96f;

    public static Template<DistrictProgressionHeaderButtonView> Create(UiKit kit) => UiKit.Template("District tab", root =>
    {
        root.SizeDelta = new Vector2(Width, Height);
        var face = UiKit.Node(root, "Face").Fill();
        var card = UiKit.Node(face, "Card").Fill();
        var box = card.Object.Add<Box>();
        var button = card.Object.Add<Button>();
        CardStyle.Apply(card.Object.Add(new ControlAppearance { Box = box }), Palette.Sky);
        var light = UiKit.Node(card, "Light").Fill(6f);
        light.Object.Add<ClipMask>();
        var glow = UiKit.Icon(light, "Glow", null, Palette.Sky).At(-150f, 0f, 150f, 150f);
        var unlock = new UiClip(DistrictProgressionHeaderButtonView.Unlock, 1.1f)
            .Rotation(Curve.Smooth((0f, 0f), (0.3f, 0f), (0.4f, 4f), (0.5f, -4f), (0.6f, 4f), (0.7f, 0f)))
            .Scale(Curve.Smooth((0f, 1f), (0.65f, 0.92f), (0.85f, 1.25f), (1.1f, 1f)))
            .Event(0.7f, RewardSounds.Reveal);
        face.Object.Add<ClipSounds>();
        return new DistrictProgressionHeaderButtonView
        {
            Button = button.Mark(TutorialTargetObjectTag.ProgressionHeaderButton),
            GlowImage = glow,
            GlowGroup = ProgressionWidgets.Group(glow.Element),
            IconImage = UiKit.Icon(card, "Icon", null).At(-150f, 0f, 64f, 64f),
            TitleText = kit.Line(card, "Title", TextRole.Heading).At(44f, 0f, 290f, 50f),
            Blink = ProgressionWidgets.Shine(card, Height),
            BlinkConfig = ProgressionWidgets.Sweep(Width, loops: -1),
            UnlockFadeConfig = new FadeAnimationConfig { StartFadeValue = 0.2f, EndFadeValue = 1f, FadeDuration = 0.5f },
            Notification = kit.Badge(card, "!").Object.Parent!,
            Tooltip = ProgressionWidgets.Tip(kit, root, "progression.locked").At(0f, -100f, Width + 40f, 84f),
            Animator = face.Object.Add<UiAnimator>().With(unlock),
        };
    });
}
