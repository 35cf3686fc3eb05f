using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Guidance.Hints;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The appearance of the hints that answer a button which can't be served.</summary>
internal static class FloatingHints
{
    public static Template<UIHintService> Create(UiKit kit) => new("Hints", () =>
    {
        var tree = new SceneObject("Hints");
        tree.Add(new Canvas { Order = 1 });
        tree.Add(new UIHintService
        {
            HintParent = tree,
            MessagePrefab = UiKit.Template("Hint", root => new UIHintMessage
            {
                Text = RewardWidgets.Centered(kit.Phrase(root.Pin(AnchorPoint.Center, 0f, 0f, 700f, 40f), "Text", TextRole.Caption, null)),
            }),
            HintLifeDuration = 2.2f,
            MoveHeight = 90f,
            MovementCurve = Curve.Smooth((0f, 0.3f), (0.2f, 0.8f), (1f, 1f)),
            OpacityCurve = Curve.Linear((0f, 1f), (0.7f, 1f), (1f, 0f)),
        });
        return tree;
    });
}
