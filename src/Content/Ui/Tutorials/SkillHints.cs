using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance;

namespace Skyline.Content.Ui.Tutorials;

/// <summary>What the HUD shows of a skill lesson: a line with the key, and a ring around the skill's button.</summary>
internal static class SkillHints
{
    public const string Clip = "Hint";

    public static void AddLines(UiKit kit, Element parent)
    {
        foreach (var lesson in SkillTutorials.CreateLessons())
        {
            // Low on the screen: enemies, their warnings and the aim lie above the hero's head.
            var plate = TutorialWindows.AddPlate(parent, $"{lesson.Name} hint").Pin(AnchorPoint.Bottom, 0f, 132f, 0f, 72f);
            TutorialWindows.AddText(kit, plate, lesson.IsHeld ? "tutorial.hold" : "tutorial.press", Palette.Sun);
            KeyCap.Create(kit, plate, lesson.Family).Object.LocalScale = new Vector3(1.25f);
            TutorialWindows.AddText(kit, plate, $"tutorial.{lesson.Name}", Palette.Paper);
            plate.Object.Add(new HudPlate());
            Register(plate, lesson, new UiClip(Clip, 0.25f).Scale(Curve.Smooth((0f, 0.6f), (0.15f, 1.08f), (0.25f, 1f))));
        }
    }

    public static void AddRings(Element button, string family)
    {
        foreach (var lesson in SkillTutorials.CreateLessons().Where(lesson => lesson.Family == family))
        {
            var ring = UiKit.Node(button, $"{lesson.Name} ring").Fill(-10f);

            // Behind the button's key and caption.
            ring.Object.SiblingIndex = 0;
            var style = new BoxStyle { Radius = 70f, Border = 8f, BorderColor = Palette.Sun };
            ring.Object.Add(new Box { Style = style, IsHitTestable = false });
            Register(ring, lesson, new UiClip(Clip, 0.6f) { Loops = true }.Scale(Curve.Smooth((0f, 1f), (0.3f, 1.2f), (0.6f, 1f))));
        }
    }

    private static void Register(Element element, SkillLesson lesson, UiClip clip)
    {
        element.Object.IsActive = false;
        element.Object.Add<UiAnimator>().With(clip);
        element.Object.Add(new SkillTutorialTargetObjectView(lesson.Name));
    }
}
