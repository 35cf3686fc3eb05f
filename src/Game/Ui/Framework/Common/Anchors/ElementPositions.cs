using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Framework.Common.Anchors;

/// <summary>World positions of UI elements, which stay valid while an element is hidden.</summary>
public static class ElementPositions
{
    public static Vector3 WorldCenter(this Element element) =>
        Vector3.Transform(new Vector3(element.Rect.Center, 0f), element.Object.WorldMatrix);
}
