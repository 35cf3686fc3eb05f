using System.Globalization;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Randomness;
using Skyline.Utilities.Screens;

namespace Skyline.Ui.Hud.Messages;

/// <summary>A label that flies off a unit, and is reused when its life is over.</summary>
public sealed class CombatMessageView : ComponentViewBase<CombatMessageViewModel>
{
    private readonly CoroutineContainer _life = new();
    private MessageViewSettings _viewSettings = null!;
    private Canvas? _parentCanvas;
    private Vector3 _startWorldPosition;
    private Vector3 _finalWorldPosition;
    private Vector3 _calculatedPosition;
    private float _finalRotation;

    /// <summary>The most canvas units that the label moves in a sixtieth of a second.</summary>
    public float MoveSpeed { get; init; } = 4f;

    public required Label Label { get; init; }

    public required LocalizedCanvasTextController LabelValue { get; init; }

    /// <summary>The point in the world that the label follows.</summary>
    public Vector3 WorldPosition => _calculatedPosition;

    private Vector3 CanvasPoint =>
        UiUtility.WorldToUISpace(_parentCanvas ??= Object.GetInParents<Canvas>(), _calculatedPosition, Runtime.Cameras.Output);

    /// <summary>A random flight in metres: along the hit direction, turned to one side, and upward.</summary>
    public static Vector3 GetRandomOffset(Vector4 moveOffset, Vector4 moveHorizontalRotations, Vector3 hitDirection)
    {
        var unit = Vector2.UnitY;
        var (reach, side, angle) = (RandomUtility.GetRandom(unit), RandomUtility.GetRandom(unit), RandomUtility.GetRandom(unit));
        var offset = (hitDirection * Maths.Lerp(moveOffset.X, moveOffset.Y, reach)).WithY(Maths.Lerp(moveOffset.Z, moveOffset.W, reach));
        var degrees = side > 0.5f
            ? Maths.Lerp(moveHorizontalRotations.X, moveHorizontalRotations.Y, angle)
            : Maths.Lerp(moveHorizontalRotations.Z, moveHorizontalRotations.W, angle);
        return Vector3.Transform(offset, Maths.Euler(0f, degrees, 0f));
    }

    /// <summary>Prepares a message without showing it.</summary>
    public void Setup(MessageViewSettings viewSettings, int value, Vector3 worldPosition, Vector3 hitDirection)
    {
        ViewModel.IsPooled.Value = false;
        Object.IsActive = false;
        _viewSettings = viewSettings;
        SetLabel(viewSettings.MessageFormat, value);
        _startWorldPosition = _calculatedPosition = worldPosition;
        _finalWorldPosition = worldPosition + GetRandomOffset(viewSettings.MoveOffset, viewSettings.MoveHorizontalRotations, hitDirection);
        _finalRotation = RandomUtility.GetRandom(viewSettings.Rotation);
    }

    public void StartMovement()
    {
        Object.IsActive = true;
        Object.Position = CanvasPoint with { Z = 0f };
        _life.Start(CoroutineExtention.StartLerp(RandomUtility.GetRandom(_viewSettings.Lifetime), Animate, LoopComplete));
    }

    protected override void OnAfterCameras()
    {
        var point = CanvasPoint;
        if (_parentCanvas is not null)
        {
            UiUtility.MoveTowards(Object, _parentCanvas, point, MoveSpeed);
        }

        // Points behind the camera project mirrored, onto things that they have nothing to do with.
        ViewCanvasGroup?.Opacity = point.Z > 0f ? 1f : 0f;
    }

    protected override void OnDisposed() => _life.Stop();

    private static float Weight(Curve curve, float t) => Math.Clamp(curve.Evaluate(t), 0f, 1f);

    private void SetLabel(string format, int value)
    {
        if (format.Contains("{0}", StringComparison.Ordinal))
        {
            // Or the previous message's phrase would come back when the label is enabled.
            LabelValue.SetKey(null);
            Label.Text = string.Format(CultureInfo.InvariantCulture, format, value);
        }
        else
        {
            LabelValue.SetKey(format);
        }
    }

    private void Animate(float t)
    {
        _calculatedPosition = Vector3.Lerp(_startWorldPosition, _finalWorldPosition, Weight(_viewSettings.MoveCurve, t));
        Object.LocalRotation = Maths.Euler(0f, 0f, _finalRotation * Weight(_viewSettings.RotateCurve, t));
        Object.LocalScale = new Vector3(Maths.Lerp(_viewSettings.Size.X, _viewSettings.Size.Y, Weight(_viewSettings.SizeCurve, t)));
        Label.Color = _viewSettings.TextColor.Evaluate(t);
    }

    private void LoopComplete()
    {
        Object.IsActive = false;
        ViewModel.IsPooled.Value = true;
    }
}
