using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;
using Skyline.Ui.Tutorials;

namespace Skyline.Content.Ui.Tutorials;

/// <summary>Marks the parts of windows for the screens' tutorials.</summary>
internal static class TutorialTargets
{
    /// <summary>A window whose coming and going the tutorials follow.</summary>
    public static void Watch(SceneObject window, TutorialTargetObjectTag tag) =>
        window.Add(new TutorialTargetObjectView(tag) { NotifyOnEnable = true });

    /// <summary>A button to point at, with the phrase "tutorial.Tag". Without keys of its own it is pressed like any other.</summary>
    public static Button Mark(this Button button, TutorialTargetObjectTag tag, params string[] actions) =>
        button.MarkFor(button.Object, tag, actions);

    /// <summary>The button of a slot or of a panel: conditions see that owner, the arrow sees the button.</summary>
    public static Button MarkFor(this Button button, SceneObject owner, TutorialTargetObjectTag tag, params string[] actions)
    {
        var ring = UiKit.Node(button.Object.Require<Element>(), "Tutorial highlight").Fill(-8f).Object;
        ring.Add(new Box { Style = new BoxStyle { Radius = 18f, Border = 6f, BorderColor = Palette.Sun }, IsHitTestable = false });
        ring.Add(new LayoutHint { IsIgnored = true });
        ring.Add(new ElementGroup { Opacity = 0f });
        var pulse = new UiClip("TutorialObject", 0.8f) { Loops = true }.Opacity(Curve.Smooth((0f, 0f), (0.4f, 1f), (0.8f, 0f)));

        button.Object.Add(new TutorialCaption { PhraseKey = $"tutorial.{tag}", Actions = actions is [] ? [InputActions.Submit] : actions });
        owner.Add(new TutorialTargetObjectView(tag)
        {
            Target = button.Object, Animation = ring.Add<UiAnimator>().With(pulse), NotifyOnEnable = true,
        });
        return button;
    }
}
