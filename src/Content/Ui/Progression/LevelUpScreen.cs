using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Progression.LevelUp;

namespace Skyline.Content.Ui.Progression;

/// <summary>A district's new level and the reward that waits at it.</summary>
internal static class LevelUpScreen
{
    public static Template<DistrictProgressionLevelUpView> Create(UiKit kit) => UiKit.Popup("DistrictLevelUp", root =>
    {
        var (board, headline) = ProgressionWidgets.Page(kit, root, "progression.levelUp");
        headline.At(0f, 430f, 1150f, 130f);
        var showcase = new RewardShowcase(kit, board, showsProgressionStand: false);
        var district = UiKit.Icon(board, "District", null).At(-700f, 430f, 130f, 130f);
        var badge = UiKit.Icon(board, "Level badge", null).At(700f, 430f, 160f, 160f);
        var hint = kit.Line(showcase.Details, "Hint", TextRole.Caption, "progression.oneOfThese").At(0f, 0f, 672f, 36f);
        var slots = UiKit.Stack(showcase.Details, "Candidates", isColumn: false, 24f);
        var icon = showcase.Art.Object.FindDescendant("Icon")!;
        return new DistrictProgressionLevelUpView
        {
            Display = showcase.Build(district, [icon, hint.Object, slots.Object], equip: []),
            LevelBadge = badge,
            LevelNumber = kit.Number(badge.Element, "Level", 84f),
            ClaimButton = ProgressionWidgets.MainButton(kit, board, "progression.look"),
            CashSprite = kit.Icons.Cash,
            SkillSprite = kit.Icons.Bolt,
            SkillSlots = [AddSlot(slots), AddSlot(slots), AddSlot(slots)],
            ChoiceHint = hint.Object,
            SkillChangeDuration = 3f,
        };
    });

    private static DistrictProgressionSkillRewardView AddSlot(Element row)
    {
        var slot = UiKit.Node(row, "Candidate");
        slot.SizeDelta = new Vector2(130f);
        var box = slot.Object.Add<Box>();
        var button = slot.Object.Add<Button>();
        CardStyle.Apply(slot.Object.Add(new ControlAppearance { Box = box }), Palette.Violet);
        return slot.Object.Add(new DistrictProgressionSkillRewardView
        {
            Button = button,
            Highlight = UiKit.Shape(slot, "Highlight", new BoxStyle { Radius = 16f, Border = 6f, BorderColor = Palette.Sun }).Fill().Object,
            Icon = UiKit.Icon(slot, "Icon", null).At(0f, 0f, 92f, 92f),
        });
    }
}
