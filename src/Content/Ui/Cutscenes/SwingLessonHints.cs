using System.Numerics;
using Skyline.Content.Missions.Stunts;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance;
using Skyline.Presentation.Input;

namespace Skyline.Content.Ui.Cutscenes;

/// <summary>The two prompts of a scripted swing.</summary>
internal static class SwingLessonHints
{
    public static void AddTo(UiKit kit, Element parent)
    {
        Add(kit, parent, SwingStunt.HoldHint, "lesson.hold", "lesson.hold.why", Palette.Sun);
        Add(kit, parent, SwingStunt.ReleaseHint, "lesson.release", "lesson.release.why", Palette.Teal);
        Add(kit, parent, SwingStunt.LineHint, "lesson.hold", "lesson.line.why", Palette.Sun);
        Add(kit, parent, SwingStunt.LeaveLineHint, "lesson.release", "lesson.leave.why", Palette.Teal);
        Add(kit, parent, SwingStunt.HookHint, "lesson.hold", "lesson.hook.why", Palette.Sun);
        Add(kit, parent, SwingStunt.UnhookHint, "lesson.release", "lesson.unhook.why", Palette.Teal);
    }

    private static void Add(UiKit kit, Element parent, string tag, string verb, string reason, Color color)
    {
        var style = new BoxStyle
        {
            Fill = Palette.Night with { A = 0.92f }, Radius = 14f, Slant = 0.12f, Outline = 5f, OutlineColor = color,
        };
        var plate = UiKit.Shape(parent, tag, style);

        // A stunt is there to be looked at.
        plate.Pin(AnchorPoint.Left, 60f, 0f, 640f, 170f);
        plate.Object.IsActive = false;
        plate.Object.Add(new ElementGroup { BlocksInput = false });
        plate.Object.Add(new SkillTutorialTargetObjectView(tag));
        AutoPlay.Add(plate, WindowAnimations.PopIn());

        var row = UiKit.Stack(plate, "Prompt", isColumn: false, 60f).Pin(AnchorPoint.Top, 0f, 18f, 600f, 80f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var label = kit.Phrase(row, "Verb", TextRole.Title, verb);
        label.Color = color;
        label.IsWrapped = false;
        KeyCap.Create(kit, row, SkillFamilies.WebSwing).Object.LocalScale = new Vector3(1.7f);

        var text = kit.Phrase(plate, "Reason", TextRole.Heading, reason);
        text.Alignment = AnchorPoint.Center;
        text.IsWrapped = false;
        text.ShrinksToFit = true;
        text.Element.Pin(AnchorPoint.Bottom, 0f, 16f, 580f, 48f);
    }
}
