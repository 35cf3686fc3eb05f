using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Utilities.Geometry;

namespace Skyline.Utilities.UiAnimations;

/// <summary>Keeps one UI element on the border of another, at an angle in degrees clockwise from up.</summary>
public sealed class UiRectJoint : Component
{
    public float DefaultAngle { get; init; }

    /// <summary>Also rotates the connected element by the angle.</summary>
    public bool RotateConnected { get; init; }

    /// <summary>Adds the direction from the anchor to the screen's centre to the default angle.</summary>
    public bool LookFromCenter { get; init; }

    public Element? Anchor { get; set; }

    public Element? ConnectedRect { get; set; }

    public float Angle { get; private set; }

    public void Init()
    {
        if (Anchor is null || ConnectedRect is null)
        {
            return;
        }

        if (LookFromCenter)
        {
            var toCenter = Runtime.Ui.ScreenSize / 2f - Anchor.ToScreen(Vector2.Zero);
            UpdateAngle(float.RadiansToDegrees(MathF.Atan2(toCenter.X, toCenter.Y)));
        }

        ConnectedRect.Object.Position = Anchor.Object.ToWorld(new Vector3(Vector2Utility.GetPointOnRect(Anchor.Rect, Angle), 0f));
        if (RotateConnected)
        {
            ConnectedRect.Object.Rotation = Maths.Euler(0f, 0f, 360f - Angle);
        }
    }

    public void UpdateAngle(float newAngle) => Angle = DefaultAngle + newAngle;

    protected override void OnFrame() => Init();
}
