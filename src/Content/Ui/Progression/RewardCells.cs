using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Progression.Track;
using Skyline.Utilities.Tweens;

namespace Skyline.Content.Ui.Progression;

/// <summary>The cells of a reward track: the level on top, the reward in the middle, what can be done with it below.</summary>
internal static class RewardCells
{
    public const float Width = 250f;
    public const float Height = 450f;

    public static Template<DistrictProgressionRewardView> CreateRegular(UiKit kit) =>
        UiKit.Template("Reward cell", root => new DistrictProgressionRewardView { Parts = AddParts(kit, root) });

    public static Template<DistrictProgressionHighlightRewardView> CreateHighlight(UiKit kit) => UiKit.Template("Great reward cell", root =>
    {
        var parts = AddParts(kit, root);
        var art = parts.Icon.Object.Parent!.Require<Element>();
        RewardWidgets.Rays(kit, art, Width - 10f, Palette.Sky with { A = 0.35f }).Object.SiblingIndex = 0;
        return new DistrictProgressionHighlightRewardView
        {
            Parts = parts,
            HeroImage = UiKit.Icon(art, "Hero", null).At(0f, 0f, 280f, 280f),
            HighlightTypeMarker = UiKit.Icon(art, "Hero mark", kit.Icons.Star, Palette.Sun).At(-88f, 150f, 44f, 44f).Object,
        };
    });

    private static RewardCellParts AddParts(UiKit kit, Element root)
    {
        root.SizeDelta = new Vector2(Width, Height);
        var card = UiKit.Node(root, "Card").Fill();
        var box = card.Object.Add<Box>();
        var button = card.Object.Add<Button>();
        CardStyle.Apply(card.Object.Add(new ControlAppearance { Box = box }), Palette.Sky);
        var background = ProgressionWidgets.Plate(card, "Background");
        var disabled = ProgressionWidgets.Plate(card, "Disabled");
        var art = UiKit.Node(card, "Art").At(0f, 20f, Width, Width);
        var glow = UiKit.Icon(art, "Glow", null).At(0f, 0f, Width, Width);
        var icon = UiKit.Icon(art, "Icon", null);
        icon.Element.Fill(48f);
        var label = kit.Line(card, "Label", TextRole.Caption).At(0f, -112f, Width - 24f, 40f);
        label.FraseText!.Size = 30f;

        var collected = UiKit.Node(card, "Collected").Fill();
        var collectedBackground = ProgressionWidgets.Plate(collected, "Shade");
        collectedBackground.Color = Color.White with { A = 0.65f };
        UiKit.Icon(collected, "Check", kit.Icons.Check, Palette.Lime).At(0f, -172f, 60f, 60f);
        var (watch, busy) = RewardWidgets.WatchButton(kit, card, size: ButtonSizeType.Small);
        var flash = UiKit.Shape(card, "Flash", new BoxStyle { Fill = Palette.Paper, Radius = 14f }).Fill();
        return new RewardCellParts
        {
            Background = background,
            DisabledBackground = disabled,
            CollectedBackground = collectedBackground,
            CollectedMark = collected.Object,
            Glow = glow,
            Icon = icon,
            Label = label,
            CollectButton = button.MarkFor(root.Object, TutorialTargetObjectTag.ProgressionReward),
            Border = ProgressionWidgets.Plate(card, "Border"),
            LevelText = kit.Number(card, "Level", 56f).At(0f, 176f, 120f, 64f),
            Lock = UiKit.Icon(card, "Lock", null, Palette.Steel).At(0f, -172f, 54f, 54f),
            FreeLabel = AddFreeLabel(kit, card),
            AdsButton = watch.At(0f, -172f, Width - 36f, 60f),
            AdsRoot = watch.Object,
            ProcessingButton = busy,
            Animation = root.Object.Add(new DistrictProgressionRewardViewAnimation
            {
                Blink = ProgressionWidgets.Shine(card, Height),
                BlinkBackground = flash.Object.Add(new ElementGroup { Opacity = 0f, BlocksInput = false }),
                FadeConfig = new FadeAnimationConfig { EndFadeValue = 0.25f, FadeDuration = 0.15f, Loop = 1 },
                StartMoveConfig = ProgressionWidgets.Sweep(Width, loops: 1),
                LoopMoveConfig = ProgressionWidgets.Sweep(Width, loops: -1),
            }),
            Tip = ProgressionWidgets.Tip(kit, card, "progression.inOrder").At(0f, 20f, Width - 20f, 130f),
        };
    }

    private static SceneObject AddFreeLabel(UiKit kit, Element card)
    {
        var look = ButtonStyles.StateStyles(ButtonStyleType.Claim)[ControlState.Normal].Box;
        var plate = UiKit.Shape(card, "Free", look).At(0f, -172f, Width - 44f, 56f);
        var text = kit.Line(plate, "Text", TextRole.Heading, "progression.collect").FraseText!;
        text.Color = Palette.Ink;
        text.IsUpperCase = true;
        return plate.Object;
    }
}
