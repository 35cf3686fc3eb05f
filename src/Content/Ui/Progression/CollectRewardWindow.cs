using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Rewards;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Progression.Rewards;

namespace Skyline.Content.Ui.Progression;

/// <summary>A collected reward, in place of the track.</summary>
internal static class CollectRewardWindow
{
    public static Template<DistrictProgressionCollectRewardView> Create(UiKit kit) => UiKit.Popup("CollectReward", root =>
    {
        UiKit.Shape(root, "Night", new BoxStyle { Fill = Palette.Night, FillEnd = Palette.Ink }).Fill();
        var board = UiKit.ContentArea(root);
        var showcase = new RewardShowcase(kit, board, showsProgressionStand: true);
        kit.Line(board, "Headline", TextRole.Display, "progression.collected").At(0f, 430f, 1300f, 130f);
        var district = UiKit.Icon(board, "District", null).At(-840f, 440f, 110f, 110f);
        var skillIcon = UiKit.Icon(showcase.Art, "Skill", null).At(0f, 0f, 380f, 380f);
        var owner = UiKit.Icon(showcase.Video.Frame.Require<Element>(), "Owner", null);
        owner.Element.Pin(AnchorPoint.BottomLeft, -50f, -30f, 150f, 150f);
        var still = UiKit.Icon(showcase.Details, "Owner alone", null);
        still.Element.SizeDelta = new Vector2(340f);
        showcase.Video.Still = still.Object;
        var description = kit.Paragraph(showcase.Details, "Description").At(0f, 0f, 672f, 130f);
        var combos = UiKit.Stack(showcase.Details, "Combo", isColumn: false, 20f);

        var exit = kit.IconButton(board, "Close", ButtonStyleType.Cancel, kit.Icons.Close, ButtonSizeType.Small).At(860f, 460f, 60f, 60f);
        exit.Object.Add(new ButtonShortcut { Action = InputActions.Back });
        var equip = kit.Button(board, "Equip", ButtonStyleType.Claim, key: null);
        equip.Element.Pin(AnchorPoint.BottomRight, 510f, 64f, 360f, 80f);
        var next = ProgressionWidgets.MainButton(kit, board, "progression.next");
        var adsIcon = UiKit.Icon(next.Element, "Watch", kit.Icons.Play, Palette.Ink).At(0f, 0f, 36f, 36f);
        var busy = kit.Text(next.Element, "Busy", TextRole.Number, "…");

        showcase.Art.Object.Add<ClipSounds>();
        return new DistrictProgressionCollectRewardView
        {
            Display = showcase.Build(district, [skillIcon.Object, combos.Object], [equip.Object]),
            Reveal = showcase.Art.Object.Add<UiAnimator>().With(WindowAnimations.PopIn().Event(0f, RewardSounds.Reveal)),
            Portraits = [owner, still],
            SkillIcon = skillIcon,
            Description = description,
            CombosParent = combos.Object,
            ExitButton = exit,
            EquipButton = equip,
            EquipButtonTitle = equip.Object.FindDescendant("Label")!.Require<LocalizedCanvasTextController>(),
            EquipFrases = new Dictionary<DistrictProgressionRewardViewType, LocalizedFrase>
            {
                [DistrictProgressionRewardViewType.Character] = kit.FindPhrase("progression.meet"),
                [DistrictProgressionRewardViewType.Gadget] = kit.FindPhrase("progression.equip"),
                [DistrictProgressionRewardViewType.Skin] = kit.FindPhrase("progression.wear"),
            },
            NextButton = next,
            NextButtonAdsIcon = adsIcon.Object,
            WatchAdProcessingButton = next.Object.Add(
                new ProcessingButtonView { ButtonContentRoot = next.Object.FindDescendant("Label")!, ProcessingRoot = busy.Object }),
        };
    });
}
