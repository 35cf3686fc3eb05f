/*
 * Offers a switch in the debug panel and, while it is on, outlines the streaming grid on each late
 * tick. Cells and chunks share one routine that turns a rectangle into four lines at height 0.
 * Colours are chosen from the cells' state at that moment, so the picture follows the streaming.
 */
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Debugging;
using Skyline.World.Streaming;
using Skyline.World.Streaming.Grid;

namespace Skyline.Debugging.Drawers;

/// <summary>Outlines the streaming grid on the ground: chunks in yellow, active cells in green and the others in red.</summary>
[DebugCategory("Scene Grid", 17)]
public sealed class SceneGridDrawer(DebugPanel panel, SceneGridService gridService) : ICheatOptions, ILateTick
{
    private static readonly Color ChunkColor = new(1f, 0.92156863f, 0.015686275f);
    private static readonly Color ActiveColor = new(0f, 1f, 0f);
    private static readonly Color DisabledColor = new(1f, 0f, 0f);

    [DebugOption]
    public bool DrawGrid { get; set; }

    public void LateTick()
    {
        if (!DrawGrid || gridService.Grid is not { } grid)
        {
            return;
        }

        foreach (var cell in grid.Cells)
        {
            // The inset keeps the borders of two cells that share an edge 1 apart, so a green line
            // and a red one don't coincide.
            Outline(cell.Rect, cell.State == GridCellState.Active ? ActiveColor : DisabledColor, inset: 0.5f);
        }

        foreach (var chunk in grid.Chunks)
        {
            Outline(chunk.Rect, ChunkColor, inset: 0f);
        }
    }

    private void Outline(GridRect rect, Color color, float inset)
    {
        // An X of 10, a width of 20 and an inset of 0.5 give sides at 10.5 and 29.5.
        var (left, near, right, far) = (rect.X + inset, rect.Z + inset, rect.X + rect.Width - inset, rect.Z + rect.Depth - inset);
        ReadOnlySpan<Vector3> corners = [new(left, 0f, near), new(right, 0f, near), new(right, 0f, far), new(left, 0f, far)];
        for (var i = 0; i < corners.Length; i++)
        {
            // The corners run round the rectangle in order, and the remainder joins corner 3 back
            // to corner 0.
            panel.DrawLine(corners[i], corners[(i + 1) % corners.Length], color);
        }
    }
}
