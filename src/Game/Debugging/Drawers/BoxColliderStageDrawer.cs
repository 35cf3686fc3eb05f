using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Debugging.Drawers;

/// <summary>Outlines its object's box collider for the debug panel, ignoring rotation and scale.</summary>
public sealed class BoxColliderStageDrawer : Component
{
    private static readonly Color Yellow = new(1f, 0.92156863f, 0.015686275f);

    protected override void OnFrame()
    {
        if (Runtime.DebugPanel is not { } panel)
        {
            return;
        }

        var box = Object.Require<BoxCollider>();
        var min = Object.Position + box.Center - box.Size / 2f;

        // Each bit of a corner's number stands for an axis; an edge joins corners that differ in one.
        for (var corner = 0; corner < 8; corner++)
        {
            for (var axis = 1; axis < 8; axis *= 2)
            {
                if ((corner & axis) == 0)
                {
                    panel.DrawLine(At(corner), At(corner | axis), Yellow);
                }
            }
        }

        Vector3 At(int corner) => min + box.Size * new Vector3(corner & 1, corner >> 1 & 1, corner >> 2);
    }
}
