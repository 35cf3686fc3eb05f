using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance;
using Skyline.Presentation.Input;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.SkillButtons;

namespace Skyline.Content.Ui.Hud.Missions;

/// <summary>The calls to action that a chase lights up on the skill buttons while the aim is on the car.</summary>
internal static class ChaseHighlights
{
    public const string ZipTag = "ChaseZipHighlight";
    public const string RocketTag = "ChaseRocketHighlight";

    public static void Add(UiKit kit, SkillButtonPrepared zip, SkillButtonPrepared shoot)
    {
        var lineEnd = UiKit.Node(Add(kit, zip, SkillFamilies.WebZip, ZipTag, "chase.catch"), "Line end");
        lineEnd.Pin(AnchorPoint.Center, 0f, 0f, 0f, 0f);
        lineEnd.Object.Add(new SkillTutorialTargetObjectView(IndicatorsPopupViewMediator.ZipButtonPointName));
        Add(kit, shoot, SkillFamilies.Shoot, RocketTag, "chase.fire");
    }

    private static Element Add(UiKit kit, SkillButtonPrepared button, string family, string tag, string phrase)
    {
        var target = UiKit.Node(button.Button.Object.Require<Element>(), "Chase highlight").Fill();
        var root = UiKit.Node(target, "Content").Fill();

        // Over the button's caption, under its key.
        target.Object.SiblingIndex = button.Button.Glyph!.Object.SiblingIndex;
        target.Object.IsActive = false;
        target.Object.Add(new SkillTutorialTargetObjectView(tag));
        target.Object.Add(new FamilyFilter(button.Button.Glyph!, family, root.Object));

        var ring = UiKit.Node(root, "Ring").Fill(-10f);
        ring.Object.Add(new Box { Style = new BoxStyle { Radius = 54f, Border = 9f, BorderColor = Palette.Sun }, IsHitTestable = false });
        AutoPlay.Add(ring, new UiClip("Pulse", 0.5f) { Loops = true }.Scale(Curve.Smooth((0f, 1f), (0.25f, 1.25f), (0.5f, 1f))));

        var plate = UiKit.Node(root, "Call").Pin(AnchorPoint.Bottom, 0f, -44f, 136f, 40f);
        plate.Object.Add(new Box { Style = new BoxStyle { Fill = Palette.Sun, Radius = 10f }, IsHitTestable = false });
        var label = kit.Phrase(plate, "Text", TextRole.Heading, phrase);
        label.Size = 26f;
        label.Color = Palette.Ink;
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        label.Element.Fill();
        return root;
    }

    /// <summary>Hides a highlight while its button serves another skill, as the zip's does for a hero who sprints.</summary>
    private sealed class FamilyFilter(InputGlyph key, string family, SceneObject content) : Component
    {
        protected override void OnFrame() => content.IsActive = key.Actions.Contains(family);
    }
}
