using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Progression.Toast;

namespace Skyline.Content.Ui.Progression;

/// <summary>The toast at the top of the screen: the district, and under it the bar that fills.</summary>
internal static class ExperienceToast
{
    public static Template<DistrictProgressionExperienceNotificationView> Create(UiKit kit) => UiKit.Popup("ExperienceToast", root =>
    {
        // Both parts lie above their places, the first one out of the picture, and slide down into them.
        var toast = UiKit.Node(root, "Toast").Pin(AnchorPoint.Top, 0f, -64f, 620f, 70f);
        toast.Object.Add(new HudPlate(fringe: 75f));
        var experience = UiKit.Node(toast, "Experience").Fill();
        var plate = ProgressionWidgets.Plate(experience, "Plate");
        plate.Color = Palette.Ink with { A = 0.85f };
        var slot = UiKit.Node(experience, "Slot").At(-60f, 0f, 440f, 34f);
        var bar = ProgressionWidgets.Bar(kit, slot);
        var gloss = ProgressionWidgets.Plate(bar.Fill.Element, "Gloss", inset: 4f);
        gloss.Color = Color.White with { A = 0.12f };
        var head = UiKit.Node(toast, "Head").Fill();
        return new DistrictProgressionExperienceNotificationView
        {
            ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            Toast = toast.Object.Add(new ElementGroup { BlocksInput = false }),
            ExperiencePart = ProgressionWidgets.Group(experience),
            Bar = bar,
            BarFill = ProgressionWidgets.Group(bar.Fill.Element),
            BarBackgroundImage = plate,
            BarFillImage = gloss,
            ExperienceText = kit.Number(slot, "Value", 26f),
            GainText = kit.Number(experience, "Gain", 36f).At(236f, 0f, 130f, 50f),
            BackgroundImage = ProgressionWidgets.Plate(head, "Background"),
            Icon = UiKit.Icon(head, "Icon", null).At(-266f, 0f, 50f, 50f),
            TitleText = kit.Line(head, "Title", TextRole.Heading, "progression.toast").At(-24f, 0f, 410f, 50f),
            LevelFrase = kit.FindPhrase("progression.level"),
            LevelText = kit.Number(head, "Level", 44f).At(246f, 0f, 110f, 56f),
        };
    });
}
