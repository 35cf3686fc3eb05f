using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>The health bars over units, which make way for each other and for the hero.</summary>
public sealed class FloatingBars
{
    internal List<BarPlace> All { get; } = [];

    /// <summary>Where danger signs are, from the screen's centre. A bar that lies on one lets it through.</summary>
    internal List<Vector2> Signs { get; } = [];

    /// <summary>How far somebody's bar has moved from its place over his head.</summary>
    internal Vector2 ShiftOver(SceneObject head)
    {
        foreach (var bar in All)
        {
            if (bar.Head == head)
            {
                return bar.Shift;
            }
        }

        return Vector2.Zero;
    }
}
