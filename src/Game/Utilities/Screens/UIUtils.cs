using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;

namespace Skyline.Utilities.Screens;

/// <summary>Screen positions and immediate layout rebuilds.</summary>
public static class UIUtils
{
    /// <summary>In pixels; not cached because the window can be resized.</summary>
    public static Vector2 ScreenCenter => Runtime.Current.Ui.ScreenSize / 2f;

    /// <summary>The middle of an element whose pivot is its lower left corner.</summary>
    public static Vector3 GetCenterPosition(this Element tr) => tr.Object.Position + new Vector3(tr.SizeDelta / 2f, 0f);

    public static void Redraw(this LayoutGroup group) => group.Element.LayoutNow();
}
