using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Movement.Anchors;

/// <summary>Normalises authored anchors.</summary>
public static class WebHandlerChanger
{
    /// <summary>Turns every ledge so that it runs along its own x axis, without changing the space it covers.</summary>
    public static void UpdateWebHandlers()
    {
        foreach (var handle in Runtime.Current.Scenes.FindAll<WebHandle>())
        {
            if (!handle.IsFixed && handle.Object.LocalScale is var scale && scale.X < scale.Z)
            {
                handle.Object.LocalScale = new Vector3(scale.Z, scale.Y, scale.X);
                handle.Object.LocalRotation *= Maths.Euler(0f, -90f, 0f);
            }
        }
    }
}
