using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Localization;

namespace Skyline.Guidance.Hints;

/// <summary>Shows short messages that drift upward from a point of the UI and fade.</summary>
public sealed class UIHintService : Component
{
    public required SceneObject HintParent { get; init; }

    public required ITemplate<UIHintMessage> MessagePrefab { get; init; }

    /// <summary>Real seconds.</summary>
    public float HintLifeDuration { get; init; } = 4f;

    /// <summary>How far a hint rises, in pixels.</summary>
    public float MoveHeight { get; init; } = 10f;

    /// <summary>From the share of its life that is over (0 to 1) to the share of the way up.</summary>
    public required Curve MovementCurve { get; init; }

    /// <summary>From the share of its life that is over to its opacity.</summary>
    public required Curve OpacityCurve { get; init; }

    /// <param name="position">The world position of a UI element.</param>
    /// <param name="text">A phrase key.</param>
    public void Show(Vector3 position, string text) => StartCoroutine(Float(position, text));

    private IEnumerator Float(Vector3 start, string text)
    {
        var hint = Runtime.Scenes.Instantiate(MessagePrefab, parent: HintParent);
        hint.Text.Object.Require<LocalizedCanvasTextController>().SetKey(text);
        hint.Text.Element.LayoutNow();
        for (var elapsed = 0f; elapsed < HintLifeDuration; elapsed += Runtime.Clock.UnscaledFrameTime)
        {
            var life = elapsed / HintLifeDuration;
            hint.Object.Position = start + Vector3.UnitY * MoveHeight * Math.Clamp(MovementCurve.Evaluate(life), 0f, 1f);
            hint.Text.Color = hint.Text.Color with { A = OpacityCurve.Evaluate(life) };
            yield return null;
        }

        hint.Object.Destroy();
    }
}
