using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Unlocks;

namespace Skyline.Content.Ui.Progression;

/// <summary>The screens that announce a skin, a feature, a skill or a gadget: one picture on rays, with a name and a line below.</summary>
internal static class UnlockScreens
{
    public static Template<UnlockSkinScreenView> CreateSkin(UiKit kit) => UiKit.Popup("UnlockSkin", root =>
    {
        var (board, _) = ProgressionWidgets.Page(kit, root, "unlock.skin");
        kit.Line(board, "Where", TextRole.Caption, "unlock.skin.where").At(0f, -345f, 1000f, 40f);
        return new UnlockSkinScreenView
        {
            IconImage = AddPicture(kit, board),
            DescriptionText = AddName(kit, board),
            Button = AddButton(kit, board, UnlockSkinViewMediator.DelayTimeLimit),
        };
    });

    public static Template<UnlockFeatureScreenView> CreateFeature(UiKit kit) => UiKit.Popup("UnlockFeature", root =>
    {
        var (board, headline) = ProgressionWidgets.Page(kit, root, headlineKey: null);
        return new UnlockFeatureScreenView
        {
            HeaderText = headline,
            BodyImage = AddPicture(kit, board),
            BodyText = AddName(kit, board),
            BottomText = AddDescription(kit, board),
            Button = AddButton(kit, board, UnlockFeatureViewMediator.DelayTimeLimit),
        };
    });

    public static Template<UnlockSkillScreenView> CreateSkill(UiKit kit) => UiKit.Popup("UnlockSkill", root =>
    {
        var (board, _) = ProgressionWidgets.Page(kit, root, "unlock.skill");
        return new UnlockSkillScreenView
        {
            IconImage = AddPicture(kit, board),
            NameText = AddName(kit, board),
            Button = ProgressionWidgets.MainButton(kit, board, "progression.next"),
        };
    });

    public static Template<UnlockGadgetScreenView> CreateGadget(UiKit kit) => UiKit.Popup("UnlockGadget", root =>
    {
        var (board, _) = ProgressionWidgets.Page(kit, root, "reward.gadget");
        return new UnlockGadgetScreenView
        {
            IconImage = AddPicture(kit, board),
            NameText = AddName(kit, board),
            DescriptionText = AddDescription(kit, board),
            Button = ProgressionWidgets.MainButton(kit, board, "progression.next"),
        };
    });

    private static Image AddPicture(UiKit kit, Element board)
    {
        RewardWidgets.Rays(kit, board, 680f, Palette.Sky with { A = 0.3f }).AnchoredPosition = new Vector2(0f, 60f);
        return UiKit.Icon(board, "Picture", null).At(0f, 60f, 420f, 420f);
    }

    private static LocalizedCanvasTextController AddName(UiKit kit, Element board) =>
        kit.Line(board, "Name", TextRole.Title).At(0f, -270f, 1500f, 70f);

    private static LocalizedCanvasTextController AddDescription(UiKit kit, Element board) =>
        kit.Paragraph(board, "Description").At(0f, -360f, 900f, 100f);

    /// <summary>The button stays faint for as long as its presses are ignored.</summary>
    private static Button AddButton(UiKit kit, Element board, float delay)
    {
        var holder = UiKit.Node(board, "Delayed").Fill();
        AutoPlay.Add(holder, new UiClip("Wait", delay).Opacity(Curve.Linear((0f, 0.25f), (delay - 0.1f, 0.25f), (delay, 1f))));
        return ProgressionWidgets.MainButton(kit, holder, "progression.next");
    }
}
